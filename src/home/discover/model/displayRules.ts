/*
 * Decides whether a tile or a card is shown at a given time. Both checks share isWithin but differ
 * in strictness: a tile shows unless a rule excludes it, while a card with any rule must have its
 * day listed.
 */
import { getWeekDay } from '@/menu/model/availability/dayPartWindows';

interface TimeRange {
  startTime?: string | null;
  endTime?: string | null;
}

const getTimeParts = (text: string) => text.split(':').map((part) => Number.parseInt(part, 10));

/** A bound that can't be read is NaN, which no time lies within. */
function isWithin({ startTime, endTime }: TimeRange, time: Date, withSeconds: boolean) {
  const toBound = (text?: string | null) => {
    const [hours = Number.NaN, minutes = Number.NaN, seconds = Number.NaN] = getTimeParts(text ?? '');
    // Works on a copy, since setHours changes its date. Without seconds the bound borrows those of
    // the time, so an end of 12:00 still includes 12:00:59.
    return new Date(time).setHours(hours, minutes, withSeconds ? seconds : time.getSeconds());
  };
  return toBound(startTime) <= time.getTime() && time.getTime() <= toBound(endTime);
}

export interface TileRuleSet {
  dayOfWeek?: Partial<Record<ReturnType<typeof getWeekDay>, boolean | null>> | null;
  betweenTimes?: TimeRange | null;
}

export function tileShouldBeDisplayed(ruleSet: TileRuleSet | null | undefined, time: Date) {
  const range = ruleSet?.betweenTimes;
  // A day hides the tile just when it is false; null or absent counts as allowed.
  const isItsDay = ruleSet?.dayOfWeek?.[getWeekDay(time)] ?? true;
  return isItsDay && (!range?.startTime || !range.endTime || isWithin(range, time, true));
}

export interface CardRules {
  daysOfWeek?: readonly string[] | null;
  timeRanges?: readonly TimeRange[] | null;
}

export function cardShouldBeDisplayed({ daysOfWeek, timeRanges }: CardRules, time: Date) {
  // Null and empty lists both count as no rule here.
  const hasRules = Boolean(daysOfWeek?.length || timeRanges?.length);
  if (!hasRules) return true;
  return (
    Boolean(daysOfWeek?.includes(getWeekDay(time))) &&
    (timeRanges?.some((range) => isWithin(range, time, false)) ?? true)
  );
}
