/*
 * Holds the fixed values of an application as constant objects and derives the types from them, so
 * that each text is written once. Outside the step lists, every object has a type of the same
 * name, and one import serves for both comparing and annotating. The step lists are joined into a
 * single type instead, as steps of different products end up in one list of progress. The only
 * import is a type, which leaves no path alias to resolve at run time.
 */
import type { ValueOf } from '@/core/utils/types';

// The enumerations that the app and the back end share for an application. Node runs this file as it stands.

/** Steps that all products share: done for one, they are done for the other. */
export const KYCSteps = {
  about: 'about',
  address: 'address',
  employmentStatus: 'employmentStatus',
  onfidoLegalAgreement: 'onfidoLegalAgreement',
  onfido: 'onfido',
  pendingVerification: 'pendingVerification',
  pendingVerificationPostWaterfall: 'pendingVerificationPostWaterfall',
} as const;

/**
 * The prefix keeps apart steps that share a key with another product. Having "deposit.setPIN" in
 * the progress list doesn't mark "credit.setPIN" as done.
 */
export const KYCStepsDeposit = {
  accountPurpose: 'deposit.accountPurpose',
  confirmation: 'deposit.confirmation',
  applicationSubmit: 'deposit.applicationSubmit',
  shippingAddress: 'deposit.shippingAddress',
  setPIN: 'deposit.setPIN',
} as const;

/**
 * The hard check has two pending steps, one of them for secured accounts, and both carry the
 * "credit." prefix. Recording one leaves the other open.
 */
export const KYCStepsCredit = {
  financial: 'credit.financial',
  quebecFinancial: 'credit.quebecFinancial',
  confirmation: 'credit.confirmation',
  creditCheck: 'credit.creditCheck',
  applicationSubmit: 'credit.applicationSubmit',
  disclosureAgreement: 'credit.disclosureAgreement',
  hardCreditCheckPending: 'credit.hardCreditCheckPending',
  hardCreditCheckPendingSecured: 'credit.hardCreditCheckPendingSecured',
  approved: 'credit.approved',
  shippingAddress: 'credit.shippingAddress',
  setPIN: 'credit.setPIN',
} as const;

/**
 * These values start with "secured.", not "credit.", so a test for the credit prefix misses them.
 */
export const KYCStepsCreditSecured = {
  setCreditLimitDisclosure: 'secured.setCreditLimitDisclosure',
  creditLimitFunding: 'secured.creditLimitFunding',
  promo: 'secured.promo',
} as const;

/**
 * Made of the values, not the keys: "deposit.setPIN" is a KycStep, "setPIN" alone is not. A step
 * added to one of the four objects joins the type by itself.
 */
export type KycStep =
  | ValueOf<typeof KYCSteps>
  | ValueOf<typeof KYCStepsDeposit>
  | ValueOf<typeof KYCStepsCredit>
  | ValueOf<typeof KYCStepsCreditSecured>;

/** Where the identity check stands. */
export const KYCState = {
  notAttempted: 'NOT_ATTEMPTED',
  inProgress: 'IN_PROGRESS',
  cleared: 'CLEARED',
  failed: 'FAILED',
  rejected: 'REJECTED',
} as const;
/**
 * Types and values have separate namespaces in TypeScript, so the shared name is no clash. As a
 * type it is the union "NOT_ATTEMPTED" | "IN_PROGRESS" | "CLEARED" | "FAILED" | "REJECTED".
 */
export type KYCState = ValueOf<typeof KYCState>;

export const ApplicationStatus = {
  InProgress: 'IN_PROGRESS',
  InReview: 'IN_REVIEW',
  Abandoned: 'ABANDONED',
  Completed: 'COMPLETED',
} as const;
export type ApplicationStatus = ValueOf<typeof ApplicationStatus>;

export const ApplicationDecision = {
  Approved: 'APPROVED',
  Declined: 'DECLINED',
  DeclinedRouteToSecured: 'DECLINED_ROUTE_TO_SECURED',
  /** Nothing speaks against the applicant, who has yet to prove who they are. */
  DocumentsRequested: 'DOCUMENTS_REQUESTED',
} as const;
export type ApplicationDecision = ValueOf<typeof ApplicationDecision>;

export const HardCheckStatus = { Pending: 'PENDING', Completed: 'COMPLETED', Failed: 'FAILED' } as const;
export type HardCheckStatus = ValueOf<typeof HardCheckStatus>;

/**
 * Some texts recur in other lists: "COMPLETED" is also an ApplicationStatus and a HardCheckStatus.
 * The types are plain string unions, so the compiler accepts such a shared value in place of the
 * other.
 */
export const SecuredFundingAttemptStatus = {
  InProgress: 'IN_PROGRESS',
  Completed: 'COMPLETED',
  Failed: 'FAILED',
} as const;
export type SecuredFundingAttemptStatus = ValueOf<typeof SecuredFundingAttemptStatus>;

