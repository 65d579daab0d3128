/*
 * Runs the waiting screens against a fake applicant and a fake clock, and checks where each answer
 * leads. A test changes the held application or identity status between steps of time, as the
 * server would, and then looks at the route, the logged events or the number of requests. The
 * polls read every 10 seconds unless a screen sets its own interval, which is why the times are
 * multiples of that.
 */
import { screen } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { EventAnalyticsTagNames as Tags } from '../../../analytics/eventAnalyticsTagNames';
import type { Application } from '../../../api/table/customer/applications';
import { kycTable } from '../../../api/table/customer/kyc';
import { fakeApplicant } from '../../../testing/applicant';
import { refusal } from '../../../testing/fakeApi';
import { renderInFs } from '../../../testing/renderInFs';
import { KYCSteps, KYCStepsCredit, KYCStepsCreditSecured, type KycStep } from '../../model/applicationEnums';
import { CreditApplicationInReviewScreen } from '../CreditApplicationInReviewScreen';
import { CreditApprovedScreen } from '../CreditApprovedScreen';
import { AccountApplicationSubmitScreen } from './AccountApplicationSubmitScreen';
import { AccountPendingVerificationPostWaterfallScreen } from './AccountPendingVerificationPostWaterfallScreen';
import { AccountPendingHardCheckSecuredScreen } from './hardCheckScreens';

/**
 * Has no decision, so routeStatus answers "wait". The tests spread their outcome over it.
 */
const undecided: Application = { status: 'IN_PROGRESS', subAccountType: 'UNSECURED' };
/**
 * The steps up to the credit check, so the next one in the list is submitting the application.
 */
const checked: KycStep[] = [
  ...[KYCSteps.about, KYCSteps.address, KYCSteps.employmentStatus],
  ...[KYCStepsCredit.financial, KYCStepsCredit.confirmation, KYCStepsCredit.creditCheck],
];
const params = { accountType: 'credit' };
const submitScreen = { accountApplicationSubmit: AccountApplicationSubmitScreen };

// The fake clock has to be in place before a screen renders, or its poll would start on real
// timers.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Each row gives the change to the application, the extra steps done, the expected route and the
// expected events. The two DECLINED_ROUTE_TO_SECURED rows differ only in the promo step: without
// it the offer opens, with it the disclosure. DOCUMENTS_REQUESTED completes only the submit step
// and so leads to the legal agreement, while APPROVED completes the identity steps too and skips
// it.
test.each<[Partial<Application>, KycStep[], string, string[]]>([
  [{ status: 'IN_REVIEW' }, [], 'CreditApplicationInReview', [Tags.CreditCreditCheckStatusInManualReview]],
  [{ decision: 'DECLINED' }, [], 'CreditDenied', [Tags.CreditCreditCheckStatusDeclined]],
  [{ decision: 'DECLINED_ROUTE_TO_SECURED' }, [], 'CreditCheckFailed', []],
  [
    { decision: 'DECLINED_ROUTE_TO_SECURED' },
    [KYCStepsCreditSecured.promo],
    'setYourCreditLimitDisclosureScreen',
    [],
  ],
  [{ decision: 'DOCUMENTS_REQUESTED' }, [], 'photoVerificationLegalAgreement', []],
  [{ decision: 'APPROVED' }, [], 'SignupCreditDisclosure', []],
])('%j after %j leads to %s, and the poll ends', async (outcome, done, route, outcomeTags) => {
  const { held, creditReads } = fakeApplicant({ application: undecided, progress: [...checked, ...done] });
  const { currentRoute, tags } = await renderInFs(submitScreen, { params });
  // The first read has already happened on rendering, so this refusal hits the second one, at 10
  // seconds. The poll has to survive it.
  creditReads.mockRejectedValueOnce(refusal(500));
  await passTime(10_000);
  // One pending event for two reads, because the failed read has no status to report.
  expect(tags).toEqual([Tags.CreditCreditCheckStatusPending]);

  // Found by the third read, at 20 seconds.
  held.application = { ...undecided, status: 'COMPLETED', ...outcome };
  await passTime(10_000);
  expect(currentRoute()?.name).toBe(route);
  await passTime(60_000);
  // Six more intervals pass without a fourth read, which shows that the poll stopped once the
  // applicant was sent on.
  expect(creditReads).toHaveBeenCalledTimes(3);
  // Drops the pending event of the first read, which was checked above.
  expect(tags.slice(1)).toEqual(outcomeTags);
});

// The review screen belongs to credit, so for a deposit account the same IN_REVIEW status without
// a decision only means more waiting.
test('an everyday account in review goes on waiting, without events', async () => {
  const { held } = fakeApplicant({ application: { status: 'IN_REVIEW' } });
  const { currentRoute, tags } = await renderInFs(submitScreen, { params: { accountType: 'deposit' } });
  await passTime(20_000);
  expect(currentRoute()?.name).toBe('accountApplicationSubmit');
  held.application = { status: 'COMPLETED', decision: 'DECLINED' };
  await passTime(10_000);
  expect([currentRoute()?.name, tags]).toEqual(['CreditDenied', []]);
});

