/*
 * Turns an order's service mode and delivery status into the words on the home screen's order
 * tile. A status is first reduced to a stage, and the stage then decides whether the text ends
 * with an estimate, an arrival time or nothing.
 */
import type { MessageId } from '@/core/locale/messageId';
import { formatTimeOfDay } from '@/core/time/dateTexts';
import { hasDeliveryFailed, STATUS_PERCENTS } from '@/orders/model/deliveryProgress';

type DeliveryStatus = keyof typeof STATUS_PERCENTS;

/**
 * The keys are plain strings, so a lookup may give undefined and the reader has to allow for that.
 */
export const SERVICE_MODE_TEXTS: Partial<Record<string, { title: MessageId; pill: MessageId }>> = {
  CATERING_PICKUP: { title: 'pickUp', pill: 'counterPickUp' },
  CATERING_DELIVERY: { title: 'delivery', pill: 'cateringDelivery' },
  CURBSIDE: { title: 'pickUp', pill: 'curbsidePickUp' },
  DELIVERY: { title: 'delivery', pill: 'delivery' },
  DRIVE_THRU: { title: 'pickUp', pill: 'drivethruPickUp' },
  EAT_IN: { title: 'pickUp', pill: 'counterPickUp' },
  TAKEOUT: { title: 'pickUp', pill: 'counterPickUp' },
};

export function getDeliveryStage(status: DeliveryStatus) {
  // Compares progress by percentage, so a status between two stages falls to the lower one.
  const hasReached = (stage: DeliveryStatus) => STATUS_PERCENTS[status] >= STATUS_PERCENTS[stage];
  // Failure comes before progress, so a failed order isn't worded by its percentage. The later
  // checks run from the furthest stage down, because a delivered order has passed the earlier ones
  // too.
  if (hasDeliveryFailed(status)) return { pill: 'orderCancelled', variant: 'error' } as const;
  if (hasReached('ORDER_DROPPED_OFF')) return { pill: 'delivered', variant: 'success' } as const;
  if (hasReached('ORDER_PICKED_UP')) return { pill: 'enRoute', variant: 'important' } as const;
  return {
    pill: hasReached('DRIVER_ASSIGNED') ? 'preparingOrder' : 'orderPlaced',
    variant: 'default',
  } as const;
}

export type DeliveryStage = ReturnType<typeof getDeliveryStage>['pill'];

/**
 * '12 minutes' becomes '12 min' and '30 secondes' becomes '30 sec'. Anything after the unit is cut
 * off, and texts that don't match stay unchanged.
 */
const shorten = (estimate: string) =>
  estimate.replace(/^(\S+) minutes\b.*/, '$1 min').replace(/^(\S+) seconde?s\b.*/, '$1 sec');

function writeTime(text: string, language: string) {
  const time = new Date(text);
  // A text that isn't a date is shown as it came.
  if (Number.isNaN(time.getTime())) return text;
  if (language === 'fr') return formatTimeOfDay(time, 'fr-CA');
  // Hours 0 and 12 both leave 0 and are written as 12. 14:05 gives 2 and 5, padded to '02:05'.
  const clock = [time.getHours() % 12 || 12, time.getMinutes()].map((part) => String(part).padStart(2, '0'));
  return `${clock.join(':')} ${time.getHours() < 12 ? 'am' : 'pm'}`;
}

export function getPillText(
  estimate: string,
  stage: DeliveryStage,
  arrivalTime: string | null | undefined,
  translate: (id: MessageId) => string,
  language = 'en',
) {
  const label = translate(stage);
  if (stage === 'orderCancelled') return label;
  // A delivered order without an arrival time shows the label alone.
  if (stage === 'delivered') return arrivalTime ? `${label} | ${writeTime(arrivalTime, language)}` : label;
  return `${label} | ${translate('eta')}${shorten(estimate)}`;
}
