import type { CartEntries } from '../../../src/api/main/generated/schema.ts';
import { items } from '../../world/menuSeed.ts';
import type { Order } from '../../world/orders.ts';
import type { StoreSeed } from '../../world/stores.ts';
import { isInDayPart } from '../../world/time/dayParts.ts';
import { hoursFor, isOpen } from '../restaurants/openingHours.ts';

const dayPartsByItem = new Map(items.map(({ id, dayParts }) => [id, dayParts]));

function isMadeAt({ sanityId, children }: CartEntries, time: Date): boolean {
  const dayParts = dayPartsByItem.get(sanityId) ?? [];
  const isOn = dayParts.length === 0 || dayParts.some((dayPart) => isInDayPart(dayPart, time));
  return isOn && children.every((child) => isMadeAt(child, time));
}

/** Whether the store is open when its kitchen is to begin, and then makes all that is in the order. */
export const canBeMadeAt = (store: StoreSeed, { cart }: Order, time: Date) =>
  isOpen(hoursFor(store, cart.serviceMode), time) && cart.cartEntries.every((line) => isMadeAt(line, time));
