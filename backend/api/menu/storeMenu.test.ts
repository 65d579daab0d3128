/*
 * Runs a whole backend and checks that three places agree on one item's price: the store menu, the
 * PLU price list and the subtotal of a priced order. It does so for a store at the base price and
 * for a dearer one.
 */
import { it } from 'node:test';
import { expect } from 'expect';
import { postJson } from '../../servers/postJson.ts';
import { startBackend } from '../../start.ts';
import { findItem } from '../../world/menuSeed.ts';

it('shows and charges the higher prices of a dearer store', async (test) => {
  const { addresses, world, stop } = await startBackend();
  // Registered right after the start, so the backend also stops when an expectation fails.
  test.after(stop);
  world.clock.setHour(12);
  const { host } = world.userPools;
  const email = 'robin@example.com';
  // Arguments are evaluated from left to right, so the challenge is started before the sign-in
  // token is issued.
  const { idToken } = host.answerChallenge(host.startChallenge(email), email, host.issueSignInToken(email));
  const ask = async (query: string) =>
    (await (await postJson(`${addresses.gateway}/graphql`, { query }, { authorization: idToken })).json())
      .data;
  const { id, plu, price } = findItem('latte-medium');

  async function pricesAt(store: string) {
    const { storeMenu, plus } = await ask(`{
      storeMenu(region: "CA", channel: MOBILE, storeId: "${store}") { id price { default } }
      plus(storeId: "${store}") { plu price }
    }`);
    const line = `{ lineId: "a", sanityId: "${id}", type: Item, quantity: 1 }`;
    // The mutation's reply isn't used; the subtotal is read from the world's orders below.
    await ask(`mutation {
      priceOrder(input: { storeId: "${store}", serviceMode: TAKEOUT, cartEntries: [${line}] }) { status }
    }`);
    world.clock.advance(1000);
    return [
      storeMenu.find((entry: { id: string }) => entry.id === id).price.default,
      plus.find((entry: { plu: string }) => entry.plu === plu).price,
      world.orders[0]?.cart.subTotalCents,
    ];
  }

  // Adds 15 percent and rounds to the nearest 5 cents: 459 would give 527.85 and so 530.
  const dearer = Math.round((price * 1.15) / 5) * 5;
  expect(await pricesAt('101001')).toEqual([price, price, price]);
  expect(await pricesAt('101004')).toEqual([dearer, dearer, dearer]);
});