test('an answer that comes after the applicant has left opens nothing', async () => {
  const { creditReads } = fakeApplicant();
  // The read starts at 0 seconds and answers at 25. The applicant leaves at 20, so the refusal
  // arrives while the home screen has the focus.
  creditReads.mockImplementation(
    () => new Promise((resolve) => setTimeout(resolve, 25_000, { ...undecided, decision: 'DECLINED' })),
  );
  const { currentRoute, navigate } = await renderInFs(submitScreen, { params });
  await passTime(20_000);
  await navigate('home');
  await passTime(20_000);
  expect(currentRoute()?.name).toBe('home');
  // Two intervals went by before the applicant left, yet there was one read: the poll doesn't
  // start another while one is still running.
  expect(creditReads).toHaveBeenCalledTimes(1);
});

test.each([
  ['NOT_ATTEMPTED', 2],
  ['IN_PROGRESS', 0],
] as const)(
  'an identity check that is %s is asked for %i times, the first in vain',
  async (status, starts) => {
    const { held, answer } = fakeApplicant({
      status,
      application: { ...undecided, decision: 'DOCUMENTS_REQUESTED' },
    });
    // The first start fails and the next one is accepted. The fake leaves the status at
    // NOT_ATTEMPTED, so a count of 2 after 30 seconds also shows that an accepted start isn't
    // repeated. A check already in progress isn't started at all.
    const start = answer(kycTable.postKYCCheck, () => undefined).mockRejectedValueOnce(refusal(500));
    const { currentRoute } = await renderInFs(
      { accountPendingVerificationPostWaterfall: AccountPendingVerificationPostWaterfallScreen },
      { params },
    );
    await passTime(30_000);
    expect(start).toHaveBeenCalledTimes(starts);
    // The application still says DOCUMENTS_REQUESTED, so the failure screen can only come from the
    // look at the identity check.
    held.status = 'REJECTED';
    await passTime(10_000);
    expect(currentRoute()).toMatchObject({
      name: 'KYCFailureScreen',
      params: { flow: 'ONFIDOStatus', ...params },
    });
  },
);

test('new photos are checked too, when the applicant returns with them to the same screen', async () => {
  const { held, answer } = fakeApplicant({
    status: 'IN_PROGRESS',
    application: { ...undecided, decision: 'DOCUMENTS_REQUESTED' },
  });
  // Starting a check puts the status back to IN_PROGRESS here, unlike in the test above. The void
  // makes the fake answer undefined.
  answer(kycTable.postKYCCheck, () => void Object.assign(held, { status: 'IN_PROGRESS' }));
  const { currentRoute, navigate } = await renderInFs(
    { accountPendingVerificationPostWaterfall: AccountPendingVerificationPostWaterfallScreen },
    { params },
  );
  await passTime(1000);
  held.status = 'FAILED';
  await passTime(10_000);
  expect(currentRoute()?.name).toBe('KYCFailureScreen');

  // The status is still FAILED at this point. Unless the check is started again before it is read,
  // the applicant would land on the failure screen once more.
  await navigate('accountPendingVerificationPostWaterfall', params);
  await passTime(10_000);
  expect([currentRoute()?.name, held.status]).toEqual([
    'accountPendingVerificationPostWaterfall',
    'IN_PROGRESS',
  ]);
});

test.each([
  [
    { CreditApplicationInReview: CreditApplicationInReviewScreen },
    15_000,
    { decision: 'DECLINED_ROUTE_TO_SECURED' },
  ],
  [
    { accountPendingHardCheckSecured: AccountPendingHardCheckSecuredScreen },
    10_000,
    { hardCheckStatus: 'FAILED' },
  ],
] as const)('%p first reads after %i ms, and takes %j as a refusal', async (screens, ms, outcome) => {
  // The refusal is there from the start, so only the delay before the first read keeps the screen
  // open.
  const { creditReads } = fakeApplicant({ application: { ...undecided, ...outcome } });
  const { currentRoute } = await renderInFs(screens, { params });
  // Stops half a second short, at 14,500 or 9,500 ms, to prove that nothing was read on opening.
  // The next 500 ms reach the first read exactly.
  await passTime(ms - 500);
  expect(creditReads).not.toHaveBeenCalled();
  await passTime(500);
  expect(currentRoute()?.name).toBe('CreditDenied');
});

test('nobody is congratulated before the hard check has passed', async () => {
  const { held } = fakeApplicant({ application: { ...undecided, hardCheckStatus: 'PENDING' } });
  // Rendered without parameters, so there is no application yet and the screen has to wait for the
  // hard check.
  await renderInFs({ CreditApproved: CreditApprovedScreen });
  await passTime(10_000);
  expect(screen.queryByText('You’re approved!')).toBeNull();
  // The completed check counts as passed even though the application has no decision. The limit of
  // 75_000 cents then appears as $750.
  held.application = { ...undecided, hardCheckStatus: 'COMPLETED', creditLimitCents: 75_000 };
  await passTime(10_000);
  expect(screen.getByText('$750')).toBeOnTheScreen();
});
