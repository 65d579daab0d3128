/*
 * Shows the partner's form for activating a card and, once it succeeds, renews the account's cards
 * and moves on to the success route. The account that fits the card product steers the screen:
 * with it the form gets an activation token, and without it the form's token request reads the
 * accounts first. If the accounts are known and none fits, a notice takes the form's place.
 */
import { useAccount, useAccounts } from '../../accounts/accountSelectors';
import { useFetchCards } from '../../accounts/useFetchCards';
import { useReadAccounts } from '../../accounts/useReadAccounts';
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
  // `undefined` means that the accounts aren't known yet, which is not the same as having no
  // fitting account. Only the latter shows the notice.
  const areAccountsKnown = useAccounts().accounts !== undefined;
  const { readAccounts } = useReadAccounts();
  const { renewAccountCards } = useFetchCards();
  const toast = useToast();
  const { activateCard: copy, Global } = getCopy();

  /** If a link has opened the screen, the accounts may have failed to load. With them the form loads anew. */
  async function getToken() {
    // Resolves to nothing when no card of the account has the status `PENDING_ACTIVATION`.
    if (account) return getActivationToken(account);
    await readAccounts();
  }

  const finish = async ({ type, id }: Account) => {
    toast.success({
      message: copy.yourCardHasBeenActivated,
      ctaText: Global.Button.Dismiss,
      ctaOnPress: () => toast.closeAll(),
    });
    // Awaited, so the navigation below starts only after the renewal has resolved.
    await renewAccountCards(type, id);
    // With the history `Home, Cards, ActivateCard`, the success route `Done` and `currentScreen`
    // set to `Cards`, what remains is `Home, Done`.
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
      {areAccountsKnown && !account ? (
        <NoForm>{Global.Error.noAccount}</NoForm>
      ) : (
        <CardForm
          formType={FormType.ActivateCard}
          tokenKey={account?.id ?? ''}
          getToken={getToken}
          noneMessage={copy.none}
          failureMessage={copy.errorMessages.failed}
          onSuccess={() => account && finish(account)}
        />
      )}
    </BaseScreen>
  );
}
