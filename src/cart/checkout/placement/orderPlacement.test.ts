import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { OrderStatus } from '@/core/constants/ordering';
import { pause } from '@/core/utils/general';
import noop from '@/core/utils/noop';
import type { ServerOrder } from '../../model/order/serverOrder';
import { getFate, OrderFailedError, OrderUnknownError } from './orderFate';
import { type Attempt, createOrderPlacement, type SendCommit, type SentOrder } from './orderPlacement';

const lost = new Error('Network request failed');
const noCard = new Error('The card vault can’t be reached');
const coded = (code: string) =>
  new CombinedGraphQLErrors({ errors: [{ message: code, extensions: { code } }] });
const stoppedBySignOut = new CombinedGraphQLErrors({
  errors: [{ message: 'Cancelled', path: ['CommitOrder'], extensions: { requestCancelled: true } }],
});
const orderIn = (status: string, serviceMode = 'TAKEOUT', deliveryStatus?: string) =>
  ({ status, cart: { serviceMode }, delivery: deliveryStatus && { status: deliveryStatus } }) as ServerOrder;

function start(leftOver: SentOrder | null = null) {
  const world = {
    status: 'PRICE_SUCCESSFUL' as OrderStatus,
    isOnline: true,
    isInForeground: true,
    sent: leftOver,
  };
  const services = {
    sentOrder: {
      get: () => world.sent,
      set: (sent: SentOrder | null) => void Object.assign(world, { sent }),
    },
    getCartIds: () => ['coffee'],
    readOrder: jest.fn(async () => (world.isOnline ? orderIn(world.status) : Promise.reject(lost))),
    showOrder: jest.fn(),
    onPlaced: jest.fn(),
    onFailed: jest.fn(),
    isInForeground: () => world.isInForeground,
  };
  const placement = createOrderPlacement(services);
  /** Gives the error with which the attempt has ended, if any. */
  async function order(send: SendCommit, waitMs = 5000, orxOrderId = 'first') {
    const end = placement.attempt(({ commit }) => commit(orxOrderId, send)).catch((error) => error);
    await jest.advanceTimersByTimeAsync(waitMs);
    return end;
  }
  return { world, placement, order, ...services };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['uncommitted', orderIn('PRICE_SUCCESSFUL')],
  ['accepted', orderIn('PAYMENT_REQUESTED')],
  ['accepted', orderIn('INSERT_SUCCESSFUL', 'DELIVERY', 'QUOTE_SUCCESSFUL')],
  ['accepted', orderIn('PAYMENT_REVIEW')],
  ['placed', orderIn('INSERT_SUCCESSFUL', 'DELIVERY', 'ORDER_PICKED_UP')],
  ['placed', orderIn('CATERING_PLACED', 'CATERING_PICKUP')],
  ['failed', orderIn('INSERT_SUCCESSFUL', 'DELIVERY', 'ORDER_ERROR')],
  ['failed', orderIn('PAYMENT_ERROR', 'CATERING_PICKUP')],
])('takes an order for %s: %j', (fate, order) => expect(getFate(order)).toBe(fate));

it('sends one commit for two taps, shows the order, and finishes it only when the store has it', async () => {
  const { world, order, showOrder, onPlaced, readOrder } = start();
  const send = jest.fn(async () => {
    expect(world.sent?.orxOrderId).toBe('first');
    world.status = 'INSERT_REQUESTED';
    return orderIn(world.status);
  });
  expect(await Promise.all([order(send), order(send)])).toEqual([undefined, undefined]);
  expect([send, showOrder, onPlaced].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 0]);

  Object.assign(world, { status: 'INSERT_SUCCESSFUL', isInForeground: false });
  readOrder.mockClear();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(readOrder).not.toHaveBeenCalled();
  world.isInForeground = true;
  await jest.advanceTimersByTimeAsync(10_000);
  expect([readOrder, showOrder, onPlaced].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);
  expect(onPlaced).toHaveBeenCalledWith(orderIn('INSERT_SUCCESSFUL'), ['coffee']);
  expect(world.sent).toBeNull();
});

