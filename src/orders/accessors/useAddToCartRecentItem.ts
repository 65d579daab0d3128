/*
 * Puts an item from a past order into the cart, or keeps it until the guest has a store that can
 * take it. The add may first have to pass a dialog about switching the cart method. It then either
 * parks the item and opens the store locator, or logs, adds and announces it.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import { useOrderContext } from '@/cart/orderContext';
import {
  type AnalyticsContextValue,
  CustomEventNames,
  EventTypes,
  useMParticleContext,
} from '@/core/analytics/analyticsContext';
import { announceToast } from '@/core/events/toastChannel';
import { outsidePath } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { appendFieldsFromObject } from '@/core/utils/functional';
import { useSwitchCartMethodDialog } from '@/loyalty/components/useSwitchCartMethodDialog';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useStoreContext } from '@/restaurants/storeContext';

/**
 * Missing values become empty strings, so the event carries the same attributes even without a
 * store. The two address lines are joined with a comma into one.
 */
export function logAddRecentItemToCartEvent(
  productName: string | null | undefined,
  store: Partial<Pick<Restaurant, '_id' | 'physicalAddress'>> | null | undefined,
  logORXEvent: AnalyticsContextValue['logORXEvent'],
) {
  const address = store?.physicalAddress;
  logORXEvent({
    name: CustomEventNames.ADD_RECENT_ITEM_TO_CART,
    type: EventTypes.Other,
    attributes: {
      productName: productName ?? '',
      restaurantId: store?._id ?? '',
      restaurantAddress: appendFieldsFromObject(['address1', 'address2'], address, ', '),
      restaurantZip: address?.postalCode ?? '',
      restaurantCity: address?.city ?? '',
      restaurantState: address?.stateProvince ?? '',
      restaurantCountry: address?.country ?? '',
    },
  });
}

interface RecentItem {
  /**
   * May be empty, so a component can call the hook before it has an entry. Adding then does
   * nothing.
   */
  cartEntry?: CartEntry | null;
  /** With any value, the add is logged. */
  mParticleEvent?: string;
}

/** Adds an item that the guest has bought before. The caller draws the dialog. */
export function useAddToCartRecentItem({ cartEntry, mParticleEvent }: RecentItem) {
  const { addItemToCart, recent } = useOrderContext();
  const { store, isStoreOpenAndAvailable } = useStoreContext();
  const { logORXEvent } = useMParticleContext();
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const { navigate } = useNavigation();
  const { pathname } = useRoute();
  const { SwitchCartMethodDialog, openSwitchCartMethod, shouldShowSwitchToMobileDialog } =
    useSwitchCartMethodDialog();

  const add = () => {
    if (!cartEntry) return;
    if (!isStoreOpenAndAvailable) {
      // The item and the way back are stored before the navigation, so both are in place when the
      // store locator opens. The spread stores a shallow copy instead of the caller's own object.
      recent.setPendingRecentItem({ ...cartEntry });
      setStoreLocatorCallbackUrl(outsidePath(pathname));
      navigate(routes.storeLocator);
      // Without this return, the item would also go into the cart of a store that can't take the
      // order now.
      return;
    }
    // Logging comes after the store check, so an item that is only parked isn't logged here as
    // added.
    if (mParticleEvent) logAddRecentItemToCartEvent(cartEntry.name, store, logORXEvent);
    addItemToCart(cartEntry);
    announceToast({ variant: 'success', messageId: 'addToCartSuccess' });
  };
  // When the dialog is needed, the add is handed over as its confirmation and doesn't run here.
  // The store is checked inside the add, and so only after the guest has confirmed.
  const addToCart = () => (shouldShowSwitchToMobileDialog ? openSwitchCartMethod({ onConfirm: add }) : add());
  return { addToCart, SwitchCartMethodDialog };
}
