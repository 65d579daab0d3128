/*
 * Draws the signed-in guest's past orders as one scrolling list, with recent items, status
 * messages and a refresh button in its header. The list loads its own orders, and the callback for
 * opening details is handed down untouched from the screen to each order card. Loading, failure,
 * emptiness and success are told apart in one place inside the header, so the list itself stays
 * mounted through all of them. A separate dialog reads the cart context and reports lines that a
 * reorder couldn't bring along.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { FlatList } from 'react-native';
import { Helmet } from '@/cart/components/blanks';
import { OrderItemUnavailable } from '@/cart/components/errors/OrderItemUnavailable';
import { useOrderContext } from '@/cart/orderContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { AuthRequired } from '@/identity/guards/AuthRequired';
import { ResponsiveCarouselWrapper } from '@/ui/carousel/ResponsiveCarouselWrapper';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { BackArrowHistory } from '@/ui/header/BackArrowHistory';
import { Box, Header, Text } from '@/universal-components';
import type { OpenDetails } from '../../accessors/useAccountOrdersFlow';
import { useRecentItemsAvailable } from '../../accessors/useRecentItemsAvailable';
import { useUserOrders } from '../../accessors/useUserOrders';
import { CardColumn, PAGE_BACKGROUND } from '../../components/cardParts';
import { InOrderCurrency } from '../../components/InOrderCurrency';
import { RecentItemsCarousel } from '../../components/recent-items/RecentItemsCarousel';
import { StoreClosedNote } from '../../components/StoreClosedNote';
import { OrdersEmpty, OrdersLoading, RefreshButton } from './listStates';
import { Order } from './Order';

const AccountOrderWrapper = Box.withConfig({ flex: 1, bg: PAGE_BACKGROUND });
const OfferDisclaimer = Text.withConfig({ variant: 'copyTwo' });

/**
 * Falls back to the position when the id is null, undefined or an empty string: the third row
 * without an id gets `2_order`. Such a key belongs to the position, not the order, so it moves to
 * another order if the rows shift.
 */
export const historicalOrderKeyExtractor = ({ orxOrderId }: { orxOrderId?: string | null }, index: number) =>
  orxOrderId || `${index}_order`;

/**
 * Both buttons of the dialog lead to the cart, whichever one the guest presses.
 */
export function useUnavailableItemsOverrideProps() {
  const { navigate } = useNavigation();
  const openCart = () => navigate(routes.cart);
  return { onPrimaryCTAClick: openCart, onSecondaryCTAClick: openCart };
}

/** Names the lines that a reorder has had to leave out. */
function UnavailableItems() {
  const { unavailableCartEntries } = useOrderContext();
  const overrides = useUnavailableItemsOverrideProps();
  const [isShown, setIsShown] = useState(false);
  const isFocused = useIsFocused();
  const count = unavailableCartEntries.length;
  // Runs again only when the number of lines changes, so a dismissed dialog stays closed across
  // other renders. Going from 2 lines to 3, or from 2 to 0 and back to 2, opens it again; swapping
  // one line for another at the same count doesn't.
  useEffect(() => {
    if (count > 0) setIsShown(true);
  }, [count]);
  // Only while focused, because the cart shows a dialog of its own about these lines.
  if (!isShown || !isFocused || count === 0) return null;
  return (
    <OrderItemUnavailable {...overrides} items={unavailableCartEntries} onDismiss={() => setIsShown(false)} />
  );
}

function RecentItems() {
  const { formatMessage } = useIntl();
  const hasItems = useRecentItemsAvailable();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_ADD_TO_CART);
  // Both hooks run before this return, because React needs the same hooks in the same order on
  // each render.
  if (!hasItems || !isEnabled) return null;
  return (
    <ResponsiveCarouselWrapper bg="transparent" header={formatMessage({ id: 'recentItems' })}>
      <RecentItemsCarousel containerHasTopPadding={false} locationName="Recent Orders Page" />
    </ResponsiveCarouselWrapper>
  );
}

function OrderList({ onDisplayDetailsModal }: { onDisplayDetailsModal: OpenDetails }) {
  const { formatMessage } = useIntl();
  const { orders, loading, error, refetch } = useUserOrders(undefined, 'no-cache');
  // Logging in an effect keyed on `error` reports a given failure once, rather than on each render
  // that still carries it.
  useEffect(() => {
    if (error) logFailure('The recent orders could not be loaded')(error);
  }, [error]);

  // A failure comes back as the query's `error`.
  const refreshButton = (
    <RefreshButton onPress={() => refetch().catch(noop)}>{formatMessage({ id: 'refresh' })}</RefreshButton>
  );
  const hasOrders = orders.length > 0;
  // The order of the checks matters. Loading comes first, so neither a failure nor an empty result
  // shows during a load. With zero orders and an error, the second check is skipped and the guest
  // reads that loading failed, not that there are no orders yet.
  const lead = () => {
    if (loading) return <OrdersLoading />;
    if (!error && !hasOrders) return <OrdersEmpty>{refreshButton}</OrdersEmpty>;
    return (
      <>
        {error ? (
          <LoadFailure messageId="recentOrdersLoadError" />
        ) : (
          <OfferDisclaimer>{formatMessage({ id: 'recentOrdersDisclaimer' })}</OfferDisclaimer>
        )}
        {refreshButton}
        <StoreClosedNote />
      </>
    );
  };

  // Rows are withheld while loading, even if `orders` still holds an earlier result, so the
  // skeletons don't stand above old cards. The header is passed as an element; an inline component
  // function would be a new type on each render and would remount the carousel.
  return (
    <FlatList
      data={loading ? undefined : orders}
      keyExtractor={historicalOrderKeyExtractor}
      ListHeaderComponent={
        <>
          <RecentItems />
          <CardColumn space="3">
            {hasOrders && (
              <Header m="0" variant="headerOne">
                {formatMessage({ id: 'recentOrders' })}
              </Header>
            )}
            {lead()}
          </CardColumn>
        </>
      }
      renderItem={({ item }) => (
        <CardColumn pt="0">
          <InOrderCurrency order={item}>
            <Order handleDisplayDetailsModal={onDisplayDetailsModal} order={item} />
          </InOrderCurrency>
        </CardColumn>
      )}
      testID="recent-orders"
    />
  );
}

export function AccountOrders(props: { onDisplayDetailsModal: OpenDetails }) {
  const { formatMessage } = useIntl();
  // The orders hook lives in OrderList, beneath AuthRequired, so it runs only when that guard
  // renders its children.
  return (
    <AccountOrderWrapper>
      <AuthRequired>
        <UnavailableItems />
        <Helmet title={formatMessage({ id: 'recentOrders' })} />
        <BackArrowHistory />
        <OrderList {...props} />
      </AuthRequired>
    </AccountOrderWrapper>
  );
}
