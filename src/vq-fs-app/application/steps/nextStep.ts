import { SubAccountType } from '../../api/table/banking/accounts';
import { KYCSteps, KYCStepsCredit, type KycStep } from '../model/applicationEnums';
import { isInQuebec, type KycAddress } from '../model/kycAddress';
import type { KycApplicationStore } from '../store/applicationStore';

/** The two steps whose answers stay in memory until the confirmation sends them. */
export type LocalAnswers = Pick<KycApplicationStore, 'residentialAddress' | 'tellUsAboutYourSelf'>;

export const withLocalSteps = (progress: readonly KycStep[], answers: LocalAnswers): KycStep[] => [
  ...progress,
  ...(answers.residentialAddress ? [KYCSteps.address] : []),
  ...(answers.tellUsAboutYourSelf ? [KYCSteps.about] : []),
];

/** Inserts the questions for Quebec before the confirmation step. It loads the address only if that decides. */
export async function handleQuebecFinQuestions(
  step: KycStep,
  completed: readonly KycStep[],
  subAccountType: SubAccountType | undefined,
  getAddress: () => Promise<Partial<KycAddress> | undefined>,
): Promise<KycStep> {
  const mayBeAsked =
    step === KYCStepsCredit.confirmation &&
    subAccountType !== SubAccountType.Secured &&
    !completed.includes(KYCStepsCredit.quebecFinancial);
  return mayBeAsked && isInQuebec(await getAddress()) ? KYCStepsCredit.quebecFinancial : step;
}