/**
 * With one member, the type is just the literal "HELD", and comparing it with any other text is a
 * compile error.
 */
export const SecuredFundingTransactionStatusEnum = { HELD: 'HELD' } as const;
export type SecuredFundingTransactionStatusEnum = ValueOf<typeof SecuredFundingTransactionStatusEnum>;

export const Consents = {
  CREDIT_DISCLOSURE_AGREEMENT: 'CREDIT_DISCLOSURE_AGREEMENT',
  ZUB_FINANCIAL_PRIVACY_POLICY: 'ZUB_FINANCIAL_PRIVACY_POLICY',
  PRE_AUTHORIZED_DEBIT_AGREEMENT: 'PRE_AUTHORIZED_DEBIT_AGREEMENT',
} as const;
export type Consents = ValueOf<typeof Consents>;

// The answers, each list in the order in which the screens offer it.

export const AccountPurpose = {
  EVERYDAY_SPENDING: 'EVERYDAY_SPENDING',
  SENDING_MONEY: 'SENDING_MONEY',
  RECEIVING_PAY: 'RECEIVING_PAY',
  SAVING: 'SAVING',
} as const;
export type AccountPurpose = ValueOf<typeof AccountPurpose>;

/**
 * Keys and values are the same text, and the status screen relies on that: it looks up its icons,
 * labels and event tags by the value. A new status needs an entry in each of them.
 */
export const EmploymentStatus = {
  EMPLOYED: 'EMPLOYED',
  SELF_EMPLOYED: 'SELF_EMPLOYED',
  UNEMPLOYED: 'UNEMPLOYED',
  STUDENT: 'STUDENT',
  RETIRED: 'RETIRED',
} as const;
export type EmploymentStatus = ValueOf<typeof EmploymentStatus>;

/**
 * Decides who is asked for the details of their work. Self-employment counts, while a missing
 * status gives false, just like STUDENT, UNEMPLOYED and RETIRED.
 */
export const isEmployed = (status?: EmploymentStatus) =>
  status === EmploymentStatus.EMPLOYED || status === EmploymentStatus.SELF_EMPLOYED;

/**
 * Runs from the shortest time to the longest. The dropdown lists Object.values of it, so moving a
 * member moves the choice, and a new one needs a label in the copy.
 */
export const TimeAtJob = {
  LESS_THAN_SIX_MONTHS: 'LESS_THAN_SIX_MONTHS',
  SIX_TO_TWELVE_MONTHS: 'SIX_TO_TWELVE_MONTHS',
  ONE_TO_TWO_YEARS: 'ONE_TO_TWO_YEARS',
  MORE_THAN_TWO_YEARS: 'MORE_THAN_TWO_YEARS',
} as const;
export type TimeAtJob = ValueOf<typeof TimeAtJob>;

export const SourceOfIncome = {
  EMPLOYMENT_INCOME: 'EMPLOYMENT_INCOME',
  PENSION_INCOME: 'PENSION_INCOME',
  GOVERNMENT_BENEFIT_INCOME: 'GOVERNMENT_BENEFIT_INCOME',
  INVESTMENT_INCOME: 'INVESTMENT_INCOME',
  RENTAL_INCOME: 'RENTAL_INCOME',
  CHILD_SUPPORT_INCOME: 'CHILD_SUPPORT_INCOME',
} as const;
export type SourceOfIncome = ValueOf<typeof SourceOfIncome>;

export const LivingArrangement = {
  OWN: 'OWN',
  RENT: 'RENT',
  STUDENT_RESIDENCE: 'STUDENT_RESIDENCE',
  LIVING_WITH_FAMILY: 'LIVING_WITH_FAMILY',
  OTHER: 'OTHER',
} as const;
export type LivingArrangement = ValueOf<typeof LivingArrangement>;

export const MoveInTimeFrame = {
  LESS_THAN_ONE_YEAR: 'LESS_THAN_ONE_YEAR',
  OVER_ONE_YEAR: 'OVER_ONE_YEAR',
} as const;
export type MoveInTimeFrame = ValueOf<typeof MoveInTimeFrame>;

/**
 * Key and value differ here: NoTaxIdentification holds "NO_TAX_IDENTIFICATION". A stored value can
 * therefore not be used to index this object, unlike in the answer lists above.
 */
export const ReasonsForNotHavingTin = {
  NoTaxIdentification: 'NO_TAX_IDENTIFICATION',
  TaxIdentificationNotIssued: 'TAX_IDENTIFICATION_NOT_ISSUED',
  TaxIdentificationNotReceived: 'TAX_IDENTIFICATION_NOT_RECEIVED',
} as const;
export type ReasonsForNotHavingTin = ValueOf<typeof ReasonsForNotHavingTin>;
