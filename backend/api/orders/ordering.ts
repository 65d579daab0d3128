/*
 * Takes an order from a priced cart to the kitchen by changing one Order object that stays in
 * world.orders. priceOrder stores a draft and settles its price status on the world's clock;
 * commitOrder demands that status, takes the payment and lets startOrder plan the later steps.
 * fireOrder swaps that plan for another while the kitchen hasn't begun. Bad requests throw,
 * whereas a closed store or a failure that was asked for shows in the order's status.
 */
import { randomUUID } from 'node:crypto';
import type {
  CartEntryInput,
  CommitDeliveryInput,
  CommitOrderInput,
  Delivery,
  DeliveryStatus,
  PriceDeliveryInput,
  PriceOrderInput,
} from '../../../src/api/main/generated/schema.ts';
import type { TieredDeliveryFees } from '../../../src/core/flags/flagValues.ts';
import { LaunchDarklyFlag } from '../../../src/core/flags/launchDarklyFlag.ts';
import { apiError } from '../../servers/serverContext.ts';
import type { OrderFailure } from '../../world/books/orders.ts';
import type { Guest } from '../../world/guests.ts';
import type { Order } from '../../world/orders.ts';
import { findStore, type StoreSeed } from '../../world/stores.ts';
import type { World } from '../../world/world.ts';
import { badInput, notFound } from '../errors.ts';
import { dealsStillHold } from '../loyalty/deals.ts';
import { toCardType } from '../payments/cardBrands.ts';
import { confirmTender, findRefusal, readTender, type Tender } from '../payments/tender.ts';
import { quoteDelivery } from '../restaurants/deliveryQuote.ts';
import { takesOrders } from '../restaurants/openingHours.ts';
import { addressOf, draftOrder, isDelivered } from './draftOrder.ts';
import { canBeMadeAt } from './kitchenHours.ts';
import { stepsAfterCommit } from './lifeCycle.ts';
import { planSteps, startOrder, takeStep } from './progress.ts';

const PRICING_MS = 600;
const COOLING_PERIOD_MS = 60_000;
const MAX_QUANTITY = 99;

/**
 * Checks the whole tree of children, where null or missing children count as none. Zero passes
 * here, so a child may have quantity 0.
 */
const isCountable = ({ quantity, children }: CartEntryInput): boolean =>
  Number.isInteger(quantity) &&
  quantity >= 0 &&
  quantity <= MAX_QUANTITY &&
  (children ?? []).every(isCountable);

function checkPriceInput(input: PriceOrderInput, delivery: PriceDeliveryInput | null | undefined): void {
  if (input.cartEntries.length === 0) throw badInput('The cart is empty');
  // A line of the cart itself needs at least one, unlike the children that isCountable lets
  // through with 0.
  const isOrdered = (entry: CartEntryInput) => entry.quantity > 0 && isCountable(entry);
  if (!input.cartEntries.every(isOrdered)) throw badInput('Invalid quantity');
  // The delivery details matter just for an order that is brought; for others they aren't looked
  // at.
  if (!isDelivered(input)) return;
  if (!delivery) throw badInput('Missing delivery address');
  if (!delivery.dropoff.phoneNumber) throw apiError('MISSING_PHONE_NUMBER', 400);
  if ((delivery.tipCents ?? 0) < 0) throw badInput('Invalid tip');
}

/**
 * Splits the failures into two phases. The comparison with true turns a missing deliveryStatus
 * into false, so that nextFailure can compare the result with isPricing.
 */
const happensInPricing = ({ status, deliveryStatus }: OrderFailure) =>
  status === 'PRICE_ERROR' || deliveryStatus?.startsWith('QUOTE_') === true;

/** Takes the next failure that a test or developer has asked for, if it can happen in this phase. */
function nextFailure({ books }: World, isPricing: boolean): OrderFailure | undefined {
  // The first failure of this phase is taken out of the list, so it strikes once; those of the
  // other phase keep their place.
  const index = books.orders.failures.findIndex((failure) => happensInPricing(failure) === isPricing);
  return index < 0 ? undefined : books.orders.failures.splice(index, 1)[0];
}

function finishPricing(world: World, order: Order, deliveryStatus: DeliveryStatus | undefined): void {
  const status = order.cart.cartEntries.length > 0 ? 'PRICE_SUCCESSFUL' : 'PRICE_ERROR';
  // The failure is spread last to override the regular outcome. One with just a QUOTE_ status
  // leaves the price successful, and checkCommit then refuses the order for its delivery.
  takeStep(order, { status, deliveryStatus, ...nextFailure(world, true) }, world.clock.now());
}

