import { type Combo, type Item, isCombo } from '@/menu/model/menuObject';

export const getProductDayParts = (product: Item | Combo) =>
  (isCombo(product) ? product.mainItem : product)?.operationalItem?.daypart ?? [];

interface TimedDayPart {
  key: string;
  /** "HH:mm", local time. */
  startTime: string;
  endTime: string;
}

function toMinutes(time: string) {
  const [hours, minutes] = time.split(':').map(Number);
  return hours * 60 + minutes;
}

/** The item's day part that begins or ends nearest to now. Day parts with unreadable times are passed over. */
export function findNearestDayPart<Part extends TimedDayPart>(
  dayParts: readonly Part[],
  keys: readonly string[],
  now: Date,
) {
  const minute = now.getHours() * 60 + now.getMinutes();
  const distance = ({ startTime, endTime }: Part) =>
    Math.min(Math.abs(toMinutes(startTime) - minute), Math.abs(toMinutes(endTime) - minute));
  const [dayPart] = dayParts
    .filter((each) => keys.includes(each.key) && !Number.isNaN(distance(each)))
    .sort((a, b) => distance(a) - distance(b));
  return dayPart ? { dayPart, isBeforeStart: minute < toMinutes(dayPart.startTime) } : undefined;
}
