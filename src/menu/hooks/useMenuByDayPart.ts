/*
 * Filters the options of a loaded menu object by the time of day, leaving its other fields and the
 * rest of the result as they are.
 */
import { useDayPartContext } from '../dayPartContext';
import type { MenuObjectResult } from '../mainMenuContext';
import type { MenuObject } from '../model/menuObject';
import { useHasConnectorHours } from './menuSwitches';
import { useIsMenuDataAvailableByDayPart } from './useIsMenuDataAvailableByDayPart';

/** Narrows an object's entries to the active day parts. The connector's hours are applied by the lists. */
export default function useMenuByDayPart<Result extends MenuObjectResult>(result: Result): Result {
  const hasConnectorHours = useHasConnectorHours();
  const { isAvailableNow } = useIsMenuDataAvailableByDayPart();
  const { dayParts } = useDayPartContext();
  const { data } = result;
  const entries: readonly object[] = data?.options ?? [];
  // Returns the same object when there is nothing to remove. `every` is true for an empty list, so
  // a result without data also leaves here.
  if (hasConnectorHours || dayParts.length === 0 || entries.every(isAvailableNow)) return result;
  return { ...result, data: { ...data, options: entries.filter(isAvailableNow) } as MenuObject };
}