/** The answer comes at once, the prices a moment later. */
export function priceOrder(
  world: World,
  guest: Guest,
  input: PriceOrderInput,
  delivery?: PriceDeliveryInput | null,
): Order {
  const store = findStore(input.storeId);
  if (!store) throw notFound('Store');
  checkPriceInput(input, delivery);
  const order = draftOrder({
    guest,
    store,
    input,
    delivery,
    feeTiers: world.flags.all()[LaunchDarklyFlag.TIERED_DELIVERY_FEES] as TieredDeliveryFees,
    sumsUpDiscounts: world.harder.has('allDiscounts'),
    now: world.clock.now(),
  });
  // Newest first, the order in which listOrders pages through them.
  world.orders.unshift(order);
  const quote = delivery && quoteDelivery(delivery.dropoff, addressOf(store)).status;
  // The timer changes the same object that is returned now, so a later query by its id sees the
  // prices' status.
  world.clock.after(PRICING_MS, () => finishPricing(world, order, quote ?? undefined));
  return order;
}

/**
 * Another guest's order gives the same error as an unknown id.
 */
export function findOwnOrder({ orders }: World, guest: Guest, id: string): Order {
  const order = orders.find(({ orxOrderId, guestId }) => orxOrderId === id && guestId === guest.id);
  if (!order) throw notFound('Order');
  return order;
}

function checkCoolingPeriod({ orders, clock }: World, guest: Guest): void {
  const since = clock.now().getTime() - COOLING_PERIOD_MS;
  // An order committed exactly 60 seconds ago no longer counts. Commits that were turned down
  // don't count either, as they leave committedAt unset.
  const isRecent = ({ guestId, committedAt }: Order) =>
    guestId === guest.id && committedAt !== undefined && committedAt.getTime() > since;
  if (orders.some(isRecent)) throw apiError('COMMIT_ORDER_COOLING_PERIOD', 409);
}

function setTip({ cart }: Order, delivery: Delivery, tipCents: number): void {
  if (tipCents < 0) throw badInput('Invalid tip');
  // Just the difference is added, so a repeated commit doesn't add the tip twice: going from 300
  // to 500 raises the total by 200. The old tip must be read before it is overwritten.
  cart.totalCents += tipCents - delivery.tipCents;
  delivery.tipCents = tipCents;
}

const cardTypeOf = (tender: Tender, guest: Guest): string => {
  if (tender.kind === 'cash') return 'CASH';
  if (tender.kind !== 'stored') return tender.cardType;
  // A stored tender that isn't among the guest's cards is shown as prepaid.
  const card = guest.wallet.cards.find(({ id }) => id === tender.id);
  return card ? toCardType(card.brand) : 'PREPAID';
};

/**
 * Throws before anything is deducted, so a refused payment leaves the balances as they were.
 */
function pay(world: World, guest: Guest, store: StoreSeed, order: Order, input: CommitOrderInput): void {
  const tender = confirmTender(world, readTender(input), input);
  const { totalCents, serviceMode } = order.cart;
  const refusal = findRefusal(tender, {
    wallet: guest.wallet,
    totalCents,
    serviceMode,
    takesKelmCards: store.takesKelmCards,
    now: world.clock.now(),
  });
  // A missing tender without a refusal of its own gets the general error.
  if (refusal || !tender) throw apiError(refusal ?? 'PAYMENTS_DETAILS_ERROR', 400);
  const kelmCard = tender.kind === 'stored' && guest.wallet.kelmCards.find(({ id }) => id === tender.id);
  if (kelmCard) {
    kelmCard.balance -= totalCents;
    // giveBack finds the card by this id if the order fails later, and puts the total back on it.
    order.kelmCardId = kelmCard.id;
  }
  order.cart.payment = { cardType: cardTypeOf(tender, guest) };
}

/** A catering order's store answers by a link of its own. */
function tellStore({ outbox }: World, order: Order, storeEmail: string): void {
  // The cateringOrder query looks the order up by this token, which the mail carries as its code.
  order.storeToken = randomUUID();
  outbox.send({
    kind: 'email',
    to: storeEmail,
    subject: `Catering order ${order.orderNumberFormatted}`,
    text: `A catering order over ${(order.cart.totalCents / 100).toFixed(2)} dollars awaits your answer.`,
    code: order.storeToken,
  });
}

/** Newest first; the same address again replaces the earlier one. */
function saveAddress({ details }: Guest, address: NonNullable<CommitDeliveryInput['dropoff']>): void {
  // Null and undefined both join as empty text, so a missing second line matches either way.
  // Differences in case or spacing make another address.
  const keyOf = ({ addressLine1, addressLine2, zip }: typeof address) =>
    [addressLine1, addressLine2, zip].join();
  const others = details.deliveryAddresses?.filter((other) => keyOf(other) !== keyOf(address)) ?? [];
  details.deliveryAddresses = [{ ...address }, ...others];
}