it.each<[string, SendCommit, unknown]>([
  ['a refusal', () => Promise.reject(coded('PAYMENTS_DECLINED_ERROR')), CombinedGraphQLErrors],
  ['the app’s own refusal', () => Promise.reject(stoppedBySignOut), CombinedGraphQLErrors],
  ['a failed order', async () => orderIn('PAYMENT_ERROR'), OrderFailedError],
])('takes %s at its word', async (_, send, kind) => {
  const { world, order, placement, readOrder, showOrder } = start();
  expect(await order(send)).toBeInstanceOf(kind);
  expect([placement.getPhase(), world.sent, readOrder.mock.calls, showOrder.mock.calls]).toEqual([
    'failed',
    null,
    [],
    [],
  ]);
});

it.each<[string, () => Promise<never>]>([
  ['a lost connection', () => Promise.reject(lost)],
  ['a server’s own failure', () => Promise.reject(coded('INTERNAL_SERVER_ERROR'))],
  ['silence', () => new Promise(() => {})],
])('finds the order after %s', async (_, answer) => {
  const { world, order, showOrder, onPlaced } = start();
  world.status = 'INSERT_SUCCESSFUL';
  expect(await order(answer, 31_000)).toBeUndefined();
  expect([showOrder.mock.calls, onPlaced.mock.calls.length]).toEqual([[['first']], 1]);
});

it('shows an order again that the store refuses, because the guest may have left its page', async () => {
  const { world, order, showOrder, onPlaced } = start();
  await order(async () => {
    world.status = 'INSERT_REQUESTED';
    return orderIn(world.status);
  });
  expect(showOrder).toHaveBeenCalledTimes(1);
  world.status = 'INSERT_ERROR';
  await jest.advanceTimersByTimeAsync(10_000);
  expect([showOrder, onPlaced].map(({ mock }) => mock.calls.length)).toEqual([2, 0]);
  expect(world.sent).toBeNull();
});

it('tells of a refusal after a state that this version doesn’t know, and keeps the cart until then', async () => {
  const { world, order, showOrder, onPlaced } = start();
  await order(async () => {
    world.status = 'PAYMENT_REVIEW' as OrderStatus;
    return orderIn(world.status);
  });
  world.status = 'PAYMENT_ERROR';
  await jest.advanceTimersByTimeAsync(10_000);
  expect([showOrder, onPlaced].map(({ mock }) => mock.calls.length)).toEqual([2, 0]);
});

/** The phone's clock goes on meanwhile, and its timers don't. */
const sleep = () => jest.setSystemTime(Date.now() + 3 * 60 * 60_000);

it.each<[string, (attempt: Attempt) => void, object | undefined]>([
  ['before anything was paid', sleep, { hasReloaded: false }],
  ['during a reload', ({ enter }) => [enter('reloading'), sleep()], { hasReloaded: true }],
  [
    'after a wallet has paid for the reload',
    ({ enter }) => [enter('sheetOpen'), sleep(), enter('reloading'), sleep()],
    { hasReloaded: true },
  ],
  ['while a wallet’s sheet waited for the guest', ({ enter }) => [enter('sheetOpen'), sleep()], undefined],
])('orders hours later only if the guest has just paid: the phone slept %s', async (_, wait, failure) => {
  const { placement } = start();
  const send = jest.fn(async () => orderIn('INSERT_REQUESTED'));
  const steps = async (attempt: Attempt) => {
    wait(attempt);
    await attempt.commit('first', send);
  };
  const error = await placement.attempt(steps).catch((reason) => reason);
  expect([{ ...error }, send.mock.calls.length]).toEqual(failure ? [failure, 0] : [{}, 1]);
});

it('moves no money for an order that the phone has slept over', async () => {
  const end = start().placement.attempt(async ({ enter }) => [sleep(), enter('reloading')]);
  await expect(end).rejects.toMatchObject({ hasReloaded: false });
});

it('finds an order whose answer was lost while the phone slept', async () => {
  const { world, order, showOrder } = start();
  world.status = 'INSERT_SUCCESSFUL';
  const loseAnswer = async () => {
    sleep();
    throw lost;
  };
  expect(await order(loseAnswer)).toBeUndefined();
  expect(showOrder.mock.calls).toEqual([['first']]);
});

