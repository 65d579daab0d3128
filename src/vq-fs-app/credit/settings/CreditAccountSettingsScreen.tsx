/*
 * Shows the settings of a credit card account: a prompt for a card that waits for activation, the
 * management rows and the support rows. The management rows are loaded and then filtered by
 * whether the guest has a card, while the support rows are built at once. Both lists are turned
 * into rows by the same function.
 */
import { VStack } from '@/vq-design-system/src';
import { useHasCard, useHasCardToFreeze, usePendingActivationCard } from '../../accounts/cardSelectors';
import { AccountSettingsCardActivation } from '../../accounts/components/AccountSettingsCardActivation';
import { AccountType } from '../../api/table/banking/accounts';
import { useLoaded } from '../../api/useLoaded';
import { ManagementActionCard } from '../../cards/components/ManagementActionCard';
import { ManagementCardsComponent } from '../../cards/components/ManagementCardsComponent';
import { PaymentControls } from '../../cards/components/PaymentControls';
import type { ManagementAction } from '../../cards/model/managementAction';
import { Header } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { useSubAccountTypeContext } from '../../contexts/subAccountTypeContext';
import { getCopy, getLanguage } from '../../copy/copy';
import { useBoolFlag } from '../../flags/flagHooks';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSharedSubAccountType } from '../useSharedSubAccountType';
import { cardManagementActions, cardSupportActions } from './settingsActions';
import { useBackHandler } from './useBackHandler';

/**
 * Ids of the actions that make sense only with a card. They must equal the ids from
 * cardManagementActions, or the rows would show without one.
 */
const CARE_FOR_A_CARD = ['reissue', 'reset-pin'];

/**
 * The id doubles as the React key, so it has to be unique within a list.
 */
const toRow = (action: ManagementAction) => <ManagementActionCard key={action.id} {...action} />;

export function CreditAccountManagement() {
  const copy = getCopy();
  const { subAccountType } = useSubAccountTypeContext();
  // Two separate questions: hasCard decides on the rows for replacement and PIN, hasCardToFreeze
  // on the payment controls.
  const hasCard = useHasCard(AccountType.credit);
  const hasCardToFreeze = useHasCardToFreeze(AccountType.credit);
  const offersIncrease = useBoolFlag(LaunchDarklyBool.ShowCreditLimitIncreaseSetting);
  // The key names all that the list depends on, for example language, sub-account type and flag
  // joined by slashes. The flag isn't passed to cardManagementActions, so the key is the only
  // place where it counts here. Until the actions arrive the list is empty and the heading stands
  // alone. The card filter is applied while rendering, so a change of card needs no new load.
  const { value: actions = [] } = useLoaded(`${getLanguage()}/${subAccountType}/${offersIncrease}`, () =>
    cardManagementActions(copy, subAccountType),
  );
  return (
    <ManagementCardsComponent title={copy.creditCardSettings.cardManagementHeading}>
      {hasCardToFreeze && <PaymentControls accountType={AccountType.credit} />}
      {actions.filter(({ id }) => hasCard || !CARE_FOR_A_CARD.includes(id)).map(toRow)}
    </ManagementCardsComponent>
  );
}

export const CreditAccountSupport = () => (
  <ManagementCardsComponent title={getCopy().creditCardSettings.supportHeading}>
    {cardSupportActions(getCopy()).map(toRow)}
  </ManagementCardsComponent>
);

export function CreditAccountSettingsScreen() {
  const navigation = useFsNavigation();
  const pendingCard = usePendingActivationCard(AccountType.credit);
  // Called for its effect only; CreditAccountManagement reads the sub-account type from the
  // context.
  useSharedSubAccountType();
  // This is the hook from the settings folder, which takes a route name, not the one from
  // navigation that takes a function.
  useBackHandler('creditAccount');

  return (
    <Screen
      header={
        <Header
          title={getCopy().creditCardSettings.creditCardSettingPageTitle}
          navigateBack={navigation.goBack}
        />
      }
    >
      <VStack space="4.5">
        {pendingCard && <AccountSettingsCardActivation card={pendingCard} />}
        <CreditAccountManagement />
        <CreditAccountSupport />
      </VStack>
    </Screen>
  );
}
