/*
 * Checks the fee sums reported to analytics and the cart text written to the log.
 */
import { cartLine } from '#tests/cartFixtures';
import { describeCartForLog, getPurchaseDetails } from './orderReports';

it('reports the parts of a delivery’s fee', () => {
  // The discount exceeds the fees and the results may go below zero: 399 − 800 = −401, and 399 +
  // 300 − 800 = −101.
  const delivery = { feeCents: 699, feeDiscountCents: 800, baseDeliveryFeeCents: 399, serviceFeeCents: 300 };
  expect(getPurchaseDetails({ delivery, currencyCode: 'CAD', fireOrderIn: 0 })).toMatchObject({
    deliveryFeeCents: -401,
    totalDeliveryOrderFeesCents: -101,
    deliverySmallCartFeeCents: 0,
    activeLoyaltyCard: '',
  });
});

it('logs a cart without pictures, and with the codes of the store’s tills only', () => {
  const inner = cartLine('tea', {
    image: {},
    vendorConfigs: { ncr: { plu: '1', pack: null }, qdi: { plu: '2' } },
  });
  const [{ children, vendorConfigs }] = JSON.parse(
    describeCartForLog([cartLine('combo', { children: [inner] })], 'ncr'),
  );
  // The outer line has no code left to show but keeps an empty member for the vendor.
  expect(vendorConfigs).toEqual({ ncr: {} });
  expect(children[0].vendorConfigs).toEqual({ ncr: { plu: '1' } });
  expect(children[0]).not.toHaveProperty('image');
});
