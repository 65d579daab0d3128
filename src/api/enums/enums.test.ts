/*
 * Checks the keys of the enumeration tables and the lookup by name.
 */
import { LoyaltyServiceMode } from '../gateway/enums';
import { CartEntryType, Platform } from '../main/enums';
import { findMember } from './enumTable';

it('names every member in capitals, whatever the schema calls its value', () => {
  expect([Platform.WEB, CartEntryType.OFFERDISCOUNT]).toEqual(['web', 'OfferDiscount']);
});

// `toString` is inherited by every plain object, so it proves that inherited names don't count.
it.each([
  ['DELIVERY', 'DELIVERY'],
  ['', undefined],
  [null, undefined],
  ['toString', undefined],
])('looks up the service mode %p', (name, member) => {
  expect(findMember(LoyaltyServiceMode, name)).toBe(member);
});
