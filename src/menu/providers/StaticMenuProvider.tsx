/*
 * Publishes the item a guest picked before choosing a store, checks it at a given store and shows
 * a dialog if it can't be had there. The item itself is kept by `useErrandItem`; this component's
 * own state is only the dialog's copy. An item has to be selected before the check, which reads it
 * from here.
 */
import { lazy, type PropsWithChildren, Suspense, useState } from 'react';
import { useErrandItem } from '@/core/navigation/location/useErrandItem';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { getPosVendorFromStore } from '@/restaurants/model/posVendor';
import { useMenuOptionsContext } from '../menuOptionsContext';
import { ItemAvailabilityStatus } from '../model/menuObject';
import { StaticMenuContext, type StaticMenuContextValue, type StaticMenuItem } from '../staticMenuContext';

/**
 * Fetched when the dialog is first shown, not with the menu.
 */
const ModalItemUnavailable = lazy(() => import('../components/ModalItemUnavailable'));

/**
 * Keeps the context's fields strings while no item is waiting.
 */
const NO_ITEM: StaticMenuItem = { itemId: '', itemName: '', search: '' };

/** Stands inside `MenuOptionsProvider`. */
export function StaticMenuProvider({ children }: PropsWithChildren) {
  const { checkItemAvailability } = useMenuOptionsContext();
  const waiting = useErrandItem<StaticMenuItem>('menuItem');
  const item = waiting.item ?? NO_ITEM;
  // A copy for the dialog, because the store locator clears `item` right after the check.
  const [unavailable, setUnavailable] = useState<StaticMenuItem | null>(null);
  // Opens the dialog for the current item without a check.
  const OpenItemUnavailableModal = useStableCallback(() => setUnavailable(item));

  const check: StaticMenuContextValue['checkStaticMenuItemAvailability'] = async (store, serviceMode) => {
    // Vendor and store come from the arguments, so a store can be checked before it is the
    // selected one.
    const { availabilityStatus } = await checkItemAvailability({
      vendor: getPosVendorFromStore(store, serviceMode),
      storeNumber: store.number ?? '',
      restaurantPosDataId: store.restaurantPosData?._id ?? '',
      itemId: item.itemId,
    });
    // Every status except AVAILABLE opens the dialog. A check that rejects doesn't get here: the
    // caller gets the error and no dialog opens. `item` is the one the check began with, even if
    // it was cleared during the wait.
    if (availabilityStatus !== ItemAvailabilityStatus.AVAILABLE) setUnavailable(item);
    return availabilityStatus;
  };
  const checkStaticMenuItemAvailability = useStableCallback(check);

  const value: StaticMenuContextValue = {
    selectedStaticMenuItemId: item.itemId,
    selectedStaticMenuItemName: item.itemName,
    selectedStaticMenuItemSearch: item.search,
    setSelectedStaticMenuItem: waiting.setItem,
    resetState: waiting.take,
    OpenItemUnavailableModal,
    checkStaticMenuItemAvailability,
  };
  return (
    <StaticMenuContext value={value}>
      {children}
      {unavailable && (
        <Suspense>
          <ModalItemUnavailable
            itemName={unavailable.itemName}
            onDismiss={() => setUnavailable(null)}
            // Puts the item back, so that the next store is checked for it too.
            onChangeStore={() => waiting.setItem(unavailable)}
          />
        </Suspense>
      )}
    </StaticMenuContext>
  );
}
