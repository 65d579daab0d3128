/*
 * Turns a pricing request into a new order, using the server's menu, offers and fee tiers. The
 * steps in draftOrder depend on each other: the swap affects line prices, the priced lines decide
 * the deals, and lines and deals feed the totals, which ask for delivery fees once a subtotal is
 * known. The order is returned to the caller, not stored here.
 */
import { randomUUID } from 'node:crypto';
import type {
  Delivery,
  PriceDeliveryInput,
  PriceOrderInput,
} from '../../../src/api/main/generated/schema.ts';
import type { TieredDeliveryFees } from '../../../src/core/flags/flagValues.ts';
import type { Guest } from '../../world/guests.ts';
import type { Order } from '../../world/orders.ts';
import type { StoreSeed } from '../../world/stores.ts';
import { findDeals } from '../loyalty/deals.ts';
import { findSwap } from '../loyalty/upsizes.ts';
import { quoteDelivery } from '../restaurants/deliveryQuote.ts';
import { priceLines } from './cartLines.ts';
import { type DeliveryFees, deliveryFeesFor } from './deliveryFees.ts';
import { DELIVERY_SECONDS } from './lifeCycle.ts';
import { addUp } from './totals.ts';

export interface OrderRequest {
  guest: Guest;
  store: StoreSeed;
  input: PriceOrderInput;
  delivery?: PriceDeliveryInput | null;
  feeTiers: TieredDeliveryFees;
  sumsUpDiscounts?: boolean;
  /**
   * Passed in by the caller, so the creation time and the delivery times of an order count from
   * the same moment.
   */
  now: Date;
}

/**
 * Renames the store's address fields; the delivery quote and the order's cart both use the result.
 */
export const addressOf = ({ address, phoneNumber }: StoreSeed) => ({
  addressLine1: address.address1,
  addressLine2: address.address2,
  city: address.city,
  country: address.country,
  phoneNumber,
  state: address.stateProvince,
  zip: address.postalCode,
});

/** By a courier. The store itself arranges a catering delivery, and the app sends no address for one. */
export const isDelivered = ({ serviceMode }: Pick<PriceOrderInput, 'serviceMode'>) =>
  serviceMode === 'DELIVERY';

/**
 * Picks the store fields that affect prices and availability and adds whether a courier delivers.
 */
export const termsOf = (
  { priceLevel, soldOut, free }: StoreSeed,
  input: Pick<PriceOrderInput, 'serviceMode'>,
) => ({
  priceLevel,
  soldOut,
  free,
  isDelivery: isDelivered(input),
});

/**
 * The quoted fee is the total before the discount. A dropoff without a state takes the store's.
 * The time window opens DELIVERY_SECONDS after now and closes ten minutes later.
 */
const draftDelivery = ({ store, delivery, now }: OrderRequest, fees: DeliveryFees): Delivery => ({
  ...fees,
  status: 'QUOTE_REQUESTED',
  instructions: delivery?.instructions,
  quotedFeeCents: fees.feeCents,
  tipCents: delivery?.tipCents ?? 0,
  pickup: { latitude: store.latitude, longitude: store.longitude },
  dropoff: {
    ...delivery?.dropoff,
    state: delivery?.dropoff.state ?? store.address.stateProvince,
    arrivalTime: new Date(now.getTime() + DELIVERY_SECONDS * 1000).toISOString(),
    beforeTime: new Date(now.getTime() + (DELIVERY_SECONDS + 10 * 60) * 1000).toISOString(),
  },
});

/** An order with the server's own prices, still to be confirmed. */
export function draftOrder(request: OrderRequest): Order {
  const { guest, store, input, delivery, feeTiers, sumsUpDiscounts, now } = request;
  const { serviceMode } = input;
  // Needs both the DELIVERY mode and delivery details; otherwise no surcharge is quoted and no
  // fees are asked for.
  const withDelivery = isDelivered(input) && delivery;
  // Has to come before priceLines, which charges the swapped item at the price of the one it
  // replaces.
  const swap = findSwap(guest, input);
  const { lines, unavailable } = priceLines(input.cartEntries, termsOf(store, input), swap);
  const deals = findDeals(guest, input, lines);
  // The swap's saving is already in the line price, so only its id joins the deals, with no cents
  // added.
  if (swap) deals.offerIds.push(swap.offerId);
  const surchargeCents = withDelivery
    ? quoteDelivery(delivery.dropoff, addressOf(store)).deliverySurchargeFeeCents
    : 0;
  // The deliveryFees are taken out here so that they go into the order's delivery and not into its
  // cart. The fees are passed as a function because the tier depends on the subtotal that addUp
  // works out.
  const { deliveryFees, ...totals } = addUp({
    lines,
    stateProvince: store.address.stateProvince,
    serviceMode,
    offerCents: deals.offerCents,
    rewardCents: deals.rewardCents,
    sumsUpDiscounts,
    roundUp: guest.loyaltyCard.donationUpcharge,
    tipCents: delivery?.tipCents ?? 0,
    feesFor: withDelivery ? (subTotal) => deliveryFeesFor(subTotal, feeTiers, { surchargeCents }) : undefined,
  });
  const entries = lines.map(({ entry }) => entry);
  const id = randomUUID();
  // Both id fields hold the same new id. Entries whose type starts with Offer, such as
  // OfferDiscount, are left out of what can be ordered again. Without delivery fees the order has
  // no delivery.
  return {
    guestId: guest.id,
    deals,
    orxOrderId: id,
    _id: id,
    status: 'PRICE_REQUESTED',
    createdAt: now.toISOString(),
    updatedAt: now.toISOString(),
    cart: {
      ...totals,
      cartEntries: entries,
      reorderCartEntries: entries.filter(({ type }) => !type.startsWith('Offer')),
      unavailableCartEntries: unavailable,
      posVendor: input.posVendor,
      serviceMode,
      storeAddress: addressOf(store),
      storeId: store.number,
    },
    delivery: deliveryFees && draftDelivery(request, deliveryFees),
  };
}
