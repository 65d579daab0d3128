/*
 * Puts the credit history together on top of the completed list, whose header slot carries what
 * stands above the completed days: the caller's header, the title and the pending accordion. A
 * replacement takes the place of the title, the accordion and the completed groups together. Props
 * that are not picked out here go on to the list as they came.
 */
import type { ReactNode } from 'react';
import { Box, Text } from '@/vq-design-system/src';
import type { CreditTransactionsPage } from '../../api/table/banking/creditTransactions';
import { Line } from '../../components/controls/Line';
import { getCopy } from '../../copy/copy';
import type { DayGroup } from '../model/transactionDays';
import { CompletedTransactionsList, type CompletedTransactionsListProps } from './CompletedTransactionsList';
import { PendingTransactionsAccordionComponent } from './PendingTransactionsAccordionComponent';

interface TransactionHistoryProps extends CompletedTransactionsListProps {
  pendingTransactions?: CreditTransactionsPage;
  groupedPendingTransactions?: DayGroup[];
  /** Shown instead of the history. The header stays mounted when this changes. */
  replacement?: ReactNode;
}

export function TransactionHistory({
  pendingTransactions,
  groupedPendingTransactions = [],
  groupedCompletedTransactions,
  header,
  replacement,
  ...list
}: TransactionHistoryProps) {
  // The accordion needs both the page, for its count and total, and at least one group to show. An
  // absent or empty group list leaves out the accordion and the line under it.
  const beginning = (
    <Box>
      <Text variant="headingS" accessibilityRole="header" textAlign="center" p="4">
        {getCopy().creditTransactionHistory.title}
      </Text>
      <Line marginY="0" />
      {pendingTransactions && groupedPendingTransactions.length > 0 && (
        <>
          <PendingTransactionsAccordionComponent
            groupedTransactions={groupedPendingTransactions}
            transactionCount={pendingTransactions.pendingCount}
            transactionTotal={pendingTransactions.pendingTotal}
            language={list.language}
          />
          <Line marginY="0" />
        </>
      )}
    </Box>
  );
  // The header is the first child of the same fragment with or without a replacement, so React
  // keeps its state when the part below it is swapped.
  return (
    <CompletedTransactionsList
      {...list}
      groupedCompletedTransactions={replacement ? undefined : groupedCompletedTransactions}
      header={
        <>
          {header}
          {replacement || beginning}
        </>
      }
    />
  );
}