function checkCommit(world: World, guest: Guest, order: Order, input: CommitOrderInput): void {
  // Also stops an order whose prices are still to come, and one that an earlier commit has set to
  // a failed status.
  if (order.status !== 'PRICE_SUCCESSFUL') throw badInput('The order has no valid price');
  if (order.delivery && order.delivery.status !== 'QUOTE_SUCCESSFUL')
    throw badInput('Nobody can deliver there');
  if (order.cart.unavailableCartEntries.length > 0) throw badInput('Some of the items are unavailable');
  // Time passes between pricing and commit, in which another order may have used the same deal.
  if (!dealsStillHold(guest, order.deals)) throw badInput('An offer or the points have been used since');
  if (!input.skipCoolingPeriod) checkCoolingPeriod(world, guest);
}

/** Bad payment details are refused at once; what goes wrong later shows in the order's status. */
export function commitOrder(
  world: World,
  guest: Guest,
  input: CommitOrderInput,
  delivery?: CommitDeliveryInput | null,
): Order {
  const order = findOwnOrder(world, guest, input.orxOrderId);
  // A second tap must not pay a second time.
  if (order.committedAt) return order;
  checkCommit(world, guest, order, input);
  const store = findStore(order.cart.storeId);
  const now = world.clock.now();
  // Taken after checkCommit, so a commit refused there doesn't use up the failure.
  const { isLate, ...failure } = nextFailure(world, false) ?? {};
  const fireOrderIn = Math.max(input.fireOrderIn ?? 0, 0);
  // The store's hours and the menu's day parts are judged at the kitchen's start: an order placed
  // now for 1800 seconds later needs the store to be open in half an hour.
  const start = new Date(now.getTime() + fireOrderIn * 1000);
  const isTaken =
    store && takesOrders(world, store, order.cart.serviceMode) && canBeMadeAt(store, order, start);
  // An early failure or a store that can't make the order ends it here, unpaid. The new status
  // bars another commit, so the guest has to price again. A late failure, or one of the delivery
  // alone, goes on to payment.
  if (!isTaken || (failure.status && !isLate)) {
    takeStep(order, { status: failure.status ?? 'VALIDATION_ERROR' }, now);
    return order;
  }
  // The tip has to be settled before pay reads the total.
  if (order.delivery && delivery) {
    order.delivery.instructions = delivery.instructions;
    setTip(order, order.delivery, delivery.tipCents ?? order.delivery.tipCents);
  }
  pay(world, guest, store, order, input);
  if (delivery?.shouldSave && delivery.dropoff) saveAddress(guest, delivery.dropoff);
  // Set after the payment, so that a refused one can be tried again. startOrder and fireOrder
  // count their times from createdAt, which therefore has to be set before them.
  order.committedAt = now;
  order.createdAt = now.toISOString();
  takeStep(order, { status: 'INSERT_REQUESTED' }, now);
  startOrder(world, order, fireOrderIn);
  // This comes after startOrder because planSteps calls off the plan made there. The failure's
  // status replaces INSERT_SUCCESSFUL; a failure of the delivery alone keeps it.
  if (failure.status || failure.deliveryStatus)
    planSteps(world, order, [{ after: 2, status: 'INSERT_SUCCESSFUL', ...failure }]);
  // The mail quotes the order number that startOrder has set.
  if (input.storeEmail) tellStore(world, order, input.storeEmail);
  return order;
}

/** Sets when the kitchen begins, in seconds after the order's placing; it can't any more once it has begun. */
export function fireOrder(world: World, guest: Guest, id: string, timeInSeconds: number): Order {
  const order = findOwnOrder(world, guest, id);
  const now = world.clock.now();
  const elapsed = (now.getTime() - new Date(order.createdAt).getTime()) / 1000;
  const isAtStore = order.status === 'INSERT_SUCCESSFUL' || order.status === 'UPDATE_SUCCESSFUL';
  // An order without a delay can't be moved, as its elapsed time is at least 0 from the beginning.
  // UPDATE_SUCCESSFUL is let in so that the time can be changed more than once.
  if (!isAtStore || elapsed >= (order.fireOrderIn ?? 0)) {
    throw badInput('The order has been started');
  }
  if (timeInSeconds < 0) throw badInput('Invalid time');
  order.fireOrderIn = timeInSeconds;
  takeStep(order, { status: 'UPDATE_SUCCESSFUL' }, now);
  // Steps count from the commit, and a time already past means now. With 600 seconds elapsed and
  // 300 asked for, the start is 600 and a driver is assigned at 660, which is 60 seconds from now.
  const steps = stepsAfterCommit(order.cart.serviceMode, Math.max(timeInSeconds, elapsed));
  // Without this, the step at 2 seconds would be planned again and set the status back to
  // INSERT_SUCCESSFUL.
  const ahead = steps.filter(({ after }) => after > elapsed);
  planSteps(
    world,
    order,
    ahead.map((step) => ({ ...step, after: step.after - elapsed })),
  );
  return order;
}
