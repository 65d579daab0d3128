import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { describeStoringFailure, findStoredCard } from './storingFailure';

const old = { id: 'old', last4: '5100' };
const stored = { id: 'new', last4: '5100' };
const other = { id: 'other', last4: '4242' };
const lost = new TypeError('Lost');
const refused = new CombinedGraphQLErrors({
  errors: [{ message: 'Full', extensions: { code: 'MAX_CREDIT_CARDS' } }],
});

const search = (failure: Error, before?: object[], now?: object[]) =>
  findStoredCard(failure, {
    before: before as (typeof old)[] | undefined,
    readMethods: () => (now ? Promise.resolve(now as (typeof old)[]) : Promise.reject(new Error('Offline'))),
    isSameCard: ({ last4 }) => last4 === '5100',
    getId: ({ id }) => id,
  });

it('finds the card whose answer got lost', async () => {
  expect(await search(lost, [old, other], [old, other, stored])).toBe(stored);
});

it.each([
  ['the list has no such card', lost, undefined, [other], 'paymentAddingError'],
  ['the list has only the older one', lost, [old], [old], 'paymentAddingError'],
  ['the list can’t be read', lost, [other], undefined, 'cardMayBeSaved'],
  ['nobody knows whether it was there before', lost, undefined, [old], 'cardMayBeSaved'],
  ['it was refused', refused, [other], [old], 'tooManyCards'],
])('says why no card was stored when %s', async (_, failure, before, now, messageId) => {
  const error = await search(failure, before, now).catch((reason) => reason);
  expect(describeStoringFailure(error)).toBe(messageId);
});
