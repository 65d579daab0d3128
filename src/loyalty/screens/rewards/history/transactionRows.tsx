/*
 * Turns a loyalty transaction into a row for the history table. The row holds finished cells, and
 * these read the locale through their own hooks, so the transformer itself is a plain function.
 * The raw timestamp travels along for grouping by month and for the month in the heading.
 */
import { useIntl } from 'react-intl';
import type { GetLoyaltyCardTransactionsQuery } from '@/api/main/generated/loyaltyCard';
import { format } from '@/core/time/dateTexts';
import { Currency } from '@/ui/money/Currency';
import { Box } from '@/universal-components';
import { transactionCodes } from '../../../model/rewards/transactions';
import { DateText, DescriptionLine, PointsLine, TimeText } from './historyParts';

type Transactions = NonNullable<
  GetLoyaltyCardTransactionsQuery['getLoyaltyCardTransactions']
>['transactions'];
/**
 * One entry of the list, with the nulls that the query allows taken away.
 */
type Transaction = NonNullable<NonNullable<Transactions>[number]>;

/** All in the device's time zone. */
export function useTransactionDateFormatters() {
  const { formatDate } = useIntl();
  return {
    getMonth: ({ timeStamp }: { timeStamp: string }) => formatDate(timeStamp, { month: 'long' }),
    // Day, month and year without leading zeros, then the time on a 24-hour clock: 5 March at
    // 14:07 gives '5-3-' with the year, and '14:07'. One is added because `getMonth` counts from
    // 0.
    formatTransactionDate(timeStamp: string) {
      const moment = new Date(timeStamp);
      const date = [moment.getDate(), moment.getMonth() + 1, moment.getFullYear()].join('-');
      return { date, time: format(moment, 'HH:mm') };
    },
  };
}

export function DateAndTimeCell({ timeStamp }: { timeStamp: string }) {
  const { date, time } = useTransactionDateFormatters().formatTransactionDate(timeStamp);
  return (
    <Box>
      <DateText>{date}</DateText>
      <TimeText>{time}</TimeText>
    </Box>
  );
}

function RewardsCell({ bonusPoints, pointsEarned, pointsUsed, isCustomerServiceVisit, tag }: Transaction) {
  const { formatMessage, formatNumber } = useIntl();
  // A tag without an entry gives undefined, and the description is left out.
  const description = transactionCodes.get(tag);
  // Zero and null are falsy, so their lines drop out: 100 points earned with a bonus of 0 leaves
  // just '+100 pts'. The text also serves as the React key, which works because the sign or the
  // wording sets the lines apart.
  const lines = [
    bonusPoints && `+${formatNumber(bonusPoints)} ${formatMessage({ id: 'bonus' })}!`,
    pointsEarned && `+${formatNumber(pointsEarned)} pts`,
    pointsUsed && `-${formatNumber(pointsUsed)} pts`,
    isCustomerServiceVisit && `${formatMessage({ id: 'serviceVisit' })}!`,
  ].filter(Boolean);
  return (
    <Box alignItems="center">
      {lines.map((line) => (
        <PointsLine key={String(line)}>{line}</PointsLine>
      ))}
      {description && <DescriptionLine>{formatMessage({ id: description })}</DescriptionLine>}
    </Box>
  );
}

/**
 * The amount is what remains after the discount: a basket of 25 with 5 off shows 20, and a null
 * discount counts as 0.
 */
const toHistoryRow = (transaction: Transaction) => ({
  timeStamp: transaction.timestamp,
  dateTime: <DateAndTimeCell timeStamp={transaction.timestamp} />,
  rewards: <RewardsCell {...transaction} />,
  purchaseAmount: (
    <Currency
      amount={transaction.basketTotal - (transaction.discountAmount ?? 0)}
      isBold
      textProps={{ textAlign: 'right', fontSize: 'sm' }}
    />
  ),
});

/** The same in every language: the cells read the locale themselves. */
export const useLocalizedTransactionTransformer = () => toHistoryRow;
