import { Box, HStack, spaces, Text } from '@/vq-design-system/src';
import { formatAmount, formatRunningBalance } from '../../format/cents';
import type { TransferWithProfiles } from '../../p2p/model/transfers/activityService';

type Row = Pick<TransferWithProfiles, 'type' | 'amount' | 'status' | 'requestStatus'>;

/** Rows of the type "activity" are notes. Their amount is ignored. */
const shownCents = ({ type, amount }: Row) => (type === 'activity' ? 0 : amount.valueCents);

const isStruckThrough = ({ status, requestStatus }: Row) =>
  ['cancelled', 'ignored', 'expired'].includes(status) ||
  ['expired', 'ignored', 'declined'].includes(requestStatus ?? '');

const ONE_LINE = { numberOfLines: 1, adjustsFontSizeToFit: true, maxFontSizeMultiplier: 1.15 };

/** The row is wider than the screen. Its second half, with the running balance, is reached by swiping. */
export function BalanceItem({ data, width }: { data: TransferWithProfiles; width: number }) {
  const cents = shownCents(data);
  return (
    <HStack width={width / 2} alignItems="center">
      {/* A long amount may reach into the gap at its left rather than be cut. */}
      <Box width={width / 4 + spaces[4]} ml="-4" pr="4" alignItems="flex-end">
        <Text
          {...ONE_LINE}
          variant="labelS"
          color={cents >= 0 ? 'interface.justGreen.900' : 'base.coffeeBrown'}
          strikeThrough={isStruckThrough(data)}
        >
          {formatAmount(cents)}
        </Text>
      </Box>
      <Box width={width / 4} pr="4" alignItems="flex-end">
        <Text {...ONE_LINE} variant="bodyXs" color="secondary_2" testID="running-balance">
          {formatRunningBalance(data.runningBalance ?? 0)}
        </Text>
      </Box>
    </HStack>
  );
}
