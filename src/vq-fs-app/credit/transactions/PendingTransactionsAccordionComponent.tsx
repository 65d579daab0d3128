/*
 * Collapsible section of pending transactions, grouped by day, with a count and total in its
 * header. The caller supplies the groups, the count and the total separately; nothing here adds
 * them up or checks that they agree. Rows are rendered by a plain map rather than a virtualised
 * list, so the section suits short lists.
 */
import { useState } from 'react';
import { Accordion, Box, HStack, Icons, Text } from '@/vq-design-system/src';
import type { MonetaryValue } from '../../api/table/banking/accounts';
import { getTestID } from '../../components/getTestID';
import { getCopy, interpolate, Language } from '../../copy/copy';
import { formatBalance } from '../../format/money';
import type { DayGroup } from '../model/transactionDays';
import { DayHeading, TransactionItem } from './TransactionItem';

interface PendingTransactionsProps {
  groupedTransactions: DayGroup[];
  /**
   * Left out or 0, the header shows the title alone; 3 adds "(3)" to it.
   */
  transactionCount?: number;
  transactionTotal?: MonetaryValue;
  /**
   * Forces the section open and hides the plus or minus icon. Presses may still change
   * `isExpanded`, but that shows only if this prop turns false later.
   */
  isAlwaysExpanded?: boolean;
  /**
   * Used for the day headings and the total; without it both fall back to `Language.En`.
   */
  language?: Language;
}

export function PendingTransactionsAccordionComponent({
  groupedTransactions,
  transactionCount,
  transactionTotal,
  isAlwaysExpanded = false,
  language = Language.En,
}: PendingTransactionsProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const title = getCopy().creditTransactionHistory.pendingTransactionsTitle;
  return (
    <Accordion expanded={isAlwaysExpanded || isExpanded} onChange={setIsExpanded}>
      <Accordion.Header testID={getTestID('pending-transactions')}>
        <HStack alignItems="center" p="4">
          <Box flex={1}>
            <Text variant="headingXs">{transactionCount ? `${title} (${transactionCount})` : title}</Text>
            {transactionTotal && (
              <Text variant="bodyS" color="secondary_2">
                {interpolate(getCopy().creditTransactionHistory.pendingTotal, {
                  amount: formatBalance(transactionTotal, language),
                })}
              </Text>
            )}
          </Box>
          {!isAlwaysExpanded && (isExpanded ? <Icons.Minus /> : <Icons.Plus />)}
        </HStack>
      </Accordion.Header>
      <Accordion.Content>
        {groupedTransactions.map(({ title: day, data }, index) => (
          <Box key={day} mt={index === 0 ? '-4' : '0'} pb="2">
            <DayHeading title={day} language={language} />
            {data.map((transaction) => (
              <TransactionItem key={transaction.transactionId} transactionData={transaction} />
            ))}
          </Box>
        ))}
      </Accordion.Content>
    </Accordion>
  );
}
