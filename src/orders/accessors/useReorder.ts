/*
 * Turns a past order or a favourite into a click handler and a flag that tells a button to be
 * disabled. The handler makes a copy without donations and foodware, then either hands it to the
 * order context at once or leaves it there as pending and leads the guest to choose a store. Both
 * paths use the same filtered copy.
 */
import useFoodware from '@/cart/accessors/useFoodware';
import { isOfferType } from '@/cart/model/cartLines';
import type { ReorderableOrder } from '@/cart/model/order/serverOrder';
import { useOrderContext } from '@/cart/orderContext';
import type { ServiceMode } from '@/core/constants/ordering';
import { announceToast } from '@/core/events/toastChannel';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { type Destination, outsidePath } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useStoreContext } from '@/restaurants/storeContext';

/** A past order or a favourite. A favourite has no service mode. */
export interface OrderToRepeat extends ReorderableOrder {
  cart: ReorderableOrder['cart'] & {
    serviceMode?: ServiceMode | null;
    cartEntries?: readonly { type: string }[] | null;
  };
}

/**
 * Ends the failure here with a log entry and a toast, so a rejected handleReorder doesn't reject
 * the click handler's own promise.
 */
function reportFailure(error: unknown) {
  defaultLogger.error({ error, message: 'A past order could not be ordered again' });
  announceToast({ variant: 'error', messageId: 'addToCartError' });
}

/** Orders a past order again: at once at an open store, else as soon as the guest has chosen one. */
export function useReorder(order?: OrderToRepeat | null) {
  const { handleReorder, setPendingReorder } = useOrderContext().reorder;
  const { isStoreOpenAndAvailable, noStoreSelected } = useStoreContext();
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const { navigate } = useNavigation();
  const { pathname, params } = useRoute();
  const { isFoodware, loading: isFoodwareLoading } = useFoodware();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_REORDER);
  const isCateringOrder = isCatering(order?.cart.serviceMode);

  const handleReorderClick = async (returnRoute?: Destination) => {
    if (!order) return;
    const lines = order.cart.reorderCartEntries ?? [];
    // Missing lines count as an empty list. The filter and the spreads below build new objects, so
    // the order that was passed in keeps all its lines.
    const reorderCartEntries = lines.filter((line) => !line.isDonation && !isFoodware(line));
    const copy = { ...order, cart: { ...order.cart, reorderCartEntries } };
    if (isStoreOpenAndAvailable) return handleReorder(copy).catch(reportFailure);

    // The copy and the way back are stored before navigating, because the guest leaves this screen
    // to choose a store. Without a returnRoute, the way back is the current path.
    setPendingReorder(copy);
    setStoreLocatorCallbackUrl(returnRoute ?? outsidePath(pathname));
    const storeChoice = outsidePath(isCateringOrder ? routes.serviceModeCatering : routes.storeLocator);
    navigate(storeChoice, { state: params.orxOrderId ? { orxOrderId: params.orxOrderId } : undefined });
  };

  const hasOffer = order?.cart.cartEntries?.some(({ type }) => isOfferType(type)) ?? false;
  // Without a selected store this is false, so the button stays enabled and a click leads to the
  // store choice. It is true only for a selected store that can't take the order now.
  const isStoreClosed = !noStoreSelected && !isStoreOpenAndAvailable;
  // Until the foodware is known, the order's cutlery would count as extras to choose anew.
  const isNotReady = isFoodwareLoading || isStoreClosed;
  return { handleReorderClick, disabled: !isEnabled || hasOffer || isCateringOrder || isNotReady };
}
