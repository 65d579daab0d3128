/*
 * Gives the variables for pricing, placing and following a delivery order. The helpers build on
 * each other: `priceDelivery` creates the order, and `orderDelivery` prices one and then commits
 * it with the visa card. Each moves the world's clock on by hand, so no test has to wait.
 */
import { dropoff, type Examples, lastCode, latte, type Town, type Values, visa } from '../town.ts';

const delivery = {
  input: {
    storeId: '101001',
    serviceMode: 'DELIVERY',
    cartEntries: [{ ...latte, lineId: 'a', type: 'Item' }],
  },
  delivery: { dropoff },
};

async function priceDelivery(town: Town): Promise<string> {
  await town.ask('main', 'PriceOrder', delivery);
  town.world.clock.advance(1000);
  // The newest order is expected at the front of the list.
  return town.world.orders[0]?.orxOrderId ?? '';
}

/**
 * `more` is merged last into the commit's input, so it can add fields or replace the usual ones.
 */
async function orderDelivery(town: Town, more: Values = {}): Promise<string> {
  const orxOrderId = await priceDelivery(town);
  await town.ask('main', 'CommitOrder', { input: { orxOrderId, fdAccountId: visa, ...more } });
  town.world.clock.advance(2000);
  return orxOrderId;
}

export const examples: Examples = {
  api: {
    // Stops after pricing, because the commit is what the test itself sends.
    CommitOrder: async (town) => ({ input: { orxOrderId: await priceDelivery(town), fdAccountId: visa } }),
    DeliveryStatus: async (town) => ({ orxOrderId: await orderDelivery(town) }),
    FireOrder: async (town) => ({
      orxOrderId: await orderDelivery(town, { fireOrderIn: 1800 }),
      timeInSeconds: 0,
    }),
    async GetStoreOrder(town) {
      await orderDelivery(town, { storeEmail: 'store@example.com' });
      // The token for the store is read from the latest outbox message, which committing with a
      // `storeEmail` has to produce.
      return { storeOrderJwt: lastCode(town.world) };
    },
    GetUserOrders: () => ({ serviceModes: undefined }),
    PriceOrder: () => delivery,
  },
};
