/*
 * Shows the settings of the cash account as two groups of action cards, one for managing the card
 * and account and one for support. Card selectors and feature flags decide which actions appear,
 * and the actions themselves come from `getManagementCards`. The screen keeps no state of its own:
 * it is drawn again when a selector or flag hook reports a change.
 */
import { useHasCard, useHasCardToFreeze, usePendingActivationCard } from '../../accounts/cardSelectors';
import { AccountSettingsCardActivation } from '../../accounts/components/AccountSettingsCardActivation';
import { AccountType } from '../../api/table/banking/accounts';
import { ManagementActionCard } from '../../cards/components/ManagementActionCard';
import { ManagementCardsComponent } from '../../cards/components/ManagementCardsComponent';
import { PaymentControls } from '../../cards/components/PaymentControls';
import type { ManagementAction } from '../../cards/model/managementAction';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { Header } from '../components/Header';
import { Screen, ScreenBody } from '../components/Screen';
import { getManagementCards } from './managementCards';
import {
  useEverydaySettingsCloseAccount,
  useEverydaySettingsFAQ,
  useEverydaySettingsReportUnauthorizedPayment,
  useEverydaySettingsSetupDirectDeposit,
  useEverydaySettingsStatements,
} from './settingsFlags';

/**
 * An action that is switched off stays in the array as `false`, for which React draws nothing. The
 * ids serve as keys, so they must differ within one group.
 */
const toRows = (actions: (ManagementAction | false)[]) =>
  actions.map((action) => action && <ManagementActionCard key={action.id} {...action} />);

export function CashAccountManagementScreen() {
  const navigation = useFsNavigation();
  const pendingCard = usePendingActivationCard(AccountType.deposit);
  const hasCard = useHasCard(AccountType.deposit);
  const hasCardToFreeze = useHasCardToFreeze(AccountType.deposit);
  // The five flags are `false` until they have been read, so their cards are missing at first and
  // may appear a moment later. `ready` is left unused here.
  const { hasStatements } = useEverydaySettingsStatements();
  const { hasReportUnauthorizedPayment } = useEverydaySettingsReportUnauthorizedPayment();
  const { hasSetupDirectDeposit } = useEverydaySettingsSetupDirectDeposit();
  const { hasFAQ } = useEverydaySettingsFAQ();
  const { hasCloseAccount } = useEverydaySettingsCloseAccount();
  const copy = getCopy().everydaySettings;
  // Fetched during the render, together with the copy, so the texts are those that hold at this
  // drawing.
  const ManagementCards = getManagementCards();

  // Back leads to the Details tab by name rather than to the previous screen. Reporting and
  // resetting need a card, while freezing has a check of its own. Chat depends on no flag, so the
  // support group has at least one entry.
  return (
    <Screen>
      <Header
        title={copy.title}
        showPrimaryRightSlot={false}
        onBackPress={() => navigation.navigate('cashAccount', { tabIndex: 1 })}
      />
      <ScreenBody>
        {pendingCard && <AccountSettingsCardActivation card={pendingCard} />}
        <ManagementCardsComponent title={copy.cardManagement}>
          {hasCardToFreeze && <PaymentControls accountType={AccountType.deposit} />}
          {toRows([
            hasCard && ManagementCards.ReportCard,
            hasCard && ManagementCards.ResetPin,
            hasStatements && ManagementCards.Statements,
            hasReportUnauthorizedPayment && ManagementCards.ReportPayment,
            hasSetupDirectDeposit && ManagementCards.SetUp,
          ])}
        </ManagementCardsComponent>
        <ManagementCardsComponent title={copy.support}>
          {toRows([
            ManagementCards.Chat,
            hasFAQ && ManagementCards.Faq,
            hasCloseAccount && ManagementCards.CloseAccount,
          ])}
        </ManagementCardsComponent>
      </ScreenBody>
    </Screen>
  );
}
