import { calcEtaRange, chooseOrderAction, deliveryCompleteTimeout, postOrderTimeout } from './orderTimes';

const noon = new Date('2026-03-02T12:00:00Z');
const inMinutes = (minutes: number) => new Date(noon.getTime() + minutes * 60_000).toISOString();

beforeEach(() => jest.useFakeTimers({ now: noon }));
afterEach(() => jest.useRealTimers());

test.each([
  [9.99, true, false],
  [10, false, false],
  [10.99, false, false],
  [11, false, true],
])('counts %d minutes ago in whole minutes against a limit of ten', (minutes, isWithin, isBeyond) => {
  expect(postOrderTimeout(inMinutes(-minutes), 10)).toBe(isWithin);
  expect(deliveryCompleteTimeout(inMinutes(-minutes), 10)).toBe(isBeyond);
});

test.each([
  ['ORDER_DROPPED_OFF', { arrivalTime: inMinutes(20) }, 'delivered'],
  ['DRIVER_ASSIGNED', null, 'calculating'],
  ['DRIVER_ASSIGNED', { arrivalTime: inMinutes(20), beforeTime: inMinutes(35) }, '35 minutes'],
  ['DRIVER_ASSIGNED', { arrivalTime: inMinutes(40), beforeTime: inMinutes(35) }, '40 minutes'],
  ['ORDER_PICKED_UP', { arrivalTime: inMinutes(20), beforeTime: inMinutes(35) }, '20 minutes'],
  ['ORDER_CREATED', { beforeTime: inMinutes(10) }, '10 minutes'],
  ['ORDER_PICKED_UP', { beforeTime: inMinutes(10) }, 'calculating'],
  ['ORDER_CREATED', { arrivalTime: 'soon', beforeTime: inMinutes(10) }, '10 minutes'],
  ['ORDER_CREATED', { arrivalTime: inMinutes(10), beforeTime: 'soon' }, 'calculating'],
  ['ORDER_CREATED', { beforeTime: inMinutes(-1) }, 'calculating'],
] as const)('tells the arrival at %s with %j', (status, dropoff, text) => {
  expect(calcEtaRange({ delivered: 'delivered', calculatingEta: 'calculating' }, 'en', status, dropoff)).toBe(
    text,
  );
});

test.each([
  ['DELIVERY', { delivery: { status: 'ORDER_CREATED' } }, 'track'],
  ['DELIVERY', { delivery: { status: 'ORDER_TIMEOUT' } }, 'reorder'],
  ['DELIVERY', { delivery: { status: 'ORDER_DROPPED_OFF' } }, 'reorder'],
  ['DELIVERY', {}, 'reorder'],
  ['TAKEOUT', {}, 'finish'],
  ['CURBSIDE', {}, 'finish'],
  ['EAT_IN', {}, 'reorder'],
  ['TAKEOUT', { fireOrderIn: 60 }, 'reorder'],
  ['TAKEOUT', { status: 'UPDATE_SUCCESSFUL' }, 'reorder'],
] as const)('chooses the action of a %s order with %j', (serviceMode, changes, action) => {
  const order = { createdAt: inMinutes(-2), fireOrderIn: 300, status: 'INSERT_SUCCESSFUL' } as const;
  expect(chooseOrderAction({ ...order, cart: { serviceMode }, ...changes }, noon)).toBe(action);
});
