/*
 * Loads the menu objects behind the cart lines into state, then derives the day-part lists from
 * them on each render, so a change of the active day parts shows without another load.
 */
import { useEffect, useState } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { useDayPartContext } from '@/menu/dayPartContext';
import { getMenuItemDayParts } from '@/menu/model/availability/dayParts';
import { getLastDayParts } from '@/menu/model/availability/lastDayParts';
import type { MenuObject } from '@/menu/model/menuObject';
import type { CartEntry } from '../model/cartEntry';
import { useCartEntriesMenuObjects } from './useCartEntriesMenuObjects';

const getAllMenuItemDayParts = (objects: readonly (MenuObject | null)[]) => [
  ...new Set(objects.flatMap(getMenuItemDayParts)),
];

/** The day parts in which the lines are sold, in lower case, and those of them that are on now. */
export function useCartEntriesDayParts(cartEntries?: readonly CartEntry[] | null) {
  const { dayParts, activeDayParts } = useDayPartContext();
  const { getCartEntriesMenuObjects } = useCartEntriesMenuObjects();
  // Undefined until the first load settles, which is what `isLoading` reports.
  const [objects, setObjects] = useState<(MenuObject | null)[]>();

  useEffect(() => {
    if (!cartEntries) return;
    // When the lines change or the component unmounts, the cleanup lowers this flag, so a slow
    // earlier answer can't overwrite a newer one.
    let isLatest = true;
    // The catch stands before the `then`, so a failed load ends as an empty list and `isLoading`
    // still turns false.
    getCartEntriesMenuObjects(cartEntries)
      .catch(logFailure('The cart’s day parts could not be loaded', 'warn'))
      .then((loaded) => isLatest && setObjects((loaded ?? []).map(({ data }) => data)));
    return () => {
      isLatest = false;
    };
  }, [cartEntries, getCartEntriesMenuObjects]);

  const names = getAllMenuItemDayParts(objects ?? []);
  return {
    cartEntriesDayParts: names,
    cartEntriesActiveDayParts: activeDayParts.filter(({ key }) => names.includes(key.toLowerCase())),
    cartEntriesLastDayParts: getLastDayParts(objects ?? [], activeDayParts, dayParts),
    isLoading: objects === undefined,
  };
}
