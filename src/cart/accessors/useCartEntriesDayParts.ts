import { useEffect, useState } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { useDayPartContext } from '@/menu/dayPartContext';
import { getMenuItemDayParts } from '@/menu/model/availability/dayParts';
import type { MenuObject } from '@/menu/model/menuObject';
import type { CartEntry } from '../model/cartEntry';
import { useCartEntriesMenuObjects } from './useCartEntriesMenuObjects';

const getAllMenuItemDayParts = (loaded: readonly { data: MenuObject | null }[]) => [
  ...new Set(loaded.flatMap(({ data }) => getMenuItemDayParts(data))),
];

/** The day parts in which the lines are sold, in lower case, and those of them that are on now. */
export function useCartEntriesDayParts(cartEntries?: readonly CartEntry[] | null) {
  const { activeDayParts } = useDayPartContext();
  const { getCartEntriesMenuObjects } = useCartEntriesMenuObjects();
  const [names, setNames] = useState<string[]>();

  useEffect(() => {
    if (!cartEntries) return;
    let isLatest = true;
    getCartEntriesMenuObjects(cartEntries)
      .catch(logFailure('The cart’s day parts could not be loaded', 'warn'))
      .then((loaded) => isLatest && setNames(getAllMenuItemDayParts(loaded ?? [])));
    return () => {
      isLatest = false;
    };
  }, [cartEntries, getCartEntriesMenuObjects]);

  return {
    cartEntriesDayParts: names ?? [],
    cartEntriesActiveDayParts: activeDayParts.filter(({ key }) => names?.includes(key.toLowerCase())),
    isLoading: names === undefined,
  };
}
