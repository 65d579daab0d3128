/*
 * Holds the notices that stand in for the list of recent orders. Each gives the shared notice
 * component a picture, a heading and at most one action, which either leads to a route or calls a
 * function.
 */
import { routes } from '@/core/navigation/routes';
import { useStoreContext } from '@/restaurants/storeContext';
import { DonutWithBiteSvg, KelmsCupSvg } from '@/store-locator/components/store-list/illustrations';
import { TabNotice } from '../../components/past-lines/TabNotice';

export const LoggedOutEmptyState = () => (
  <TabNotice
    picture={<KelmsCupSvg />}
    heading="unauthenticatedRecentItemsHeader"
    text="unauthenticatedRecentItemsSubtext"
    action={{ label: 'logIn', to: routes.signIn }}
  />
);

/**
 * Without a callback the action is undefined, so the notice gets no refresh button to draw.
 */
export const ErrorState = ({ onRefresh }: { onRefresh?: () => void }) => (
  <TabNotice
    picture={<DonutWithBiteSvg />}
    heading="recentItemsFailed"
    action={onRefresh && { label: 'refresh', onPress: onRefresh }}
  />
);

export function NoRecentOrdersEmptyState() {
  // The button leads to the menu only if the current store can take an order. Otherwise the guest
  // has to choose a store first.
  const { isStoreOpenAndAvailable } = useStoreContext();
  return (
    <TabNotice
      picture={<KelmsCupSvg />}
      heading="noRecentItemsHeader"
      headingTestID="text-no-recent-items"
      text="noRecentItemsSubheader"
      action={{ label: 'orderNow', to: isStoreOpenAndAvailable ? routes.menu : routes.storeLocator }}
    />
  );
}
