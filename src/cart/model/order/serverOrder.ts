import type { DeliveryFragment, OrderFragment } from '@/api/main/generated/orderFragments';
import type { CartEntryInput } from '@/api/main/generated/schema';

/** An order as the main API keeps it, from its first price to its end. */
export type ServerOrder = OrderFragment;
export type ServerDelivery = DeliveryFragment;

/** A cart line as the servers take and give it: in orders, favourites and purchased items. */
export interface ServerCartEntry extends Omit<CartEntryInput, 'lineId' | 'sanityId' | 'children'> {
  lineId: string;
  sanityId: string;
  /** A reward can pay for it. */
  redeemable?: boolean | null;
  children?: ServerCartEntry[] | null;
}

/** What it takes to order a past order again. */
export interface ReorderableOrder {
  orxOrderId: string;
  cart: { reorderCartEntries?: readonly ServerCartEntry[] | null };
}
