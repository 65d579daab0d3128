import { useHasCard, useHasCardToFreeze, usePendingActivationCard } from '@/vq-fs-app/accounts/cardSelectors';
import { AccountSettingsCardActivation } from '@/vq-fs-app/accounts/components/AccountSettingsCardActivation';
import { AccountType } from '@/vq-fs-app/api/table/banking/accounts';
import { ManagementActionCard } from '@/vq-fs-app/cards/components/ManagementActionCard';
import { ManagementCardsComponent } from '@/vq-fs-app/cards/components/ManagementCardsComponent';
import { PaymentControls } from '@/vq-fs-app/cards/components/PaymentControls';
import type { ManagementAction } from '@/vq-fs-app/cards/model/managementAction';
import { getCopy } from '@/vq-fs-app/copy/copy';
import { useFsNavigation } from '@/vq-fs-app/navigation/useFsNavigation';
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

const toRows = (actions: (ManagementAction | false)[]) =>
  actions.map((action) => action && <ManagementActionCard key={action.id} {...action} />);

export function CashAccountManagementScreen() {
  const navigation = useFsNavigation();
  const pendingCard = usePendingActivationCard(AccountType.deposit);
  const hasCard = useHasCard(AccountType.deposit);
  const hasCardToFreeze = useHasCardToFreeze(AccountType.deposit);
  const { hasStatements } = useEverydaySettingsStatements();
  const { hasReportUnauthorizedPayment } = useEverydaySettingsReportUnauthorizedPayment();
  const { hasSetupDirectDeposit } = useEverydaySettingsSetupDirectDeposit();
  const { hasFAQ } = useEverydaySettingsFAQ();
  const { hasCloseAccount } = useEverydaySettingsCloseAccount();
  const copy = getCopy().everydaySettings;
  const ManagementCards = getManagementCards();

  return (
    <Screen bgColor="base.donutLight">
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
