import { useAccount } from '../../accounts/accountSelectors';
import { useFetchCards } from '../../accounts/useFetchCards';
import type { Account } from '../../api/table/banking/accounts';
import { cardProduct2AccountType } from '../../cards/model/cardProducts';
import { useToast } from '../../components/controls/useToast';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { getCopy } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { CardForm, NoForm } from '../components/CardForm';
import { forceNavigationAndRemoveCurrent } from '../forceNavigationAndRemoveCurrent';
import { FormType } from '../model/forms';
import { getActivationToken } from '../model/formTokens';

export function ActivateCardScreen() {
  const navigation = useFsNavigation();
  const { cardProduct, successRouteName, successRouteParams, currentScreen, closeRouteName } =
    useFsParams('ActivateCard');
  const account = useAccount(cardProduct2AccountType[cardProduct]);
  const { fetchAndSetAccountCards } = useFetchCards();
  const toast = useToast();
  const { activateCard: copy, Global } = getCopy();

  const finish = async ({ type, id }: Account) => {
    toast.success({
      message: copy.yourCardHasBeenActivated,
      ctaText: Global.Button.Dismiss,
      ctaOnPress: () => toast.closeAll(),
    });
    await fetchAndSetAccountCards(type, id);
    forceNavigationAndRemoveCurrent(navigation, successRouteName, successRouteParams, currentScreen);
  };

  return (
    <BaseScreen
      variant="standard"
      title={copy.title[cardProduct]}
      closeExitConfirmation={false}
      onCloseNavigate={closeRouteName ?? successRouteName}
      bodyBackgroundColor="base.freshWhite"
      noScrollView
    >
      {account ? (
        <CardForm
          formType={FormType.ActivateCard}
          tokenKey={account.id}
          getToken={() => getActivationToken(account)}
          noneMessage={copy.none}
          failureMessage={copy.errorMessages.failed}
          onSuccess={() => finish(account)}
        />
      ) : (
        <NoForm>{Global.Error.noAccount}</NoForm>
      )}
    </BaseScreen>
  );
}
