/*
 * Picks the message for an item's availability and fills in the day parts in which it's sold. The
 * choice is made from the status first, then from where the hours come from, then from the day
 * parts.
 */
import type { FormatMessage, MessageId } from '@/core/locale/messageId';
import { ItemAvailabilityStatus } from '@/menu/model/menuObject';

const { AVAILABLE, OUT_OF_DAYPART, LIMITED_TIME_OFFER, CART_EXTRA, MAX_CART_QUANTITY_MET } =
  ItemAvailabilityStatus;

/**
 * Statuses that aren't listed fall back to 'notAvailableAtStore'.
 */
const messageIds: Partial<Record<ItemAvailabilityStatus, MessageId>> = {
  [LIMITED_TIME_OFFER]: 'limitedTimeOffer',
  [CART_EXTRA]: 'addFromCheckout',
  [MAX_CART_QUANTITY_MET]: 'limitReached',
};

export interface Availability {
  availabilityStatus: ItemAvailabilityStatus;
  /** The names of those in which the item is sold. */
  dayParts?: readonly string[] | null;
  enableMenuDayPartViaConnector?: boolean;
}

function chooseMessage({
  availabilityStatus: status,
  dayParts,
  enableMenuDayPartViaConnector,
}: Availability) {
  if (status === AVAILABLE) return 'available';
  // Comes before the lookups below, so with this switch on neither day parts nor `messageIds` play
  // a part: CART_EXTRA gives 'itemNotAvailable'.
  if (enableMenuDayPartViaConnector)
    return status === OUT_OF_DAYPART ? 'notAvailableAtStore' : 'itemNotAvailable';
  // Without names there is nothing to list, so null or an empty array falls through to
  // 'notAvailableAtStore'.
  if (status === OUT_OF_DAYPART && dayParts?.length) return 'outOfDayparts';
  return messageIds[status] ?? 'notAvailableAtStore';
}

export function getAvailabilityStatusMessage({
  formatMessage,
  ...availability
}: Availability & { formatMessage: FormatMessage }) {
  // Turns ['breakfast', 'main menu'] into "breakfast, daytime".
  const names = availability.dayParts?.map((name) => (name === 'main menu' ? 'daytime' : name));
  return formatMessage({ id: chooseMessage(availability) }, { dayParts: names?.join(', ') ?? '' });
}
