/*
 * Gives a new world a guest with an order history. Each past order is built from menu items by
 * `line`, drafted by the same draftOrder that live orders use, and then marked as committed at a
 * time in the past. The clock plans nothing for them: they keep the status they are given here.
 */
import { randomUUID } from 'node:crypto';
import type { CartEntryInput, OrxOrderStatus, ServiceMode } from '../../../src/api/main/generated/schema.ts';
import { assetIdOf } from '../../content/pictures/catalogue.ts';
import { soldAs } from '../../content/seed/menuDocuments.ts';
import { findGuestByEmail } from '../../world/guests.ts';
import { findItem } from '../../world/menuSeed.ts';
import type { Order } from '../../world/orders.ts';
import { findStore } from '../../world/stores.ts';
import { DAY_MS } from '../../world/time/durations.ts';
import type { World } from '../../world/world.ts';
import { collectPoints } from '../loyalty/collectPoints.ts';
import { draftOrder } from './draftOrder.ts';

/** An item with the chosen modifiers, by option group. */
export function line(id: string, quantity = 1, modifiers: Record<string, string> = {}): CartEntryInput {
  // Builds the same nesting as a cart entry from the app: the item holds option groups, and each
  // group holds its one chosen modifier.
  const item = findItem(id);
  const children = Object.entries(modifiers).map(([groupId, modifierId]): CartEntryInput => {
    const group = item.optionGroups.find((each) => each.id === groupId);
    const modifier = group?.modifiers.find((each) => each.id === modifierId);
    // A misspelt group or modifier stops the seeding, rather than leaving an order without it.
    if (!group || !modifier) throw new Error(`"${id}" has no "${modifierId}" in "${groupId}"`);
    return {
      lineId: randomUUID(),
      sanityId: groupId,
      type: 'ItemOption',
      name: group.en,
      quantity: 1,
      children: [
        {
          lineId: randomUUID(),
          sanityId: modifierId,
          type: 'ItemOptionModifier',
          name: modifier.en,
          quantity: 1,
          vendorConfigs: soldAs(modifier.plu),
        },
      ],
    };
  });
  // An item with a picker takes its picture and link from the picker and records its size there;
  // others use their own id.
  const { picker } = item;
  return {
    lineId: randomUUID(),
    sanityId: id,
    type: 'Item',
    name: item.name.en,
    quantity,
    children,
    vendorConfigs: soldAs(item.plu),
    image: JSON.stringify({ asset: { _id: assetIdOf(picker?.id ?? id) } }),
    pickerSelections: JSON.stringify(picker ? { size: picker.size } : {}),
    url: picker ? `/menu/picker-${picker.id}` : `/menu/item-${id}`,
  };
}

interface PastOrder {
  daysAgo: number;
  storeNumber: string;
  serviceMode: ServiceMode;
  /**
   * Left out, it becomes INSERT_SUCCESSFUL in seedOrders.
   */
  status?: OrxOrderStatus;
  cartEntries: CartEntryInput[];
}

/**
 * A function, so that each call makes entries with fresh line ids.
 */
const pastOrders = (): PastOrder[] => [
  {
    daysAgo: 2,
    storeNumber: '101001',
    serviceMode: 'TAKEOUT',
    cartEntries: [line('latte-medium', 1, { milk: 'milk-oat' }), line('maple-bacon-muffin')],
  },
  {
    daysAgo: 9,
    storeNumber: '101003',
    serviceMode: 'EAT_IN',
    cartEntries: [line('turkey-club'), line('house-coffee-large', 2)],
  },
  {
    daysAgo: 23,
    storeNumber: '101001',
    serviceMode: 'DRIVE_THRU',
    status: 'REFUND_SUCCESSFUL',
    cartEntries: [line('birthday-sprinkle', 6)],
  },
];

/** What Robin has ordered before, newest first. */
export function seedOrders(world: World): void {
  const robin = findGuestByEmail(world, 'robin@example.com');
  // A world without this guest simply gets no past orders.
  if (!robin) return;
  // Each order is put at the front of the list, so the oldest has to go first for the newest to
  // end up on top.
  for (const { daysAgo, storeNumber, status = 'INSERT_SUCCESSFUL', ...input } of pastOrders().toReversed()) {
    const store = findStore(storeNumber);
    if (!store) throw new Error(`There is no store "${storeNumber}"`);
    // The order's own time, counted back from the world's clock; draft and commit share it.
    const now = new Date(world.clock.now().getTime() - daysAgo * DAY_MS);
    const draft = draftOrder({
      guest: robin,
      store,
      input: { ...input, storeId: storeNumber },
      feeTiers: {},
      now,
    });
    // Differs as long as daysAgo does: 202, 209 and 223.
    const ticketNumber = String(200 + daysAgo);
    // listOrders shows just orders with a committedAt, so a bare draft would stay hidden.
    const order: Order = {
      ...draft,
      status,
      committedAt: now,
      orderNumberFormatted: `K-${ticketNumber}`,
      cart: { ...draft.cart, ticketNumber, payment: { cardType: 'VISA' } },
    };
    world.orders.unshift(order);
    collectPoints(world, order);
  }
}
