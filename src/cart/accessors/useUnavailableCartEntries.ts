import { useMemo, useRef, useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { logFailure } from '@/core/logging/logFailure';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useInterval } from '@/core/utils/useInterval';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useIsMenuDataAvailableByDayPart } from '@/menu/hooks/useIsMenuDataAvailableByDayPart';
import { isInForeground } from '@/platform/device/foreground';
import { useStoreContext } from '@/restaurants/storeContext';
import type { CartEntry } from '../model/cartEntry';
import { flattenEntry, unionByCartId, withoutOfferType } from '../model/cartLines';
import type { ServerOrder } from '../model/order/serverOrder';
import { useCartEntriesMenuObjects } from './useCartEntriesMenuObjects';

const NO_LINES: CartEntry[] = [];
/** The shortest time between two checks, after one has failed. */
const RETRY_AFTER_MS = 15_000;

const isAmong = (entries: readonly CartEntry[], { cartId }: CartEntry) =>
  entries.some((entry) => entry.cartId === cartId);

/** The check of cart lines against the menu as it is now. */
export function useGetUnavailableItemsFromMenu() {
  const { getCartEntriesMenuObjects } = useCartEntriesMenuObjects();
  const hasConnectorHours = useFlag(LaunchDarklyFlag.ENABLE_MENU_DAY_PART_VIA_CONNECTOR);
  const { isAvailableNow } = useIsMenuDataAvailableByDayPart();
  return useStableCallback(
    async (entries: readonly CartEntry[], previous: readonly CartEntry[] = NO_LINES) => {
      const loaded = await getCartEntriesMenuObjects(entries.map(withoutOfferType));
      const missing = loaded
        .filter(({ data }) => !data || (!hasConnectorHours && !isAvailableNow(data)))
        .map(({ entry }) => entry);
      const items = entries.filter((entry) => isAmong(missing, entry));
      return {
        items,
        newUnavailableItems: items.some((item) => !previous.some(({ _id }) => _id === item._id)),
      };
    },
  );
}

function useMenuCheck(cartEntries: CartEntry[], interval: number, onCartEmptied: () => void) {
  const { prices } = useStoreContext();
  const checkMenu = useGetUnavailableItemsFromMenu();
  const [missing, setMissing] = useState(NO_LINES);
  const nextCheckAt = useRef(0);

  useInterval(() => {
    if (cartEntries.length === 0) {
      if (missing.length === 0) return;
      setMissing(NO_LINES);
      onCartEmptied();
      return;
    }
    // Without the store's prices every line would look unavailable.
    if (!prices || !isInForeground() || Date.now() < nextCheckAt.current) return;
    nextCheckAt.current = Date.now() + RETRY_AFTER_MS;
    checkMenu(cartEntries, missing).then(
      ({ items }) => {
        nextCheckAt.current = 0;
        const isSame = items.length === missing.length && items.every((item) => isAmong(missing, item));
        if (!isSame) setMissing(items);
      },
      logFailure('The cart could not be checked against the menu', 'warn'),
    );
  }, interval);

  return missing;
}

/** The lines that hold, at any depth, what the priced order names as unavailable. */
const findReportedLines = (cartEntries: CartEntry[], order: Partial<ServerOrder> | null | undefined) =>
  (order?.cart?.unavailableCartEntries ?? []).flatMap(({ lineId }) =>
    cartEntries.filter((entry) => flattenEntry(entry).some(({ cartId }) => cartId === lineId)),
  );

interface HandedLines {
  entries: CartEntry[];
  /** The cart's lines when these entries were handed in. */
  cartEntries: CartEntry[];
  serverOrder?: Partial<ServerOrder> | null;
}

const NOTHING_HANDED: HandedLines = { entries: NO_LINES, cartEntries: NO_LINES };

/**
 * The lines that can't be ordered: by the priced order, by a caller such as a reorder, and by the menu. A line that
 * leaves the cart leaves the list; one that never was in it stays until the list is set anew.
 */
export function useUnavailableCartEntries({
  cartEntries,
  serverOrder,
  interval = 1000,
}: {
  cartEntries: CartEntry[];
  serverOrder?: Partial<ServerOrder> | null;
  interval?: number;
}) {
  const { selectedOfferCartEntry } = useOffersContext();
  const [handed, setHanded] = useState(NOTHING_HANDED);
  const missingFromMenu = useMenuCheck(cartEntries, interval, () => setHanded(NOTHING_HANDED));
  useSignOutTask(() => setHanded(NOTHING_HANDED));

  const unavailableCartEntries = useMemo(() => {
    const replacesReport = handed.serverOrder === serverOrder && handed.cartEntries === cartEntries;
    const ordered = selectedOfferCartEntry ? [selectedOfferCartEntry, ...cartEntries] : cartEntries;
    const lines = unionByCartId(
      replacesReport ? NO_LINES : findReportedLines(ordered, serverOrder),
      handed.entries.filter((entry) => isAmong(cartEntries, entry) || !isAmong(handed.cartEntries, entry)),
      cartEntries.filter((entry) => isAmong(missingFromMenu, entry)),
    );
    return lines.length > 0 ? lines : NO_LINES;
  }, [cartEntries, selectedOfferCartEntry, serverOrder, handed, missingFromMenu]);

  const setUnavailableCartEntries = useStableCallback((entries: CartEntry[]) =>
    setHanded({ entries, cartEntries, serverOrder }),
  );
  return { unavailableCartEntries, setUnavailableCartEntries };
}
