/*
 * Translates stored order lines into cart lines and says whether each can be added now. A line is
 * mapped to the frontend's form, its menu object is loaded, and the line is then rebuilt from that
 * object and judged. The checks run from general to specific: availability of the product,
 * availability of the rebuilt line, room in the cart. The first that fails sets the status.
 */
import type { CartEntry } from '@/cart/model/cartEntry';
import { getMenuObjectCartQuantity } from '@/cart/model/cartQuantity';
import { mapBackendToFrontend } from '@/cart/model/order/serverForm';
import type { ServerCartEntry } from '@/cart/model/order/serverOrder';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { usePosVendor } from '@/restaurants/usePosVendor';
import { useDayPartContext } from '../dayPartContext';
import { useMenuOptionsContext } from '../menuOptionsContext';
import { getAvailabilityStatus } from '../model/availability/availabilityStatus';
import { getUnavailableCartEntries } from '../model/availability/posAvailability';
import { maybeMapCartEntryToMenuObjectIdentifier } from '../model/identifiers';
import { ItemAvailabilityStatus, isCombo, isItem, type MenuObject } from '../model/menuObject';
import { rebuildLine } from '../model/product/rebuildLine';
import { useHasConnectorHours, useMenuSwitches } from './menuSwitches';
import { useGetAvailableItems } from './useIsMenuDataAvailableByDayPart';

/**
 * There is a cart entry whatever the status, so a caller can still show a line that can't be
 * ordered.
 */
export interface MappedLine {
  /** Ready for the cart when the status is AVAILABLE. */
  cartEntry: CartEntry;
  status: ItemAvailabilityStatus;
  data: MenuObject | null;
}

/** Turns a line of a past order or a favourite into a cart line of the selected store. Rejects when the menu fails. */
export function useMapToFrontendCartEntry() {
  const menu = useMenuOptionsContext();
  const { store, prices } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { vendor } = usePosVendor();
  const { activeDayParts } = useDayPartContext();
  const { showDawnStack } = useMenuSwitches();
  const getAvailableItems = useGetAvailableItems();
  const enableMenuDayPartViaConnector = useHasConnectorHours();

  // A stable callback, so that it uses the store and prices at the end of the load, not those at its start.
  const judge = useStableCallback(
    (line: CartEntry, data: MenuObject | null, inCart?: readonly CartEntry[]) => {
      // Only items and combos can be rebuilt. For other kinds, or without data, the stored line
      // itself goes into the answer.
      const rebuilt = isItem(data) || isCombo(data) ? rebuildLine(line, data, menu) : undefined;
      const { isDonation, isExtra, quantity } = line;
      // The two marks come from the stored line and are laid over the rebuilt one, whatever it
      // holds for them.
      const cartEntry = rebuilt ? { ...rebuilt, isDonation, isExtra } : line;
      const answer = (status: ItemAvailabilityStatus): MappedLine => ({ cartEntry, status, data });
      const status = getAvailabilityStatus({
        data,
        isExtra,
        activeDayParts,
        prices,
        vendor,
        showDawnStack,
        getAvailableItems,
        enableMenuDayPartViaConnector,
      });
      if (status !== ItemAvailabilityStatus.AVAILABLE) return answer(status);
      // A product may be available while this line is not: it couldn't be rebuilt, or the line as
      // rebuilt fails the check against store, prices and service mode.
      if (!rebuilt || getUnavailableCartEntries([cartEntry], store, prices, serviceMode).length > 0) {
        return answer(ItemAvailabilityStatus.UNAVAILABLE);
      }
      // Comes last because it needs the finished line. It weighs the line's own quantity together
      // with the entries passed in as the cart.
      const room = getMenuObjectCartQuantity({
        menuObject: cartEntry,
        quantityToAdd: quantity,
        cartEntries: inCart,
      });
      return answer(room.maxCartQuantityMet ? ItemAvailabilityStatus.MAX_CART_QUANTITY_MET : status);
    },
  );

  return useStableCallback(async (stored: ServerCartEntry, cartEntries?: readonly CartEntry[]) => {
    const line = mapBackendToFrontend(stored);
    const id = maybeMapCartEntryToMenuObjectIdentifier(line);
    // A line without an identifier loads nothing and is judged with null data, as is one whose
    // menu object isn't found. Neither can end as AVAILABLE, since no line is rebuilt.
    const loaded = id ? await menu.asyncGetMenuObject(id, (menuObject) => menuObject ?? null) : undefined;
    return judge(line, loaded?.data ?? null, cartEntries);
  });
}

/** For a line that goes into the cart. If the store's prices are missing, it asks for them first. */
export function useLineToAdd() {
  const mapToFrontendCartEntry = useMapToFrontendCartEntry();
  const { prices, refetchPrices } = useStoreContext();
  return useStableCallback(async (stored: ServerCartEntry, cartEntries?: readonly CartEntry[]) => {
    // Awaited before mapping, because the judgement depends on prices. If the request rejects, so
    // does the returned promise, and nothing is mapped.
    if (!prices) await refetchPrices();
    return mapToFrontendCartEntry(stored, cartEntries);
  });
}
