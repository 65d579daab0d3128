/*
 * Shows the partner's form that creates a card, and carries the application on when it succeeds.
 * The card product picks the form, the kind of token and the application step to record. On
 * success a renewal of the cards is started, the step is recorded, and then the success route
 * takes over.
 */
import { useAccount } from '../../accounts/accountSelectors';
import { useFetchCards } from '../../accounts/useFetchCards';
import { KYCStepsCredit, KYCStepsDeposit } from '../../application/model/applicationEnums';
import { patchCompletedStep } from '../../application/model/completedSteps';
import { cardProduct2AccountType } from '../../cards/model/cardProducts';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { replaceWith, useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { CardForm } from '../components/CardForm';
import { FormType } from '../model/forms';
import { getAccountToken } from '../model/formTokens';

/**
 * `CREDIT` leads to form type 4, whose path ends in `/credit`, and `PREPAID` to form type 0, whose
 * path ends in `/prepaid`. A further card product needs an entry here.
 */
const BY_PRODUCT = {
  CREDIT: { formType: FormType.CreateCreditCard, formKind: 'credit', step: KYCStepsCredit.setPIN },
  PREPAID: { formType: FormType.CreateCard, formKind: 'prepaid', step: KYCStepsDeposit.setPIN },
} as const;

/** The last step of an application: the first card is made together with its PIN. */
export function CreateCardScreen() {
  const navigation = useFsNavigation();
  const { cardProduct, successRouteName, successRouteParams, closeRouteName, closeRouteParams } =
    useFsParams('CreateCard');
  const { renewAccountCards } = useFetchCards();
  const { ResetPINScreen, cardForms } = getCopy();
  const accountType = cardProduct2AccountType[cardProduct];
  // Serves only to renew the cards. The token request passes no account id, so `getAccountToken`
  // looks for the account itself: an open one for a deposit, a pending one for credit.
  const account = useAccount(accountType);
  const { formType, formKind, step } = BY_PRODUCT[cardProduct];

  const finish = async () => {
    // Not awaited, so the renewal doesn't hold up the next step.
    if (account) renewAccountCards(accountType, account.id);
    // Awaited, so the screen is left only after this call has resolved.
    await patchCompletedStep(step);
    replaceWith(navigation, { route: successRouteName, params: successRouteParams });
  };

  const header = (
    <Header
      title={ResetPINScreen.titles.set}
      accountType={accountType}
      navigationParams={{ route: closeRouteName, params: closeRouteParams }}
      hideBackButton
      hideExitConformationModal
      showChatbotButton
    />
  );
  return (
    <Screen header={header} scrolls={false} paddingX="0" backgroundColor="base.freshWhite">
      <CardForm
        formType={formType}
        tokenKey={cardProduct}
        getToken={() => getAccountToken(formKind, accountType)}
        failureMessage={cardForms.pinFailed}
        onSuccess={finish}
      />
    </Screen>
  );
}
