/*
 * Builds the action rows for a credit card's settings and for its support section. The management
 * list is asynchronous because a feature flag decides whether it includes the limit increase.
 * Pressing that row picks a route from the sub-account type and, for a secured card, from the
 * status of the latest deposit, which is read on the press and not while the list is built.
 */
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getSecuredFundingTransactions } from '../../api/banking/bankLink';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { SecuredFundingTransactionStatusEnum } from '../../application/model/applicationEnums';
import type { ManagementAction } from '../../cards/model/managementAction';
import type { Copy } from '../../copy/copy';
import { LaunchDarkly } from '../../flags/launchDarkly';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';
import type { FsNavigation } from '../../navigation/useFsNavigation';
import { getHelpCentreHome } from '../../support/helpCentre';

/**
 * A failed read is logged and counts as not held, so the guest goes on to the request form instead
 * of the pending screen.
 */
async function isDepositHeld() {
  const funding = await accepted(getSecuredFundingTransactions()).catch(
    logFsFailure('The security deposits could not be loaded'),
  );
  return (
    Boolean(funding) &&
    funding?.latestSecuredFundingAttempt?.status === SecuredFundingTransactionStatusEnum.HELD
  );
}

async function openLimitIncrease(navigation: FsNavigation, subAccountType?: SubAccountType) {
  // Unsecured cards leave here before any request is made.
  if (subAccountType === SubAccountType.Unsecured) return navigation.navigate('CreditLimitIncreaseEducation');
  // The deposit is read for secured cards only. A card without a known type gets false and goes on
  // to the request form.
  const isHeld = subAccountType === SubAccountType.Secured && (await isDepositHeld());
  // The guest may have gone elsewhere meanwhile.
  if (!navigation.isFocused()) return;
  if (isHeld) navigation.navigate('CreditLimitIncreasePending');
  else navigation.navigate('creditLimitIncreaseRequest', {});
}

export async function cardManagementActions(
  { creditCardSettings: copy }: Copy,
  subAccountType?: SubAccountType,
): Promise<ManagementAction[]> {
  const offersIncrease = await LaunchDarkly.fetchBoolFlag(LaunchDarklyBool.ShowCreditLimitIncreaseSetting);
  const increase: ManagementAction = {
    id: 'increase-credit-limit',
    variant: 'PaymentMethods',
    headline: copy.increaseCreditLimitTitle,
    text: copy.increaseCreditLimitSubText,
    routeName: 'creditLimitIncreaseRequest',
    // The sub-account type is captured when the list is built, so a list must be rebuilt when the
    // card changes.
    onRouteHandle: (navigation) => openLimitIncrease(navigation, subAccountType),
  };
  // The order here is the order of the rows. With the flag on there are four, the increase being
  // second; without it there are three.
  return [
    {
      id: 'reissue',
      variant: 'Error',
      headline: copy.reportCardasLostHeadline,
      text: copy.reportCardsLostSubHeading,
      routeName: 'creditReissueCardStep1',
    },
    ...(offersIncrease ? [increase] : []),
    {
      id: 'reset-pin',
      variant: 'Explore',
      headline: copy.updateResetHeadline,
      text: copy.updateResetSubText,
      routeName: 'ResetPINCardStatusCheck',
      routeParams: { accountType: AccountType.credit },
    },
    {
      id: 'statements',
      variant: 'Sheet',
      headline: copy.statementHeadline,
      text: copy.statementSubText,
      routeName: 'creditStatements',
    },
  ];
}

export const cardSupportActions = ({ creditCardSettings: copy }: Copy): ManagementAction[] => [
  { id: 'chat', variant: 'Chat', headline: copy.chatHeadline, text: '', routeName: 'Chatbot' },
  {
    id: 'faq',
    variant: 'Help',
    headline: copy.frequentlyAskedHeadline,
    text: '',
    routeName: 'inAppBrowser',
    routeParams: { url: getHelpCentreHome(), title: copy.frequentlyAskedHeadline },
  },
];