it('knows when the money has stayed on the KelmCard: after a refusal, and not while the outcome is unknown', async () => {
  const { world, placement } = start();
  const payWithKelmCard = async (failure: Error) => {
    const steps = ({ commit }: Attempt) => commit('first', () => Promise.reject(failure));
    placement.attempt(steps, { withKelmCard: true }).catch(noop);
    await jest.advanceTimersByTimeAsync(5000);
    return placement.isMoneyOnKelmCard();
  };
  expect(await payWithKelmCard(coded('PAYMENTS_ERROR'))).toBe(true);
  expect(await payWithKelmCard(lost)).toBe(false);
  world.status = 'INSERT_ERROR';
  await jest.advanceTimersByTimeAsync(2000);
  expect(['first', 'another'].map(placement.isMoneyOnKelmCard)).toEqual([true, false]);
});

it.each<[string, OrderStatus, number]>([
  ['never arrived', 'PRICE_SUCCESSFUL', 120_000],
  ['has failed', 'INSERT_ERROR', 0],
])(
  'doesn’t speak of the money for an earlier order that %s when a reload for the next one is refused',
  async (_, status, wait) => {
    const { world, placement } = start({ orxOrderId: 'first', sentAt: Date.now(), paysWithKelmCard: true });
    world.status = status;
    await jest.advanceTimersByTimeAsync(wait);
    await expect(placement.attempt(() => Promise.reject(noCard), { withKelmCard: true })).rejects.toBe(
      noCard,
    );
    expect([world.sent, placement.isMoneyOnKelmCard()]).toEqual([null, false]);
  },
);

it('doesn’t call a commit failed that hasn’t arrived, and notices when it comes late', async () => {
  const { world, order, showOrder } = start();
  expect(await order(() => Promise.reject(lost))).toBeInstanceOf(OrderUnknownError);
  expect(showOrder).not.toHaveBeenCalled();
  world.status = 'INSERT_REQUESTED';
  await jest.advanceTimersByTimeAsync(2000);
  expect(showOrder).toHaveBeenCalledWith('first');
});

it('passes on a server’s own failure that has left the order uncommitted', async () => {
  const failure = coded('INTERNAL_SERVER_ERROR');
  expect(await start().order(() => Promise.reject(failure))).toBe(failure);
});

it.each<[string, (attempt: Attempt) => Promise<unknown>]>([
  [
    'a server’s own failure',
    ({ commit }) => commit('first', () => Promise.reject(coded('INTERNAL_SERVER_ERROR'))),
  ],
  ['a refusal', ({ commit }) => commit('first', () => Promise.reject(coded('PAYMENTS_DECLINED_ERROR')))],
  ['a step before its commit', () => Promise.reject(noCard)],
])(
  'doesn’t call the order failed for %s on a second try, while the first may still arrive',
  async (_, steps) => {
    const { world, order, placement, showOrder } = start();
    await order(() => Promise.reject(lost));
    const end = placement.attempt(steps).catch((error) => error);
    await jest.advanceTimersByTimeAsync(5000);
    expect(await end).toBeInstanceOf(OrderUnknownError);

    world.status = 'INSERT_REQUESTED';
    await jest.advanceTimersByTimeAsync(2000);
    expect(showOrder.mock.calls).toEqual([['first']]);
  },
);

it('asks whether the guest means to order again, though an earlier try is still open', async () => {
  const { world, order, placement, showOrder } = start();
  await order(() => Promise.reject(lost));
  const question = coded('COMMIT_ORDER_COOLING_PERIOD');
  const wrapped = new Error('The commit has failed', { cause: question });
  expect(await order(() => Promise.reject(question))).toBe(question);
  expect(await placement.attempt(() => Promise.reject(wrapped)).catch((error) => error)).toBe(wrapped);

  const refuseBecauseOfTheFirst = () => {
    world.status = 'INSERT_REQUESTED';
    return Promise.reject(question);
  };
  expect(await order(refuseBecauseOfTheFirst)).toBeUndefined();
  expect(showOrder.mock.calls).toEqual([['first']]);
});

