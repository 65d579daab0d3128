/*
 * Combines the day part a guest chose with the one the clock gives. The choice lives in this
 * hook's state and wins as long as it is set.
 */
import { useState } from 'react';
import { useDayPartContext } from '../dayPartContext';
import type { DayPartSelector } from '../mainMenuContext';
import { DAY_PART_SELECTIONS, findDayPart } from '../model/availability/dayParts';

const { ALL_KEY, BREAKFAST_KEY, DAYTIME_KEY } = DAY_PART_SELECTIONS;

export function useDayPartSelector(): DayPartSelector {
  const { dayParts, activeDayParts } = useDayPartContext();
  const [chosen, setDayPart] = useState<string | null>(null);
  const breakfastInterval = findDayPart(BREAKFAST_KEY, activeDayParts);
  // Without an active breakfast this is the daytime key, even if no daytime part is active either.
  const byTheClock = breakfastInterval ? BREAKFAST_KEY : DAYTIME_KEY;
  return {
    breakfastInterval,
    mainMenuInterval: findDayPart(DAYTIME_KEY, activeDayParts),
    setDayPart,
    // With nothing chosen, breakfast time gives the breakfast key on the static menu and null
    // elsewhere.
    getDayPart: ({ showStaticMenu }) => ({
      currentDayPart: chosen || (showStaticMenu ? byTheClock : null),
      dayParts: dayParts.filter(({ key }) => key !== ALL_KEY),
    }),
  };
}
