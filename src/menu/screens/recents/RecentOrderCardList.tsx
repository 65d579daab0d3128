/*
 * Decides what the recent orders tab shows: a placeholder, one of three notices, or the list with
 * a button for more. The checks run in a fixed order, and the first that holds wins, so the list
 * is reached only by a logged-in guest whose orders didn't fail to load.
 */
import { useIntl } from 'react-intl';
import { FlatList } from 'react-native';
import { useAuthContext } from '@/identity/authContext';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Center } from '@/universal-components';
import { OrdersLoading } from '../../components/placeholders';
import { OrderGap } from '../../components/tiles/tileParts';
import { RecentOrderCardGroup } from './RecentOrderCardGroup';
import { ErrorState, LoggedOutEmptyState, NoRecentOrdersEmptyState } from './recentStates';
import { type KeptOrder, useRecentOrders } from './useRecentOrders';

/**
 * This function and the next stand outside the component, so they keep their identity between
 * renders and give FlatList no reason to draw its rows again.
 */
const keyOf = ({ orxOrderId }: KeptOrder) => orxOrderId;
const renderOrder = ({ item }: { item: KeptOrder }) => <RecentOrderCardGroup order={item} />;

export function RecentOrderCardList() {
  const { formatMessage } = useIntl();
  const { isAuthenticated, loading: isRestoringSession } = useAuthContext();
  const { orders, isLoading, hasFailed, hasNextPage, canLoadMore, loadMore, isLoadingMore, refresh } =
    useRecentOrders();

  // While the session is being restored, a guest who isn't authenticated yet may still turn out to
  // be, so the placeholder is shown instead of the logged-out notice.
  if (isLoading || (isRestoringSession && !isAuthenticated)) return <OrdersLoading />;
  if (!isAuthenticated) return <LoggedOutEmptyState />;
  if (hasFailed) return <ErrorState onRefresh={refresh} />;
  // No orders so far doesn't mean none at all when there is a further page. The empty list is then
  // drawn, so that its footer can offer to load more.
  if (orders.length === 0 && !hasNextPage) return <NoRecentOrdersEmptyState />;

  const footer = (
    <Center p="4">
      <ActionButton
        testID="load-more-button"
        variant={ActionButtonVariants.OUTLINE}
        isLoading={isLoadingMore}
        onPress={loadMore}
      >
        {formatMessage({ id: 'loadMore' })}
      </ActionButton>
    </Center>
  );
  return (
    <FlatList
      testID="recent-order-card-list-container"
      data={orders}
      keyExtractor={keyOf}
      renderItem={renderOrder}
      ItemSeparatorComponent={OrderGap}
      ListFooterComponent={canLoadMore ? footer : undefined}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    />
  );
}
