/*
 * Checks which offers count as bound to one kind of service and how a chosen service mode orders
 * or filters them.
 */
import {
  offerIsCateringOnly,
  offerIsDeliveryOnly,
  offerIsPickupOnly,
  sortOffersForSelectedServiceMode,
} from './offerAvailability';

const only = (value: string) => ({
  ruleSet: [{ ruleSetType: 'cart-property', key: 'serviceMode', operator: '=', value }],
});
const [takeout, delivery, catering] = ['TAKEOUT', 'DELIVERY', 'CATERING_PICKUP'].map(only);
const anywhere = {};
const offers = [takeout, delivery, catering, anywhere];

test('tells the offers that are bound to one kind of service', () => {
  const tests = [offerIsPickupOnly, offerIsDeliveryOnly, offerIsCateringOnly];
  // The arrow passes the offer alone, as `filter` would otherwise hand its index to the second
  // parameter, `allowed`.
  expect(tests.map((isBound) => offers.filter((offer) => isBound(offer)))).toEqual([
    [takeout],
    [delivery],
    [catering],
  ]);
});

test('puts the offers first that the kind of service allows, or keeps only those', () => {
  expect(sortOffersForSelectedServiceMode(offers, 'DELIVERY')).toEqual([
    delivery,
    anywhere,
    takeout,
    catering,
  ]);
  // The takeout offer stays for EAT_IN, since the match is by category and not by exact mode.
  expect(sortOffersForSelectedServiceMode(offers, 'EAT_IN', true)).toEqual([takeout, anywhere]);
  expect(sortOffersForSelectedServiceMode(offers, 'CATERING_PICKUP', true)).toEqual([catering, anywhere]);
  // `toBe` asks for the very same array: without a mode nothing is filtered, despite the `true`.
  expect(sortOffersForSelectedServiceMode(offers, null, true)).toBe(offers);
});
