import { createContext, useContext } from 'react';
import type { ActiveDayPart, DayPart } from './model/availability/dayPartWindows';

export interface DayPartContextValue {
  dayParts: readonly DayPart[];
  /** Empty while the connector's hours decide what is sold when. */
  activeDayParts: readonly ActiveDayPart[];
}

export const DayPartContext = createContext<DayPartContextValue>({ dayParts: [], activeDayParts: [] });

export const useDayPartContext = () => useContext(DayPartContext);
