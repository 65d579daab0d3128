/*
 * Checks which heading and button orderInProgress chooses for an order, or that it returns null
 * when there is nothing to show. The helpers build orders by their age in minutes, so that rows
 * can stand just before and just at a time limit.
 */
import { orderInProgress } from './orderInProgress';

/**
 * The ages are fixed when the table is built, so an order at 10 minutes is at least that old when
 * its test runs.
 */
const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
const pickup = (minutes: number, fireOrderIn = 0) =>
  ({ updatedAt: ago(minutes), fireOrderIn, cart: { serviceMode: 'TAKEOUT' } }) as const;
/**
 * The type parameter keeps the status a literal, since a plain string wouldn't fit the type of the
 * state.
 */
const delivery = <Status extends string>(status: Status) =>
  ({ updatedAt: ago(1), cart: { serviceMode: 'DELIVERY' }, delivery: { status } }) as const;
/**
 * A negative number lies ahead: -120 is an order to be picked up in two hours.
 */
const awaited = (minutes: number) => ({
  curbsidePickupOrderId: 'a',
  curbsidePickupOrderTimePlaced: ago(minutes),
});

// A delay lengthens the limit of 10 minutes for pickups. With 900 seconds of fireOrderIn and 300
// of fireOrderAhead that is (900 + 300) / 60 = 20 more, so the tile shows at 29 minutes and is
// gone at 30. Without fireOrderIn the 300 don't count, which the row at 10 minutes checks.
test.each<[string, Parameters<typeof orderInProgress>[0], string[] | null]>([
  ['a pickup at 9 minutes', { recentOrder: pickup(9) }, ['orderPlaced', 'details']],
  ['a pickup at 10 minutes', { recentOrder: pickup(10), fireOrderAhead: 300 }, null],
  ['a pickup for later', { recentOrder: pickup(29, 900), fireOrderAhead: 300 }, ['orderPlaced', 'details']],
  ['a pickup for later, after that', { recentOrder: pickup(30, 900), fireOrderAhead: 300 }, null],
  ['a refund', { recentOrder: { ...pickup(1), status: 'REFUND_SUCCESSFUL' } }, null],
  ['catering', { recentOrder: { ...pickup(1), cart: { serviceMode: 'CATERING_PICKUP' } } }, null],
  [
    'a courier at the store',
    { recentOrder: delivery('DRIVER_AT_STORE') },
    ['deliveryOrderBeingPrepared', 'track'],
  ],
  ['a courier on the way', { recentOrder: delivery('ORDER_PICKED_UP') }, ['deliveryDriverEnroute', 'track']],
  ['a delivered order', { recentOrder: delivery('ORDER_DROPPED_OFF') }, ['deliveryDelivered', 'details']],
  [
    'one long delivered',
    { recentOrder: delivery('ORDER_DROPPED_OFF'), isDeliveryOrderCompleted: true },
    null,
  ],
  [
    'an order that awaits the guest, whatever was ordered before',
    { recentOrder: delivery('ORDER_PICKED_UP'), ...awaited(59) },
    ['serviceModeDetailsCurbsideHeader', 'confirmArrival'],
  ],
  ['one for later', awaited(-120), ['serviceModeDetailsCurbsideHeader', 'confirmArrival']],
  ['one for which nobody has come', awaited(60), null],
])('says of %s', (_name, state, expected) => {
  const content = orderInProgress(state);
  expect(content && [content.headingId, content.buttonContentTextId]).toEqual(expected);
});
