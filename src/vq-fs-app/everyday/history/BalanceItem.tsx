import { Box, HStack, spaces, Text } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { formatAmount, formatRunningBalance } from '../../format/cents';
import type { TransferWithProfiles } from '../../p2p/model/transfers/activityService';

type Row = Pick<TransferWithProfiles, 'type' | 'amount' | 'status' | 'requestStatus'>;

/** Rows of the type "activity" are notes. Their amount is ignored. */
const shownCents = ({ type, amount }: Row) => (type === 'activity' ? 0 : amount.valueCents);

const isStruckThrough = ({ status, requestStatus }: Row) =>
  ['cancelled', 'ignored', 'expired'].includes(status) ||
  ['expired', 'ignored', 'declined'].includes(requestStatus ?? '');

/** The columns have room for amounts up to this text size. */
export const LARGEST_IN_COLUMNS = 1.15;

const ONE_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true };

interface BalanceItemProps {
  data: TransferWithProfiles;
  /** The list's. Without it, both amounts stand one below the other. */
  width?: number;
}

/** In columns, the row is wider than the screen. Its second half, with the running balance, is reached by swiping. */
export function BalanceItem({ data, width }: BalanceItemProps) {
  const cents = shownCents(data);
  const amount = (
    <Text
      {...ONE_LINE}
      variant="labelS"
      color={cents >= 0 ? 'interface.justGreen.900' : 'base.coffeeBrown'}
      strikeThrough={isStruckThrough(data)}
    >
      {formatAmount(cents)}
    </Text>
  );
  const balance = formatRunningBalance(data.runningBalance ?? 0);
  const balanceName = getCopy().everydayHistory.balance;

  if (width === undefined) {
    return (
      <>
        {amount}
        <Text variant="bodyXs" color="secondary_2">
          {balanceName} <Text>{balance}</Text>
        </Text>
      </>
    );
  }
  return (
    <HStack width={width / 2} alignItems="center">
      {/* A long amount may reach into the gap at its left rather than be cut. */}
      <Box width={width / 4 + spaces[4]} ml="-4" pr="4" alignItems="flex-end">
        {amount}
      </Box>
      <Box width={width / 4} pr="4" alignItems="flex-end">
        <Text
          {...ONE_LINE}
          variant="bodyXs"
          color="secondary_2"
          accessibilityLabel={`${balanceName} ${balance}`}
          testID="running-balance"
        >
          {balance}
        </Text>
      </Box>
    </HStack>
  );
}
