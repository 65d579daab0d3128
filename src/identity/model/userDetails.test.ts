/*
 * Fixes three conversions of user details: the server's record to what forms use, a form's changes
 * to the update's input, and changed preferences laid over stored ones.
 */
import { configUserDetails, mergePreferences, toUpdateInput } from './userDetails';

it('gives forms texts for missing texts, and null for missing lists', () => {
  expect(configUserDetails({ name: null, favoriteStores: [], emailVerified: false })).toMatchObject({
    name: '',
    zipcode: '',
    favoriteStores: null,
    communicationPreferences: null,
    deliveryAddresses: null,
    emailVerified: false,
  });
});

it('sends the default payment methods under their own names, and keeps back what has other ways', () => {
  const changes = {
    name: 'Ada',
    email: 'ada@example.com',
    emailVerified: true,
    phoneVerified: true,
    deliveryAddresses: [],
    agreesToTermsOfService: true,
    defaultCheckoutPaymentMethodId: 'card-1',
  };
  // Strict equality also fails on a key that holds undefined, so the absent reload method must add
  // no key.
  expect(toUpdateInput(changes)).toStrictEqual({ name: 'Ada', defaultAccountIdentifier: 'card-1' });
});

it('keeps the preferences that a form does not show', () => {
  const stored = [
    { id: 'news', value: 'false' },
    { id: 'channel', value: 'push' },
  ];
  // The changed entry moves to the end.
  expect(mergePreferences(stored, [{ id: 'news', value: 'true' }])).toEqual([
    { id: 'channel', value: 'push' },
    { id: 'news', value: 'true' },
  ]);
});
