/*
 * Runs the type policies against a real Apollo cache. The first test reads the schema files and
 * guards the rule that content and API records never share a type name; the others write answers
 * and then read them back or look at the raw entries.
 */
import { globSync, readFileSync } from 'node:fs';
import { gql } from '@apollo/client';
import { Kind, parse } from 'graphql';
import { getConfiguredCache } from './configuredCache';

describe('the cache', () => {
  it("can't take one server's record for another's", () => {
    // Collects the object types with an `id` or `_id` field, from which Apollo makes a record's
    // key by default. The paths are relative, so the test depends on the working directory.
    const recordsOf = (server: string) =>
      globSync(`backend/schema/${server}/*.graphql`)
        .flatMap((file) => parse(readFileSync(file, 'utf8')).definitions)
        .flatMap((definition) =>
          definition.kind === Kind.OBJECT_TYPE_DEFINITION &&
          definition.fields?.some(({ name }) => name.value === 'id' || name.value === '_id')
            ? definition.name.value
            : [],
        );
    const apiRecords = [...recordsOf('main'), ...recordsOf('gateway')];
    // With a shared name, two servers' records could fall under one key, and `forgetContent` would
    // drop API records along with the content.
    expect(recordsOf('content').filter((name) => apiRecords.includes(name))).toEqual([]);
  });

  const offers = gql`query Offers($ids: [String]) {
    allConfigOffers(where: { loyaltyEngineId_in: $ids }) { loyaltyEngineId name }
  }`;
  const offer = (loyaltyEngineId: string) => ({
    __typename: 'ConfigOffer',
    loyaltyEngineId,
    name: `Offer ${loyaltyEngineId}`,
  });

  it('answers offers that it has, in any order, and none when one is missing', () => {
    const cache = getConfiguredCache();
    const data = { allConfigOffers: [offer('1'), offer('2')] };
    cache.writeQuery({ query: offers, variables: { ids: ['1', '2'] }, data });
    const read = (ids?: string[]) => cache.readQuery({ query: offers, variables: { ids } });
    // Nothing was written for this order of ids, so the answer has to come from the single offers.
    expect(read(['2', '1'])).toEqual({ allConfigOffers: [offer('2'), offer('1')] });
    // An empty list is a full answer, because `every` is true for no entries.
    expect(read([])).toEqual({ allConfigOffers: [] });
    // Offer 3 can't be read, so the whole field counts as missing, though offer 1 is there.
    expect(read(['1', '3'])).toBeNull();
    expect(read()).toBeNull();
  });

  it('unites what different answers say of one order and of the one guest', () => {
    const cache = getConfiguredCache();
    const write = (data: Record<string, unknown>, text: string) =>
      cache.writeQuery({ query: parse(text), data });
    // Cart and delivery have no id, so they are stored inside their order. Without `merge: true`
    // the second write would replace `total` and `tip`.
    const order = { __typename: 'Order', orxOrderId: '1' };
    const cart = { __typename: 'Cart' };
    const delivery = { __typename: 'Delivery' };
    write(
      { order: { ...order, cart: { ...cart, total: 5 }, delivery: { ...delivery, tip: 2 } } },
      '{ order { orxOrderId cart { total } delivery { tip } } }',
    );
    write(
      { order: { ...order, cart: { ...cart, tax: 1 }, delivery: { ...delivery, fee: 3 } } },
      '{ order { orxOrderId cart { tax } delivery { fee } } }',
    );
    write({ me: { __typename: 'User', id: 'a', email: 'e' } }, '{ me { id email } }');
    // Both users fall under the key `User:{}`: the later id wins, and the email from the first
    // answer stays.
    write({ other: { __typename: 'User', id: 'b' } }, '{ other { id } }');
    expect(cache.extract()).toMatchObject({
      'Order:{"orxOrderId":"1"}': { cart: { total: 5, tax: 1 }, delivery: { tip: 2, fee: 3 } },
      'User:{}': { id: 'b', email: 'e' },
    });
  });
});
