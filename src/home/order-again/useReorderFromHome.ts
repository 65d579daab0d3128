/*
 * Adds a past item to the cart from the home screen, with a detour through the store locator if no
 * store is selected. A tap either starts the add at once or leaves the tile's index in the cache
 * and navigates away. When the screen has focus again and prices have settled, an effect takes the
 * index out and finishes the add. Both ways end in `add`, which drives the loading state, the
 * toasts and the tile's success mark.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { useOrderContext } from '@/cart/orderContext';
import { useAppDependencies } from '@/core/container/appContext';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useLocalization } from '@/core/locale/localizationContext';
import { logFailure } from '@/core/logging/logFailure';
import { WAITING_TILE, WAITS_FOR_MS } from '@/core/navigation/location/errand';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import noop from '@/core/utils/noop';
import { useLineToAdd } from '@/menu/hooks/useMapToFrontendCartEntry';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/menu/model/identifiers';
import { ItemAvailabilityStatus } from '@/menu/model/menuObject';
import { vibrateHeavily } from '@/platform/device/vibration';
import { useStoreContext } from '@/restaurants/storeContext';
import { usePosVendor } from '@/restaurants/usePosVendor';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { useToast } from '@/ui/toasts/toastContext';
import type { QuickAddHandle } from '@/vq-design-system/src/components/composites/quick-add/useAddingState';

/**
 * The longest that a tile shows as loading. An add that takes longer still goes on and still ends
 * in its toast.
 */
const LOADING_MS = 3000;

/** After a restart on the way back from the locator, the item still has to be added. */
export function useIsTileWaiting() {
  const { cache } = useAppDependencies();
  // Read once, when the component mounts. The answer stays the same after the waiting tile has
  // been taken from the cache, so what was rendered because of it isn't withdrawn halfway.
  const [isWaiting] = useState(() => cache.get(WAITING_TILE, 'string') !== undefined);
  return isWaiting;
}

/**
 * Serves as the list key and as the key of the tile's handle, so both sides must pass the same
 * line and index. The index keeps apart two lines that share an identifier.
 */
export const getTileKey = (line: ServerCartEntry, index: number) =>
  `${maybeMapCartEntryToMenuObjectIdentifier(line)}-${index}`;

function useToasts() {
  const { getLocalizedStringById: text, getLocalizedStringByIdWithValues } = useLocalization();
  const { createToast } = useToast();
  const { navigate } = useNavigation();
  const { isStoreOpenAndAvailable, isStoreOpenAndUnavailable } = useStoreContext();

  // Picks the reason for a refusal. If the store is open and takes orders, the item itself must be
  // the cause; otherwise the text names the state of the store.
  function getRefusal() {
    if (isStoreOpenAndAvailable) return text('toastWarningMessage');
    return text(isStoreOpenAndUnavailable ? 'storeNoOrderingHeading' : 'storeClosedHeading');
  }
  return {
    showToast(isAvailable: boolean, item: string) {
      if (isAvailable) {
        createToast('success', getLocalizedStringByIdWithValues('toastSuccessMessage', { item }), {
          ctaText: text('checkout'),
          onPress: () => navigate(ROUTES.CART.ROOT),
          dismissOnClick: true,
        });
      } else {
        createToast('warning', getRefusal(), {
          ctaText: text('changeLocation'),
          onPress: () => navigate(ROUTES.STORE_LOCATOR.ROOT),
          dismissOnClick: true,
        });
      }
    },
    showFailure: () =>
      createToast('error', text('toastErrorMessage'), { ctaText: text('dismiss'), dismissOnClick: true }),
  };
}

/**
 * Both functions add one unit of a past line at today's prices. They return the new cart line, or undefined if the
 * store doesn't have it.
 */
function useAddToCart() {
  const { addItemToCart, cartEntries } = useOrderContext();
  const { store, isStoreOpenAndAvailable } = useStoreContext();
  const { vendor } = usePosVendor();
  const { checkItemAvailability } = useMenuOptionsContext();
  const findLineToAdd = useLineToAdd();

  async function addToCart(line: ServerCartEntry) {
    // Ends the add before any lookup. The undefined result leads to the warning toast, where
    // `getRefusal` finds the store's state as the reason.
    if (!isStoreOpenAndAvailable) return undefined;
    const { cartEntry, status } = await findLineToAdd({ ...line, quantity: 1 }, cartEntries);
    // Thrown rather than returned, so that the guest sees the error toast. An undefined result
    // would tell them that the store refuses the item, which isn't known here.
    if (status === ItemAvailabilityStatus.STORE_NOT_SELECTED)
      throw new Error('The store’s prices are missing');
    if (status !== ItemAvailabilityStatus.AVAILABLE) return undefined;
    addItemToCart(cartEntry);
    return cartEntry;
  }

  /** Checks first whether the store sells the line. */
  async function addToCartIfAvailable(line: ServerCartEntry) {
    const itemId = maybeMapCartEntryToMenuObjectIdentifier(line);
    // A line that can't be matched to a menu object can't be checked, so it counts as not
    // available.
    if (!itemId) return undefined;
    const { availabilityStatus } = await checkItemAvailability({
      vendor,
      restaurantPosDataId: store.restaurantPosData?._id ?? '',
      storeNumber: store.number ?? '',
      itemId,
    });
    // Passing this check isn't enough for a place in the cart: `addToCart` still looks the line up
    // and can refuse it.
    return availabilityStatus === ItemAvailabilityStatus.AVAILABLE ? addToCart(line) : undefined;
  }

  return { addToCart, addToCartIfAvailable };
}

