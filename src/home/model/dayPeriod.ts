/*
 * Words the part of the day by the local hour: morning from 4 to 11, afternoon from 12 to 17,
 * otherwise evening, so 3:59 is still evening.
 */
import type { MessageId } from '@/core/locale/messageId';

export function getDayPeriod(translate: (message: { id: MessageId }) => string, time: Date) {
  const hour = time.getHours();
  if (hour >= 4 && hour < 12) return translate({ id: 'dayPeriodMorning' });
  return translate({ id: hour >= 12 && hour < 18 ? 'dayPeriodAfternoon' : 'dayPeriodEvening' });
}
