import { isAvailableForActiveDayParts } from './dayParts';
import { type ActiveDayPart, type DayPart, getActiveDayParts } from './dayPartWindows';

/** The active day parts after which one of the objects can't be bought any more. */
export const getLastDayParts = (
  objects: readonly (object | null)[],
  activeDayParts: readonly ActiveDayPart[],
  dayParts: readonly DayPart[],
) =>
  activeDayParts.filter((dayPart) => {
    const next = getActiveDayParts(dayParts, new Date(dayPart.endTime.getTime() + 1));
    return objects.some(
      (object) =>
        isAvailableForActiveDayParts([dayPart], object) && !isAvailableForActiveDayParts(next, object),
    );
  });
