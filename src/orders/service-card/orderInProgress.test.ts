import { orderInProgress } from './orderInProgress';

const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();
const pickup = (minutes: number, fireOrderIn = 0) =>
  ({ updatedAt: ago(minutes), fireOrderIn, cart: { serviceMode: 'TAKEOUT' } }) as const;
const delivery = <Status extends string>(status: Status) =>
  ({ updatedAt: ago(1), cart: { serviceMode: 'DELIVERY' }, delivery: { status } }) as const;
const curbside = { curbsidePickupOrderId: 'a', curbsidePickupOrderTimePlaced: ago(30) };

test.each<[string, Parameters<typeof orderInProgress>[0], string[] | null]>([
  ['a fresh pickup', { recentOrder: pickup(5) }, ['orderPlaced', 'details']],
  ['an old pickup', { recentOrder: pickup(11), fireOrderAhead: 300 }, null],
  ['a pickup for later', { recentOrder: pickup(25, 900), fireOrderAhead: 300 }, ['orderPlaced', 'details']],
  [
    'a courier at the store',
    { recentOrder: delivery('DRIVER_AT_STORE') },
    ['deliveryOrderBeingPrepared', 'track'],
  ],
  ['a courier on the way', { recentOrder: delivery('ORDER_PICKED_UP') }, ['deliveryDriverEnroute', 'track']],
  ['a delivered order', { recentOrder: delivery('ORDER_DROPPED_OFF') }, ['deliveryDelivered', 'details']],
  [
    'a curbside order after a completed delivery',
    { recentOrder: delivery('ORDER_DROPPED_OFF'), isDeliveryOrderCompleted: true, ...curbside },
    ['serviceModeDetailsCurbsideHeader', 'confirmArrival'],
  ],
  [
    'catering',
    { recentOrder: { ...pickup(1), cart: { serviceMode: 'CATERING_PICKUP' } }, ...curbside },
    null,
  ],
])('fills the card for %s', (_name, state, expected) => {
  const content = orderInProgress(state);
  expect(content && [content.headingId, content.buttonContentTextId]).toEqual(expected);
});
