/*
 * Checks that other characters are dropped and that no dash follows the last group.
 */
import { cleanLoyaltyCardId, generateCardIdLabel } from './cardNumber';

it('cleans and groups a card’s number', () => {
  expect([cleanLoyaltyCardId(), cleanLoyaltyCardId('a_1é-2 B')]).toEqual(['', 'a12B']);
  expect(generateCardIdLabel('473000000015')).toBe('4730-0000-0015');
});