it('tells why a second try has stopped, once the first can’t arrive any more', async () => {
  const { order, placement } = start();
  await order(() => Promise.reject(lost));
  const end = placement
    .attempt(() => pause(60_000).then(() => Promise.reject(noCard)))
    .catch((error) => error);
  await jest.advanceTimersByTimeAsync(61_000);
  expect(await end).toBe(noCard);
});

it('shows the first try’s order when that has arrived while the second failed', async () => {
  const { world, order, placement, showOrder } = start();
  await order(() => Promise.reject(lost));
  const end = placement.attempt(() => {
    world.status = 'INSERT_REQUESTED';
    return Promise.reject(noCard);
  });
  expect([await end, showOrder.mock.calls]).toEqual([undefined, [['first']]]);
});

it.each<[string, OrderStatus, number]>([
  ['arrives', 'INSERT_REQUESTED', 0],
  ['never does', 'PRICE_SUCCESSFUL', 1],
])(
  'holds back a newly priced order while the first commit is on its way, which %s',
  async (_, status, sent) => {
    const { world, order } = start();
    await order(() => Promise.reject(lost));
    const second = jest.fn(async () => orderIn('INSERT_REQUESTED'));
    const end = order(second, 0, 'second');
    await jest.advanceTimersByTimeAsync(40_000);
    expect(second).not.toHaveBeenCalled();
    world.status = status;
    await jest.advanceTimersByTimeAsync(20_000);
    expect(await end).toBeUndefined();
    expect(second).toHaveBeenCalledTimes(sent);
  },
);

it('sends no second order while the first one’s end is unknown, nor once it is found', async () => {
  const { world, order, showOrder } = start();
  Object.assign(world, { isOnline: false, status: 'INSERT_SUCCESSFUL' });
  expect(await order(() => Promise.reject(lost))).toBeInstanceOf(OrderUnknownError);
  const second = jest.fn();
  expect(await order(second, 0, 'second')).toBeInstanceOf(OrderUnknownError);
  world.isOnline = true;
  expect(await order(second, 0, 'second')).toBeUndefined();
  expect([second.mock.calls, showOrder.mock.calls]).toEqual([[], [['first']]]);
});

const DAYS_AGO = 5 * 24 * 60 * 60_000;

it.each<[OrderStatus, number, { shown: number; placed: number }]>([
  ['UPDATE_SUCCESSFUL', 0, { shown: 1, placed: 1 }],
  ['INSERT_ERROR', 0, { shown: 1, placed: 0 }],
  ['PRICE_SUCCESSFUL', 0, { shown: 0, placed: 0 }],
  // Its page would greet the guest as if it were being made.
  ['UPDATE_SUCCESSFUL', DAYS_AGO, { shown: 0, placed: 1 }],
  ['PAYMENT_REQUESTED', DAYS_AGO, { shown: 0, placed: 1 }],
  ['INSERT_ERROR', DAYS_AGO, { shown: 1, placed: 0 }],
  ['PAYMENT_REQUESTED', Number.NaN, { shown: 0, placed: 1 }],
])('settles an order that the last run left, found in %s after %i ms', async (status, age, expected) => {
  const { world, placement, showOrder, onPlaced } = start({ orxOrderId: 'first', sentAt: Date.now() - age });
  world.status = status;
  void placement.watch();
  await jest.advanceTimersByTimeAsync(70_000);
  expect({ shown: showOrder.mock.calls.length, placed: onPlaced.mock.calls.length }).toEqual(expected);
  expect([world.sent, jest.getTimerCount()]).toEqual([null, 0]);
});

it('opens the page of an order however old, if the guest waits to hear of it or orders again', async () => {
  const { world, order, showOrder } = start();
  await order(() => Promise.reject(lost));
  world.status = 'INSERT_SUCCESSFUL';
  sleep();
  await jest.advanceTimersByTimeAsync(2000);
  expect(showOrder.mock.calls).toEqual([['first']]);

  const later = start({ orxOrderId: 'first', sentAt: Date.now() - DAYS_AGO });
  later.world.status = 'INSERT_SUCCESSFUL';
  const send = jest.fn();
  await later.order(send, 0, 'second');
  expect([send.mock.calls, later.showOrder.mock.calls]).toEqual([[], [['first']]]);
});
