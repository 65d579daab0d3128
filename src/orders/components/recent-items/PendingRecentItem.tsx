/*
 * Completes the add of an item that was picked before there was a store to add it from.
 * PendingRecentItem waits for a focused screen and an open store with prices, takes the item, and
 * mounts a CheckedAdd for it. That one looks the item up as soon as it mounts. A hit goes into
 * state and from there to the cart, while a miss or an error opens a dialog.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { OrderItemUnavailable } from '@/cart/components/errors/OrderItemUnavailable';
import type { CartEntry } from '@/cart/model/cartEntry';
import { frontendToBackendCartEntryMap } from '@/cart/model/order/serverForm';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useErrandItem } from '@/core/navigation/location/useErrandItem';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useMapToFrontendCartEntry } from '@/menu/hooks/useMapToFrontendCartEntry';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/menu/model/identifiers';
import { ItemAvailabilityStatus } from '@/menu/model/menuObject';
import { useStoreContext } from '@/restaurants/storeContext';
import { usePosVendor } from '@/restaurants/usePosVendor';
import ConfirmDialog from '@/ui/dialogs/ConfirmDialog';
import { useAddToCartRecentItem } from '../../accessors/useAddToCartRecentItem';

/**
 * Returns a function that looks the item up at the chosen store, because it was built without one and has no prices.
 */
function useFindAtStore() {
  const mapToFrontendCartEntry = useMapToFrontendCartEntry();
  const { store } = useStoreContext();
  const { vendor } = usePosVendor();
  const { checkItemAvailability, retryMenuObject } = useMenuOptionsContext();
  return async (item: CartEntry) => {
    const itemId = maybeMapCartEntryToMenuObjectIdentifier(item);
    // An item without an identifier can't be looked up, and the caller treats undefined as
    // unavailable.
    if (!itemId) return undefined;
    retryMenuObject(itemId);
    const { availabilityStatus } = await checkItemAvailability({
      vendor,
      itemId,
      restaurantPosDataId: store.restaurantPosData?._id ?? '',
      storeNumber: store.number ?? '',
    });
    // The item has to pass twice, here and in the mapping below, which is skipped when this check
    // already rules it out.
    if (availabilityStatus !== ItemAvailabilityStatus.AVAILABLE) return undefined;
    // The item goes back to its server form and is mapped afresh, so what reaches the cart is the
    // new entry and not `item` itself.
    const { cartEntry, status } = await mapToFrontendCartEntry(frontendToBackendCartEntryMap(item));
    return status === ItemAvailabilityStatus.AVAILABLE ? cartEntry : undefined;
  };
}

/** Checks the item at the chosen store and adds it, or says why it hasn't. */
function CheckedAdd({ item }: { item: CartEntry }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const findAtStore = useFindAtStore();
  const [found, setFound] = useState<CartEntry>();
  // `addToCart` works on `found`, which is undefined until the lookup succeeds. The add therefore
  // has to wait for the render that follows `setFound`.
  const { addToCart, SwitchCartMethodDialog } = useAddToCartRecentItem({ cartEntry: found });
  const [obstacle, setObstacle] = useState<'unavailable' | 'unchecked' | null>(null);
  const dismiss = () => setObstacle(null);

  // An effect event sees the latest `addToCart` without being a dependency. If the effect depended
  // on the function itself, a new identity could add the same item again.
  const add = useEffectEvent(addToCart);
  useEffect(() => {
    if (found) add();
  }, [found]);

  // Runs on mount and again from the dialog's confirm button. The effect below depends on this
  // function, so its identity must stay stable, or a rerender would start another check.
  // Dismissing first closes the old dialog while the new check is running.
  const checkAndAdd = useStableCallback(() => {
    dismiss();
    findAtStore(item).then(
      (line) => (line ? setFound(line) : setObstacle('unavailable')),
      (error: unknown) => {
        // A rejected lookup says nothing about the item, so the guest is offered another try
        // instead of being told that it's unavailable.
        defaultLogger.error({ error, message: 'A recent item could not be checked at the chosen store' });
        setObstacle('unchecked');
      },
    );
  });
  useEffect(checkAndAdd, [checkAndAdd]);

  const toMenu = () => navigate(routes.menu);
  return (
    <>
      <SwitchCartMethodDialog />
      {obstacle === 'unavailable' && (
        <OrderItemUnavailable
          items={[item]}
          onDismiss={dismiss}
          onPrimaryCTAClick={toMenu}
          onSecondaryCTAClick={toMenu}
        />
      )}
      <ConfirmDialog
        showDialog={obstacle === 'unchecked'}
        heading={formatMessage({ id: 'recentItemNotAdded' }, { name: item.name })}
        body={formatMessage({ id: 'recentItemNotAddedAdvice' })}
        confirmLabel={formatMessage({ id: 'tryAgain' })}
        onConfirm={checkAndAdd}
        onCancel={dismiss}
        onDismiss={dismiss}
        modalAppearanceEventMessage="Error: Recent item not added"
      />
    </>
  );
}

/** Finishes an add that had to wait until the guest chose a store. */
export function PendingRecentItem() {
  const { isStoreOpenAndAvailable, prices } = useStoreContext();
  const waiting = useErrandItem<CartEntry>('recentItem');
  // `turn` counts the items taken and serves as the key below.
  const [taken, setTaken] = useState<{ item: CartEntry; turn: number }>();
  // Clearing `taken` unmounts CheckedAdd, so a lookup that is still running can no longer reach
  // the cart.
  useSignOutTask(() => setTaken(undefined));

  // Several lists on a screen may wait for the same item, and the first one gets it.
  const take = useEffectEvent(() => {
    const item = waiting.take();
    // The take may come back empty, and then the current item stays. The first item gets turn 1,
    // the next one turn 2.
    if (item) setTaken({ item, turn: (taken?.turn ?? 0) + 1 });
  });
  const isFocused = useIsFocused();
  // Stays null until all three conditions hold, so the item is left waiting while the screen is in
  // the background or the store has no prices yet.
  const dueItem = isFocused && isStoreOpenAndAvailable && prices ? waiting.item : null;
  useEffect(() => {
    if (dueItem) take();
  }, [dueItem]);

  // A new key remounts CheckedAdd, which drops the earlier `found` and `obstacle` and starts a new
  // check, even if the same item is taken twice.
  return taken && <CheckedAdd key={taken.turn} item={taken.item} />;
}
