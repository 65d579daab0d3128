/*
 * Checks chooseNextScreen with a table in which each row holds the expected route and only the
 * parts of the state that matter to it. The helpers build those parts, and the test lays them over
 * a base customer. Nothing is rendered or fetched, and the params of the target are not compared.
 */
import { cad } from '../../api/table/banking/accounts';
import type { Application } from '../../api/table/customer/applications';
import { montreal, toronto } from '../../testing/applicant';
import { type ApplicantState, chooseNextScreen } from './serverDrivenStep';

/**
 * Only the names matter: the code under test looks for the key and doesn't read grantedAt.
 */
const granted = (...names: string[]) => ({
  consents: Object.fromEntries(names.map((name) => [name, { grantedAt: '' }])),
});
const DISCLOSURE = 'CREDIT_DISCLOSURE_AGREEMENT';
const DEBIT = 'PRE_AUTHORIZED_DEBIT_AGREEMENT';

/**
 * Starts from a submitted, unsecured application in progress. Given fields win, even an explicit
 * undefined, which is how the deposit row drops the sub-account type. The cast allows the
 * remaining fields to be left out.
 */
const sent = (fields: Partial<Application>) => ({
  application: {
    status: 'IN_PROGRESS',
    isSubmitted: true,
    subAccountType: 'UNSECURED',
    ...fields,
  } as Application,
});
const begun = sent({ isSubmitted: false });
const wantsDocuments = sent({ decision: 'DOCUMENTS_REQUESTED' });
const approved = sent({ decision: 'APPROVED' });
/**
 * Approved unless the fields say otherwise. It has no funding attempt, which funded adds.
 */
const secured = (fields?: Partial<Application>) =>
  sent({ subAccountType: 'SECURED', decision: 'APPROVED', ...fields });
const funded = (status: 'IN_PROGRESS' | 'COMPLETED') => secured({ latestSecuredFundingAttempt: { status } });
const disclosureFirst = { isDisclosureBeforeFunding: true };

/**
 * Retired people need no occupation, so the work question counts as answered and the first gap is
 * the personal details.
 */
const newcomer = {
  accountType: 'deposit',
  isCustomer: false,
  record: { accountPurpose: 'SAVING', employmentStatus: 'RETIRED' },
} as const;
/**
 * Both answers that are kept in the store, which take a newcomer past those two questions.
 */
const entered = {
  tellUsAboutYourSelf: { firstName: 'Jo', lastName: 'Li', dob: '1990-05-04' },
  residentialAddress: { currentAddress: toronto },
};
/**
 * One cent is enough for the income to count as answered.
 */
const retired = { employmentStatus: 'RETIRED', yearlyIncome: cad(1) } as const;

// Within a row, later spreads win over earlier ones. A record set to undefined stands for one that
// couldn't be read, unlike the empty ones of the base. An undefined route means that no screen can
// be chosen.
test.each<[string | undefined, Partial<ApplicantState>]>([
  ['accountPurpose', { accountType: 'deposit' }],
  ['tellUsAboutYourself', newcomer],
  ['SignupDebitTaxInformation', { ...newcomer, store: entered }],
  ['confirmYourInformation', { ...newcomer, store: { ...entered, taxInformation: {} } }],
  ['accountApplicationSubmit', { ...newcomer, isCustomer: true }],
  ['ConfirmShippingAddress', { ...newcomer, ...sent({ decision: 'APPROVED', subAccountType: undefined }) }],
  ['creditSelectionScreen', {}],
  [undefined, { ...begun, record: undefined }],
  ['employmentStatus', { ...begun, record: { employmentStatus: 'EMPLOYED' } }],
  ['SignupCreditQuebec', { ...begun, record: { ...retired, ...montreal } }],
  ['SignupCreditCheck', { ...begun, record: { ...retired, ...toronto } }],
  ['photoVerificationLegalAgreement', { ...wantsDocuments, consents: undefined }],
  ['photoVerificationMethods', { ...wantsDocuments, ...granted('ZUB_FINANCIAL_PRIVACY_POLICY') }],
  ['accountPendingVerificationPostWaterfall', { ...wantsDocuments, record: { areDocumentsSent: true } }],
  ['CreditApplicationInReview', sent({ status: 'IN_REVIEW' })],
  ['CreditCheckFailed', sent({ status: 'COMPLETED', decision: 'DECLINED_ROUTE_TO_SECURED' })],
  ['SignupCreditDisclosure', { ...approved, consents: undefined }],
  ['accountPendingHardCheck', { ...sent({ hardCheckStatus: 'PENDING' }), ...granted(DISCLOSURE) }],
  ['CreditApproved', sent({ decision: 'APPROVED', isHardCheckCompleted: true })],
  ['home', sent({ status: 'COMPLETED', decision: 'APPROVED' })],
  [undefined, { ...secured(), consents: undefined }],
  ['setYourCreditLimitDisclosureScreen', secured()],
  ['accountPendingHardCheckSecured', { ...secured(), ...granted(DISCLOSURE), ...disclosureFirst }],
  [
    'creditLimitFunding',
    { ...secured({ isHardCheckCompleted: true }), ...granted(DISCLOSURE), ...disclosureFirst },
  ],
  ['creditFundsPending', { ...funded('IN_PROGRESS'), ...granted(DEBIT) }],
  ['SignupCreditDisclosure', { ...funded('COMPLETED'), ...granted(DEBIT) }],
  ['CreditApproved', { ...funded('COMPLETED'), ...granted(DEBIT, DISCLOSURE) }],
])('case %# leads to %s', (route, state) => {
  // A customer whose records were all read but are empty. The row is spread last, so it overrides
  // these and the credit account type.
  const customer = {
    isCustomer: true,
    record: {},
    consents: {},
    store: {},
    isDisclosureBeforeFunding: false,
  };
  // The optional chaining turns a missing target into undefined, so those rows compare like the
  // others.
  expect(chooseNextScreen({ accountType: 'credit', ...customer, ...state })?.route).toBe(route);
});