export function useReorderFromHome(lines: readonly ServerCartEntry[]) {
  const { cache } = useAppDependencies();
  const { navigate } = useNavigation();
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const { noStoreSelected, prices, pricesLoading } = useStoreContext();
  const addsStraightAway = useFlag(LaunchDarklyFlag.ENABLE_RECENT_ITEMS_ADD_TO_CART);
  const isFocused = useIsFocused();
  const logElementClick = useLogElementClick();
  const { showToast, showFailure } = useToasts();
  const { addToCart, addToCartIfAvailable } = useAddToCart();
  // Handles by `getTileKey`. They sit in a ref because registering a tile must not cause a render.
  const tiles = useRef(new Map<string, QuickAddHandle | null>());
  // An object, so that a second tap on the same tile restarts the timer.
  const [loading, setLoading] = useState<{ index: number }>();

  // Each new loading object clears the previous timer and starts a full one. If a tile is tapped
  // at 0 ms and again at 2000 ms, loading ends at 5000 ms, not at 3000.
  useEffect(() => {
    if (!loading) return;
    const timer = setTimeout(() => setLoading(undefined), LOADING_MS);
    return () => clearTimeout(timer);
  }, [loading]);

  // Runs one add from loading state to toast. `addLine` decides whether availability is checked
  // first. An index with no line, such as a cached one after the list became shorter, does
  // nothing.
  function add(index: number, addLine: typeof addToCart) {
    const line = lines[index];
    if (!line) return;
    setLoading({ index });
    addLine(line).then(
      (added) => {
        showToast(added !== undefined, added?.name ?? '');
        // After a success the loading state is left to its timer, while a refusal or an error
        // clears it at once. The handle may be missing or null if the tile is no longer mounted,
        // hence the optional call.
        if (added) tiles.current.get(getTileKey(line, index))?.showSuccess();
        else setLoading(undefined);
      },
      (error: unknown) => {
        logFailure('A recent item could not be added')(error);
        showFailure();
        setLoading(undefined);
      },
    );
  }

  function handleAddToCart(index: number) {
    const name = lines[index]?.name;
    if (name) {
      logElementClick(
        addsStraightAway
          ? { element_name: 'add recent item', element: 'tile' }
          : { path: ROUTES.HOME, element_name: 'reorder', element: 'area', element_action: name },
      );
    }
    // Some phones can't vibrate.
    vibrateHeavily().catch(noop);
    // With a store selected, the flag decides whether the separate availability check is skipped.
    if (!noStoreSelected) return add(index, addsStraightAway ? addToCart : addToCartIfAvailable);
    // The index outlives this screen in the cache, but only for `WAITS_FOR_MS`. It is stored
    // before navigating, so that it is there when focus comes back.
    cache.set(WAITING_TILE, String(index), WAITS_FOR_MS);
    setStoreLocatorCallbackUrl(ROUTES.HOME);
    navigate(ROUTES.STORE_LOCATOR.ROOT);
  }

  /** Runs when the guest returns from the store locator. Adds the waiting item if they have chosen a store. */
  const takeWaitingTile = useEffectEvent(() => {
    const index = cache.get(WAITING_TILE, 'string');
    if (index === undefined) return;
    // Deleted before the add starts, so that a later return to the screen can't add the item a
    // second time. It is also dropped when the guest comes back without a store.
    cache.delete(WAITING_TILE);
    if (!noStoreSelected) add(Number(index), addToCartIfAvailable);
  });
  // Lines must be there, because the cached index points into them. Prices must have arrived or
  // have stopped loading; in the latter case the add goes ahead and reports its own failure.
  const canAdd = lines.length > 0 && (Boolean(prices) || !pricesLoading);
  // Going to the locator takes the focus and turns this false, so the return flips it to true and
  // runs the effect below. A guest who chose a store while prices still load is held back until
  // `canAdd` turns true. Without a store there is nothing to wait for, and the waiting tile is
  // cleared at once.
  const isBack = isFocused && (noStoreSelected || canAdd);
  useEffect(() => {
    if (isBack) takeWaitingTile();
  }, [isBack]);

  return {
    handleAddToCart,
    loadingIndex: loading?.index,
    // React passes null when a tile goes away, and the entry then holds null. `void` discards the
    // map that `set` returns, since a ref callback should return nothing or a cleanup function.
    registerTile: (key: string, tile: QuickAddHandle | null) => void tiles.current.set(key, tile),
  };
}
