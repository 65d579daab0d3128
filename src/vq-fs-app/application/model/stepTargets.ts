import { accepted } from '../../api/answers';
import type { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { CardProduct } from '../../api/table/banking/cards';
import type { FsParamList, FsRoute, NavigationTarget } from '../../navigation/routes';
import {
  KYCSteps,
  KYCStepsCredit,
  KYCStepsCreditSecured,
  KYCStepsDeposit,
  type KycStep,
} from './applicationEnums';
import { getKYCStatus } from './kycApi';
import type { Product } from './stepLists';

const USUAL_CHECK_MS = 10 * 60 * 1000;

export const typedNavigationParams = <Route extends FsRoute>(
  route: Route,
  params?: FsParamList[Route],
): NavigationTarget => ({ route, ...(params && { params }) });

const to = typedNavigationParams;

export const REFRESHED_HOME: NavigationTarget = { route: 'home', params: { isRefresh: true } };

export function targetOfStep(step: KycStep, product: Product): NavigationTarget {
  const { accountType, subAccountType } = product;
  switch (step) {
    case KYCSteps.about:
      return to('tellUsAboutYourself', product);
    case KYCSteps.address:
      return to('residentialAddress', product);
    case KYCSteps.employmentStatus:
      return to('employmentStatus', product);
    case KYCStepsCredit.financial:
      return to('SignupCreditFinancial', { accountType, edit: false, subAccountType });
    case KYCStepsCredit.quebecFinancial:
      return to('SignupCreditQuebec', { edit: false, subAccountType });
    case KYCStepsDeposit.confirmation:
    case KYCStepsCredit.confirmation:
      return to('confirmYourInformation', product);
    case KYCSteps.onfidoLegalAgreement:
      return to('photoVerificationLegalAgreement', product);
    case KYCSteps.onfido:
      return to('photoVerificationMethods', product);
    case KYCSteps.pendingVerification:
      return to('accountPendingVerification', product);
    case KYCSteps.pendingVerificationPostWaterfall:
      return to('accountPendingVerificationPostWaterfall', product);
    case KYCStepsCredit.disclosureAgreement:
      return to('SignupCreditDisclosure', product);
    case KYCStepsCredit.creditCheck:
      return to('SignupCreditCheck', { subAccountType });
    case KYCStepsDeposit.applicationSubmit:
    case KYCStepsCredit.applicationSubmit:
      return to('accountApplicationSubmit', product);
    case KYCStepsCredit.hardCreditCheckPending:
      return to('accountPendingHardCheck', product);
    case KYCStepsCredit.hardCreditCheckPendingSecured:
      return to('accountPendingHardCheckSecured', product);
    case KYCStepsCredit.approved:
      return to('CreditApproved', { subAccountType });
    case KYCStepsCredit.shippingAddress:
      return to('CreditConfirmShippingAddress', { subAccountType });
    case KYCStepsDeposit.shippingAddress:
      return to('ConfirmShippingAddress');
    case KYCStepsDeposit.setPIN:
      return to('CreateCard', {
        cardProduct: CardProduct.PREPAID,
        successRouteName: 'EverydayCardOnTheWay',
        closeRouteName: 'ConfirmShippingAddress',
      });
    case KYCStepsCredit.setPIN:
      return to('CreateCard', {
        cardProduct: CardProduct.CREDIT,
        successRouteName: 'CreditCardOnTheWay',
        successRouteParams: { subAccountType },
        closeRouteName: 'CreditConfirmShippingAddress',
        closeRouteParams: { subAccountType },
        subAccountType,
      });
    case KYCStepsCreditSecured.setCreditLimitDisclosure:
      return to('setYourCreditLimitDisclosureScreen', product);
    case KYCStepsCreditSecured.creditLimitFunding:
      return to('creditLimitFunding', { subAccountType });
    default:
      return to('accountPurpose');
  }
}

export const isOverdue = (updatedAt: string) => Date.now() - Date.parse(updatedAt) > USUAL_CHECK_MS;

export async function getAccountPendingVerificationNavigationParamsAsync(
  accountType: AccountType,
  subAccountType?: SubAccountType,
) {
  const { updatedAt } = await accepted(getKYCStatus());
  const type = isOverdue(updatedAt) ? 'expired' : 'pending';
  return to('accountPendingVerification', { accountType, type, subAccountType });
}

export async function getKycLastStepNavigationParamsAsync(
  step: KycStep,
  accountType: AccountType,
  subAccountType?: SubAccountType,
): Promise<NavigationTarget> {
  const target = targetOfStep(step, { accountType, subAccountType });
  if (step !== KYCSteps.pendingVerification) return target;
  // If the status can't be read here, the screen opens without `type` and reads it itself.
  return getAccountPendingVerificationNavigationParamsAsync(accountType, subAccountType).catch(() => target);
}
