/*
 * Shows the latest statement with what is left to pay, the minimum and the due date, or says that
 * it is paid. The card loads the billing cycle itself, whenever the parent's `readings`, the
 * account or the amount owing changes. Its one button follows the outcome: with a cycle it
 * explains how to pay, without one it asks for the cycle again.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { Box, Button, Card, HStack, Text, VStack } from '@/vq-design-system/src';
import { useCreditAccount } from '../../accounts/accountSelectors';
import type { BilledStatement } from '../../api/table/banking/billing';
import { CardPlaceholder } from '../../components/content/placeholders';
import { Line } from '../../components/controls/Line';
import { getTestID } from '../../components/getTestID';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { setDateFnsLocale } from '../../format/dates';
import { formatBalance } from '../../format/money';
import { DetailItem } from '../components/DetailItem';
import { getTransactionDateMonthAndDay, toCalendarDate } from '../model/statementDates';
import { usePaymentTutorialSheet } from './overview/CreditPaymentTutorial';
import { useCreditBillingCycle } from './useCreditBillingCycle';

/**
 * Chooses by `remainingBalance`: 2500 cents shows the three rows, while 0 or a negative amount
 * shows the text for a paid statement.
 */
function Statement({ statement }: { statement: BilledStatement }) {
  const copy = getCopy().creditAccountInfo;
  const language = getLanguage();
  const day = (date: string) =>
    getTransactionDateMonthAndDay(toCalendarDate(date), setDateFnsLocale(language), language);
  return (
    <VStack space="2">
      <HStack justifyContent="space-between" alignItems="center" space="4">
        <Box flexShrink={1}>
          <Text variant="headingXs" accessibilityRole="header">
            {copy.statementBalance}
          </Text>
          <Text variant="bodyS" color="secondary_2">
            {interpolate(copy.statementOf, { date: day(statement.closingDate) })}
          </Text>
        </Box>
        <Text variant="headingS">{formatBalance(statement.balance, language)}</Text>
      </HStack>
      <Line />
      {statement.remainingBalance.valueCents > 0 ? (
        <VStack space="2">
          <DetailItem
            description={copy.leftToPay}
            value={formatBalance(statement.remainingBalance, language)}
          />
          <DetailItem
            description={copy.minimumPayment}
            value={formatBalance(statement.minimumPayment, language)}
          />
          <DetailItem description={copy.dueDate} value={day(statement.dueDate)} />
        </VStack>
      ) : (
        <Text color="success">{copy.statementPaid}</Text>
      )}
    </VStack>
  );
}

/** `readings` changes whenever the account has been read again. */
export function StatementBalanceCard({ readings }: { readings: number }) {
  const copy = getCopy().creditAccountInfo;
  const account = useCreditAccount();
  const { fetchLatestBillingCycle, latestBillingCycle: cycle, isLoading } = useCreditBillingCycle();
  const openTutorial = usePaymentTutorialSheet();

  const load = useEffectEvent(fetchLatestBillingCycle);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a payment changes what is left to pay
  useLayoutEffect(() => {
    // Waits for the first reading. In a layout effect, a loading state that is set at once is
    // there before the text for a failure could be painted.
    if (readings > 0) load();
  }, [readings, account?.id, account?.balances.owing?.valueCents]);

  // Has to stay below the hooks, which React needs in the same order in every render.
  if (!account) return null;
  // Without a cycle, the placeholder shows until the first reading and during a load; a cycle that
  // is already there stays in sight while it is read again. With no cycle and no load running
  // after a reading, the card falls through to the failure text. A cycle without a `statement` is
  // no failure and gets the text for no statement yet.
  if (!cycle && (isLoading || readings === 0)) return <CardPlaceholder />;
  return (
    <Card p="4" pb="2" testID={getTestID('statement-balance-card')}>
      {cycle?.statement ? (
        <Statement statement={cycle.statement} />
      ) : (
        <Text color="secondary_1">{cycle ? copy.noStatementYet : copy.statementFailed}</Text>
      )}
      <Button variant="tertiary" mt="2" onPress={cycle ? openTutorial : fetchLatestBillingCycle}>
        {cycle ? copy.howToPay : copy.tryAgain}
      </Button>
    </Card>
  );
}
