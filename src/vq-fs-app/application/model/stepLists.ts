import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { LaunchDarkly } from '../../flags/launchDarkly';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';
import {
  KYCSteps,
  KYCStepsCredit,
  KYCStepsCreditSecured,
  KYCStepsDeposit,
  type KycStep,
} from './applicationEnums';

/** What is applied for. A credit card without a sub-account type is the unsecured one. */
export interface Product {
  accountType: AccountType;
  subAccountType?: SubAccountType;
}

const personalSteps = [KYCSteps.about, KYCSteps.address, KYCSteps.employmentStatus];
const captureSteps = [KYCSteps.onfidoLegalAgreement, KYCSteps.onfido];
const creditCheckSteps = [
  KYCStepsCredit.confirmation,
  KYCStepsCredit.creditCheck,
  KYCStepsCredit.applicationSubmit,
  ...captureSteps,
  KYCSteps.pendingVerificationPostWaterfall,
];
const creditCardSteps = [KYCStepsCredit.approved, KYCStepsCredit.shippingAddress, KYCStepsCredit.setPIN];

const depositSteps = [
  KYCStepsDeposit.accountPurpose,
  ...personalSteps,
  KYCStepsDeposit.confirmation,
  ...captureSteps,
  KYCSteps.pendingVerification,
  KYCStepsDeposit.applicationSubmit,
  KYCStepsDeposit.shippingAddress,
  KYCStepsDeposit.setPIN,
];

const unsecuredSteps = [
  ...personalSteps,
  KYCStepsCredit.financial,
  ...creditCheckSteps,
  KYCStepsCredit.disclosureAgreement,
  ...creditCardSteps,
];

const securedSteps = [
  ...personalSteps,
  ...creditCheckSteps,
  KYCStepsCreditSecured.setCreditLimitDisclosure,
  KYCStepsCreditSecured.creditLimitFunding,
  ...creditCardSteps,
];

export function insertKStepAfterKYCStep(
  steps: readonly KycStep[],
  anchorStep: KycStep,
  insertedSteps: readonly KycStep[],
): KycStep[] {
  const end = steps.indexOf(anchorStep) + 1;
  if (end === 0) throw new Error('Specified KYCStepsCredit not found in the array');
  return [...steps.slice(0, end), ...insertedSteps, ...steps.slice(end)];
}

async function getSecuredSteps() {
  const { disclosureAgreement, hardCreditCheckPendingSecured } = KYCStepsCredit;
  return (await LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.CreditDisclosureAgreementBeforeFunding))
    ? insertKStepAfterKYCStep(securedSteps, KYCStepsCreditSecured.setCreditLimitDisclosure, [
        disclosureAgreement,
        hardCreditCheckPendingSecured,
      ])
    : insertKStepAfterKYCStep(securedSteps, KYCStepsCreditSecured.creditLimitFunding, [disclosureAgreement]);
}

async function getUnsecuredSteps() {
  const { disclosureAgreement, hardCreditCheckPending } = KYCStepsCredit;
  return (await LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.DynamicAirEnabled))
    ? insertKStepAfterKYCStep(unsecuredSteps, disclosureAgreement, [hardCreditCheckPending])
    : unsecuredSteps;
}

/** The product's steps, in the order in which the applicant meets them. */
export async function getKYCSteps(
  accountType: AccountType,
  subAccountType?: SubAccountType,
): Promise<readonly KycStep[]> {
  if (accountType !== AccountType.credit) return depositSteps;
  return subAccountType === SubAccountType.Secured ? getSecuredSteps() : getUnsecuredSteps();
}
