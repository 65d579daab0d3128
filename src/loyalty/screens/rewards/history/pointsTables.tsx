/*
 * Shows the two tables of the history tab, each with its own loading, failure and empty states.
 * Earned points are queried by card id, turned into rows and grouped into one table per month.
 * Expiring points come with the loyalty card details and need no query of their own. Both depend
 * on the active card, so a failure to load it is handled in each.
 */
import { useIntl } from 'react-intl';
import { useGetLoyaltyCardTransactionsQuery } from '@/api/main/generated/loyaltyCard.hooks';
import { routes } from '@/core/navigation/routes';
import { ActionLink } from '@/ui/buttons/ActionButton';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { Text, VStack } from '@/universal-components';
import { groupAndSortTransactionsByMonth } from '../../../model/rewards/transactions';
import { useLoyaltyActiveCard } from '../../../useLoyaltyActiveCard';
import { TableContainer } from '../rewardsParts';
import { CenterHeader, LeftHeader, PointsLine, RightHeader, TableWrap } from './historyParts';
import { Table } from './Table';
import { useLocalizedTransactionTransformer, useTransactionDateFormatters } from './transactionRows';

const Note = VStack.withConfig({ space: '3', alignItems: 'center', mb: '10px' });

export function EarnedPointsTable() {
  const { formatMessage } = useIntl();
  const { getMonth } = useTransactionDateFormatters();
  const toHistoryRow = useLocalizedTransactionTransformer();
  const card = useLoyaltyActiveCard();
  const cardId = card.activeCard?.cardId ?? '';
  // Skipped until the card id is known. The policy asks the server when the tab opens instead of
  // relying on cached transactions, which may lack the latest order.
  const { data, loading, error, refetch } = useGetLoyaltyCardTransactionsQuery({
    variables: { cardId },
    skip: !cardId,
    fetchPolicy: 'network-only',
  });
  // A skipped query does not count as loading, so the card's own loading is checked too. Without
  // that, the note about having no points would show before the card has arrived.
  if (loading || (card.loading && !cardId)) return <LoadingAnimation />;
  if (error) return <LoadFailure messageId="pointsUnavailable" onRetry={() => refetch()} />;
  // Here the query never ran, so the retry asks for the card and not for the transactions.
  if (card.error && !cardId)
    return <LoadFailure messageId="pointsUnavailable" onRetry={card.refetchActiveCard} />;

  // Drops the null entries and makes the rows in one pass.
  const rows = (data?.getLoyaltyCardTransactions?.transactions ?? []).flatMap((each) =>
    each ? toHistoryRow(each) : [],
  );
  return (
    <TableContainer>
      {rows.length === 0 && <Text mb="10px">{formatMessage({ id: 'noPointsEarnedYet' })}</Text>}
      {groupAndSortTransactionsByMonth(rows).map(([month, body]) => {
        // The month is read from the group's first row, so a group must hold at least one. These
        // keys also pick the columns: the rows' `timeStamp` is not among them and stays undrawn.
        const head = {
          dateTime: <LeftHeader>{getMonth(body[0])}</LeftHeader>,
          rewards: <CenterHeader>{formatMessage({ id: 'rewards' })}</CenterHeader>,
          purchaseAmount: <RightHeader>{formatMessage({ id: 'purchaseAmount' })}</RightHeader>,
        };
        return (
          <TableWrap key={month}>
            <Table table={{ head: [head], body }} isEarnedPointsTable />
          </TableWrap>
        );
      })}
    </TableContainer>
  );
}

export function ExpiringPointsTable() {
  const { formatMessage, formatDate, formatNumber } = useIntl();
  const { loyaltyDetails, loading, error, refetchActiveCard } = useLoyaltyActiveCard();
  if (loading) return <LoadingAnimation />;
  // Details that are already held are shown in spite of an error.
  if (error && !loyaltyDetails)
    return <LoadFailure messageId="pointsUnavailable" onRetry={refetchActiveCard} />;

  const entries = loyaltyDetails?.pointExpiry?.filter((entry) => entry !== null) ?? [];
  // No entries is a normal answer, so the guest gets a link to the menu and not a failure.
  if (entries.length === 0) {
    return (
      <Note>
        <Text textAlign="center">{formatMessage({ id: 'noPointExpiry' })}</Text>
        <ActionLink to={routes.menu}>{formatMessage({ id: 'orderNow' })}</ActionLink>
      </Note>
    );
  }
  const head = {
    expirationDate: <LeftHeader>{formatMessage({ id: 'month' })}</LeftHeader>,
    points: <CenterHeader>{formatMessage({ id: 'points' })}</CenterHeader>,
  };
  // The month is read in UTC. Midnight UTC on 1 March would otherwise show as February on a device
  // west of it.
  const body = entries.map(({ expirationDate, points }) => ({
    expirationDate: formatDate(expirationDate, { month: 'long', year: 'numeric', timeZone: 'UTC' }),
    points: <PointsLine>{`${formatNumber(points)} pts`}</PointsLine>,
  }));
  return (
    <TableContainer>
      <Text fontSize="sm" px="1">
        {formatMessage({ id: 'pointsExpireMonthly' })}
      </Text>
      <Table table={{ head: [head], body }} my="3" />
    </TableContainer>
  );
}
