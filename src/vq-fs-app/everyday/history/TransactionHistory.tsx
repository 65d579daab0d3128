/*
 * Shows the everyday account's transactions in a list that loads more at its end. Readings of the
 * account drive it: each new one loads the first page again, and so does `useClosedTransfers`. How
 * that load went decides between the notice above the list and the messages below it.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useInsets } from '@/kit/device/useInsets';
import { Box, Spinner, spaces, Text } from '@/vq-design-system/src';
import { useEverydayAccount } from '../../accounts/accountSelectors';
import { OutdatedNotice } from '../../accounts/components/OutdatedNotice';
import { useFreshAccount } from '../../accounts/useFreshAccount';
import { logFsFailure } from '../../analytics/logFsFailure';
import { FailedState } from '../../components/content/FailedState';
import { getCopy } from '../../copy/copy';
import { useClosedTransfers } from '../../p2p/useClosedTransfers';
import { useActivities } from '../useActivities';
import { TransactionHistoryEmpty } from './TransactionHistoryEmpty';
import { TransactionHistoryList } from './TransactionHistoryList';

interface TransactionHistoryProps {
  /** Scrolls with the history: only a list that owns the scrolling can leave out the rows that are out of sight. */
  above?: ReactNode;
  onScroll?: (offset: number) => void;
}

const logUnfetched = logFsFailure('Unable to fetch transactions:');

export function TransactionHistory({ above, onScroll }: TransactionHistoryProps) {
  const { activities, activityGroups, isLoading, hasNext, loadActivities, loadMoreActivities } =
    useActivities();
  const { readings, hasFailed, readAgain } = useFreshAccount(useEverydayAccount());
  // Kept apart from `isLoading`, which can't tell whether a first page has ever arrived or whether
  // the last try failed.
  const [firstPage, setFirstPage] = useState<'awaited' | 'read' | 'failed'>('awaited');
  const { bottom } = useInsets();
  const copy = getCopy().everydayHistory;

  function loadFirstPage() {
    loadActivities().then(
      () => setFirstPage('read'),
      (error) => {
        logUnfetched(error);
        setFirstPage('failed');
      },
    );
  }
  // Lets the effect call the latest `loadFirstPage` without depending on it. The function is new
  // in each render, so as a dependency it would start the effect every time.
  const loadForBalance = useEffectEvent(loadFirstPage);
  // biome-ignore lint/correctness/useExhaustiveDependencies: also without a new balance there may be new transactions
  useEffect(() => {
    // Zero means that the account has not been read yet, so the first page waits for it.
    if (readings > 0) loadForBalance();
  }, [readings, loadActivities]);
  useClosedTransfers(loadFirstPage);

  // Before the first request starts, `isLoading` may still be false. Counting "awaited" as waiting
  // keeps the message for an empty history from flashing up.
  const isWaiting = isLoading || firstPage === 'awaited';
  const isEmpty = !isWaiting && activities.length === 0;
  // A failure with nothing to show gets the full message in the footer. If rows from an earlier
  // load are there, they stay, and the notice in the header calls them outdated instead.
  const isMissing = firstPage === 'failed' && activities.length === 0;
  const header = (
    <Box bgColor="base.donutLight">
      <OutdatedNotice
        mx="4"
        mt="4"
        isBalanceOld={hasFailed && !isMissing}
        isListOld={firstPage === 'failed' && !isMissing}
        onRetry={readAgain}
      />
      {above}
      <Box px="4" pt="4.5" pb="3" borderTopRadius={24} bgColor="base.freshWhite">
        <Text variant="headingMd" accessibilityRole="header">
          {copy.title}
        </Text>
      </Box>
    </Box>
  );
  // While a retry runs, `isEmpty` is false, so the spinner replaces the failure message.
  const footer = (
    <Box px="4" pt="4" pb={spaces[5] + bottom} alignItems="center">
      {isEmpty && firstPage === 'read' && <TransactionHistoryEmpty />}
      {isEmpty && isMissing && <FailedState message={copy.failed} onRetry={loadFirstPage} />}
      {isLoading && <Spinner spinnerState="loading" height={24} />}
      {!isLoading && !hasNext && activities.length > 0 && (
        <Text variant="bodyS" color="secondary_2">
          {copy.end}
        </Text>
      )}
    </Box>
  );

  // A further page that fails is only logged: the rows already loaded stay, and `firstPage`
  // doesn't change.
  return (
    <TransactionHistoryList
      transactions={activityGroups}
      isLoading={isWaiting}
      header={header}
      footer={footer}
      onScroll={onScroll}
      onEndReached={() => loadMoreActivities().catch(logUnfetched)}
    />
  );
}
