/*
 * Shows the credit account as one list: a header with the balance tabs, the statement and a card
 * to activate, then the transactions or whatever stands in for them. The `readings` count of
 * `useFreshAccount` starts the loading of the history here and of the billing cycle in
 * `StatementBalanceCard`, so neither is requested before the account has been read. Failures of
 * the account and of the history are told apart, to choose between a notice over old data and a
 * failed state with a retry.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Box, Card, Tabs, VStack } from '@/vq-design-system/src';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { usePendingActivatedCard, usePendingActivationCard } from '../../accounts/cardSelectors';
import { OutdatedNotice } from '../../accounts/components/OutdatedNotice';
import { useFreshAccount } from '../../accounts/useFreshAccount';
import { AccountType } from '../../api/table/banking/accounts';
import { RequestCreditTransactionStatus } from '../../api/table/banking/creditTransactions';
import { FailedState } from '../../components/content/FailedState';
import { ListPlaceholder } from '../../components/content/placeholders';
import { getCopy, getLanguage } from '../../copy/copy';
import { useStatementBalanceFlag } from '../../flags/flagHooks';
import { useFsParams } from '../../navigation/useFsNavigation';
import { CreditTabs } from '../model/creditTabs';
import { NoTransactionHistory } from '../transactions/NoTransactionHistory';
import { TransactionHistory } from '../transactions/TransactionHistory';
import { useCreditTransactions } from '../transactions/useCreditTransactions';
import { ActivateCardAction } from './ActivateCardAction';
import { CreditDetails } from './details/CreditDetails';
import { CreditOverview } from './overview/CreditOverview';
import { usePaymentTutorialSheet } from './overview/CreditPaymentTutorial';
import { StatementBalanceCard } from './StatementBalanceCard';

function TabCard({ initialTab }: { initialTab: CreditTabs }) {
  const copy = getCopy().creditAccountInfo;
  // The first render alone reads `initialTab`. The parent uses the same value as this component's
  // key, so a new route param mounts the card afresh on the wanted tab.
  const [tab, setTab] = useState(initialTab);
  const toggleTab = () => setTab(tab === CreditTabs.Overview ? CreditTabs.Details : CreditTabs.Overview);
  return (
    <Card p="4" pt="2">
      <Tabs variant="pill" selectedIndex={tab} onTabPress={toggleTab} alignSelf="center" flexGrow={0} mb="2">
        <Tabs.Tab>{copy.overview}</Tabs.Tab>
        <Tabs.Tab>{copy.details}</Tabs.Tab>
      </Tabs>
      {tab === CreditTabs.Overview ? (
        <CreditOverview toggleTabFunc={toggleTab} />
      ) : (
        <CreditDetails toggleTabFunc={toggleTab} />
      )}
    </Card>
  );
}

/**
 * The card that could be activated when the screen last got the focus. It doesn't change while the screen is shown.
 */
function useCapturedCard() {
  const pendingCard = usePendingActivationCard(AccountType.credit);
  const [card, setCard] = useState<typeof pendingCard>();
  const isFocused = useIsFocused();
  // If a link has opened the screen, the cards are still loading.
  const areCardsKnown = usePendingActivatedCard(AccountType.credit) !== undefined;
  // An effect event reads the newest `pendingCard` without making it a dependency. As a
  // dependency, a card activated while the screen is shown would change the row under the guest.
  const capture = useEffectEvent(() => setCard(pendingCard));
  useEffect(() => {
    // Captures again on each return to the screen, which also clears the row if no card is pending
    // any more. Losing the focus leaves the last card in place.
    if (isFocused && areCardsKnown) capture();
  }, [isFocused, areCardsKnown]);
  return card;
}

export function CreditAccountInfo() {
  const {
    initializeWithTab = CreditTabs.Overview,
    language = getLanguage(),
    showPaymentEducation,
  } = useFsParams('creditAccount');
  const account = useCreditAccount();
  const { readings, hasFailed, readAgain } = useFreshAccount(account);
  const showsStatementBalance = useStatementBalanceFlag();
  const capturedCard = useCapturedCard();
  const history = useCreditTransactions();
  // Wrapped so that a new function from the hook doesn't run the effect below again, which would
  // reopen the sheet.
  const openTutorial = useEffectEvent(usePaymentTutorialSheet());

  useEffect(() => {
    if (showPaymentEducation) openTutorial();
  }, [showPaymentEducation]);

  // Starts both requests without waiting for either; without an argument, `fetchTransactions`
  // reads the completed transactions. It serves the layout effect as well as the retry of the
  // failed state.
  function loadHistory() {
    history.fetchTransactions(RequestCreditTransactionStatus.pending);
    history.fetchTransactions();
  }
  const reloadHistory = useEffectEvent(loadHistory);
  const { available, owing } = account?.balances ?? {};
  // In a layout effect, so that the empty history doesn't show for a frame.
  // biome-ignore lint/correctness/useExhaustiveDependencies: also without a new balance there may be new transactions
  useLayoutEffect(() => {
    // `readings` is 0 until the account has been read, so the first load waits for that.
    // Afterwards a new reading, another account or a changed balance loads the history again, for
    // example when `available` goes from 50000 to 48000 cents.
    if (readings > 0) reloadHistory();
  }, [readings, account?.id, available?.valueCents, owing?.valueCents]);

  const hasRows = Boolean(history.groupedCompletedTransactions?.length);
  // After a failure, completed rows stay in sight under a notice. Without such rows the failed
  // state takes over, and the notice about an old balance is held back.
  const isListMissing = history.hasFailed && !hasRows;

  function getReplacement() {
    // Lists that are read again stay in sight meanwhile.
    const areListsKnown = history.pendingTransactions && history.completedTransactions;
    // An empty array counts as known too, so a guest without transactions keeps the empty history
    // during a reload instead of going back to the placeholder.
    if (readings === 0 || (history.isLoadingTransactions && !areListsKnown)) {
      return (
        <Box p="4">
          <ListPlaceholder rows={5} />
        </Box>
      );
    }
    if (hasRows) return undefined;
    // Comes before the check for pending rows, so that after a failure those alone can't pass for
    // the full history.
    if (isListMissing) return <FailedState onRetry={loadHistory} />;
    if (history.groupedPendingTransactions?.length) return undefined;
    return <NoTransactionHistory copy={getCopy().creditTransactionHistory} />;
  }

  return (
    <TransactionHistory
      header={
        <VStack space="4" px="4" py="4.5" backgroundColor="base.donutLight">
          <OutdatedNotice
            isBalanceOld={hasFailed && !isListMissing}
            isListOld={history.hasFailed && hasRows}
            onRetry={readAgain}
          />
          <TabCard key={initializeWithTab} initialTab={initializeWithTab} />
          {showsStatementBalance && <StatementBalanceCard readings={readings} />}
          {capturedCard && <ActivateCardAction card={capturedCard} />}
        </VStack>
      }
      replacement={getReplacement()}
      pendingTransactions={history.pendingTransactions}
      groupedPendingTransactions={history.groupedPendingTransactions}
      groupedCompletedTransactions={history.groupedCompletedTransactions}
      isLoadingMoreTransactions={history.isLoadingMoreTransactions}
      hasMoreData={history.hasMoreData}
      requestMoreData={history.fetchMoreCompletedTransactions}
      language={language}
    />
  );
}
