/*
 * Scrolling list of completed transactions, grouped under day headings, that asks for more as the
 * end comes near. The parent owns the data and the paging flags; this component shows them and
 * calls `requestMoreData`. Other content of the screen goes in through `header`, so that it
 * scrolls along with the rows.
 */
import type { ReactNode } from 'react';
import { SectionList } from 'react-native';
import { useInsets } from '@/kit/device/useInsets';
import { Box, Spinner, Text } from '@/vq-design-system/src';
import { getTestID } from '../../components/getTestID';
import { getCopy, type Language } from '../../copy/copy';
import type { DayGroup } from '../model/transactionDays';
import { DayHeading, MemoizedTransactionItem } from './TransactionItem';

export interface CompletedTransactionsListProps {
  groupedCompletedTransactions?: DayGroup[];
  isLoadingMoreTransactions: boolean;
  hasMoreData: boolean;
  /**
   * Called whenever the end is reached, without a look at `hasMoreData` or
   * `isLoadingMoreTransactions`, so the caller decides whether a request is due.
   */
  requestMoreData: () => void;
  language?: Language;
  /**
   * Pass content above the rows here. Around the list, a scroll view would make it render all rows and never load
   * more.
   */
  header?: ReactNode;
}

/**
 * One shared array, so that a missing list keeps the same identity between renders.
 */
const NO_GROUPS: DayGroup[] = [];

export function CompletedTransactionsList({
  groupedCompletedTransactions: groups = NO_GROUPS,
  isLoadingMoreTransactions,
  hasMoreData,
  requestMoreData,
  language,
  header,
}: CompletedTransactionsListProps) {
  const copy = getCopy().creditTransactionHistory;
  const { bottom } = useInsets();
  // Without rows the title and the footer are left out, but `header` still shows. With rows, the
  // footer keeps a minimum height, so the list doesn't jump as the spinner comes and goes.
  const hasRows = groups.length > 0;
  return (
    <SectionList
      sections={groups}
      keyExtractor={({ transactionId }) => transactionId}
      renderItem={({ item }) => <MemoizedTransactionItem transactionData={item} />}
      renderSectionHeader={({ section }) => <DayHeading title={section.title} language={language} />}
      stickySectionHeadersEnabled={false}
      onEndReached={() => requestMoreData()}
      onEndReachedThreshold={0.01}
      contentContainerStyle={{ paddingBottom: bottom }}
      ListHeaderComponent={
        <Box>
          {header}
          {hasRows && (
            <Text variant="headingXs" accessibilityRole="header" px="4" pt="4">
              {copy.completedTransactionsTitle}
            </Text>
          )}
        </Box>
      }
      ListFooterComponent={
        hasRows ? (
          <Box minHeight={72} alignItems="center" justifyContent="center">
            {isLoadingMoreTransactions && <Spinner width={24} />}
            {!hasMoreData && (
              <Text variant="bodyS" color="secondary_2">
                {copy.noMoreTransactionsText}
              </Text>
            )}
          </Box>
        ) : undefined
      }
      testID={getTestID('credit-transactions')}
    />
  );
}
