import { isAvailableForActiveDayParts } from './dayParts';
import { type ActiveDayPart, type DayPart, getActiveDayParts } from './dayPartWindows';

/** The active day parts at whose end one of the objects leaves the menu, since no other day part takes it over. */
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
