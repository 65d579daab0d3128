/*
 * Runs the pricing client against scripted order states under fake timers, and checks when it
 * reads, what it publishes and which request may still write. One name serves as store id, order
 * id and fingerprint, so the published state shows which cart it came from. Time moves only when a
 * test advances it.
 */
import { polledOrder } from '#tests/cartFixtures';
import type { PriceOrderMutationVariables } from '@/api/main/generated/orders';
import type { ServerOrder } from '../order/serverOrder';
import { createPricingClient } from './pricingClient';

const [waiting, priced] = [polledOrder('PRICE_REQUESTED'), polledOrder('PRICE_SUCCESSFUL')];

/** Each cart's order goes through the given states, one for each read, and stays in the last. */
function setUp(orders: Record<string, (ServerOrder | Error)[]>) {
  const readOrder = jest.fn(async (id: string) => {
    const order = orders[id].length > 1 ? orders[id].shift() : orders[id][0];
    if (order instanceof Error) throw order;
    return order && { ...order, orxOrderId: id };
  });
  const client = createPricingClient({
    // A cart without a script gets no order id, which makes the client fail before its first read.
    sendPriceOrder: async ({ input }) => (orders[input.storeId] ? { orxOrderId: input.storeId } : undefined),
    readOrder,
    isCartShown: () => true,
    checkPricedOrder: async () => undefined,
  });
  // A failure becomes the resolved value, so no rejection goes unhandled while a test is still
  // advancing the clock.
  const price = (cart: string) =>
    client.price({ input: { storeId: cart } } as PriceOrderMutationVariables, cart).catch((error) => error);
  return { client, price, readOrder };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('reads the order once a second, and publishes only the start and the end', async () => {
  const { client, price, readOrder } = setUp({ cart: [waiting, waiting, priced] });
  const onChange = jest.fn();
  client.subscribe(onChange);
  const result = price('cart');
  // Reads fall at 0, 1000 and 2000 ms, so just before the third there have been two.
  await jest.advanceTimersByTimeAsync(1999);
  expect(readOrder).toHaveBeenCalledTimes(2);
  await jest.advanceTimersByTimeAsync(1);
  expect(await result).toMatchObject(priced);
  expect(onChange).toHaveBeenCalledTimes(2);
});

it('lets the newest request win, and settles the older one', async () => {
  const { client, price } = setUp({ old: [waiting, priced], new: [priced] });
  const older = price('old');
  await jest.advanceTimersByTimeAsync(500);
  // This needs no clock, as its first read is already priced. The older request is pausing until
  // 1000 ms and then stops without another read.
  await price('new');
  await jest.advanceTimersByTimeAsync(2000);
  expect(await older).toBeUndefined();
  expect(client.getState()).toMatchObject({
    serverOrder: { orxOrderId: 'new' },
    request: { fingerprint: 'new' },
  });
});

it('lets no running request overwrite a committed order', async () => {
  const { client, price } = setUp({ cart: [waiting, priced] });
  price('cart');
  // Comes while the request is still being sent, so its polling ends before the first read and
  // publishes nothing.
  client.replaceOrder({ orxOrderId: 'committed' });
  await jest.advanceTimersByTimeAsync(2000);
  expect(client.getState()).toEqual({ serverOrder: { orxOrderId: 'committed' }, request: null });
});

// The earlier order stays when the client never got a new one, and gives way once one was read,
// even a failed one. The silent store gets its 60th and last read at 59,000 ms, within the minute
// advanced below.
it.each([
  ['no order in the answer', undefined, 'PRICE_ERROR', 'before'],
  ['a failed read', [new Error('offline')], 'offline', 'before'],
  ['a failed order', [polledOrder('PRICE_ERROR')], 'PRICE_ERROR', 'cart'],
  ['a store that never answers', [waiting], 'PRICE_ERROR', 'cart'],
])('fails on %s', async (_, states, message, keptOrder) => {
  const { client, price } = setUp({ before: [priced], ...(states && { cart: states }) });
  await price('before');
  const result = price('cart');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await result).toEqual(new Error(message));
  expect(client.getState()).toMatchObject({
    serverOrder: { orxOrderId: keptOrder },
    request: { status: 'failed' },
  });
});
