import type { DeliveryStatus, DeliveryWaypointInput } from '../../../src/api/main/generated/schema.ts';

const NEXT_DISTRICT_CENTS = 150;

const plain = (text: string | null | undefined) =>
  (text ?? '')
    .normalize('NFD')
    .replace(/[^\p{Letter}\p{Number}]/gu, '')
    .toLowerCase();

/** The first half of a Canadian postal code, the first three digits of an American one. */
const districtOf = ({ zip }: DeliveryWaypointInput) => plain(zip).slice(0, 3);

export interface Quote {
  status: DeliveryStatus;
  deliverySurchargeFeeCents: number;
}

/** Couriers stay in the store's town; into another district they charge more. */
export function quoteDelivery(dropoff: DeliveryWaypointInput, pickup: DeliveryWaypointInput): Quote {
  if (!dropoff.addressLine1 || plain(dropoff.city) !== plain(pickup.city)) {
    return { status: 'QUOTE_UNAVAILABLE', deliverySurchargeFeeCents: 0 };
  }
  const isNextDoor = districtOf(dropoff) === districtOf(pickup);
  return { status: 'QUOTE_SUCCESSFUL', deliverySurchargeFeeCents: isNextDoor ? 0 : NEXT_DISTRICT_CENTS };
}
