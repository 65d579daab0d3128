/*
 * Checks the rules around placing an order: the outcome of polling, tips, the remembered curbside
 * order, reports, upsell suggestions, the catering minimum and the validation of cart lines. The
 * cases hand plain data to the functions and compare what comes back. Only the curbside cases
 * prepare stored state, which must be written before the order is loaded.
 */
import { cartLine, polledOrder } from '#tests/cartFixtures';
import { CartEntryType } from '@/core/constants/ordering';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { validateCartEntries } from '../cartLines';
import { chooseUpsellSource, getUpsellProduct } from '../suggestions/upsell';
import { computeTip, DEFAULT_TIP_SELECTION } from '../tips';
import { determineMinimum } from './limits';
import { describeCartForLog, getPurchaseDetails } from './orderReports';
import { OrderSuccessFailureStatuses, orderPollFailure, orderPollSuccessful } from './pollOutcomes';
import { preloadedOrder } from './savedOrder';

// Success and failure are asked separately, and both may be false: the order is then still
// undecided. A successful insert settles the first order, but a delivery also waits for its own
// status, and catering delivery isn't settled by the insert either.
it.each([
  [polledOrder('INSERT_SUCCESSFUL'), true, false],
  [polledOrder('PAYMENT_ERROR'), false, true],
  [polledOrder('INSERT_SUCCESSFUL', 'DELIVERY'), false, false],
  [polledOrder('INSERT_SUCCESSFUL', 'DELIVERY', 'ORDER_CREATED'), true, false],
  [polledOrder('INSERT_SUCCESSFUL', 'DELIVERY', 'ORDER_TIMEOUT'), false, true],
  [polledOrder('INSERT_SUCCESSFUL', 'CATERING_DELIVERY'), false, false],
  [polledOrder('CATERING_DECLINED', 'CATERING_DELIVERY'), false, true],
])('judges the placed order %j', (order, hasSucceeded, hasFailed) => {
  const { success, failures } = OrderSuccessFailureStatuses;
  expect([
    orderPollSuccessful({
      order,
      orderSuccessStatus: success.pos,
      cateringSuccessStatus: success.catering,
      deliverySuccessStatus: success.delivery,
    }),
    orderPollFailure({
      order,
      orderFailureStatus: failures.pos,
      cateringFailureStatus: failures.catering,
      deliveryFailureStatus: failures.delivery,
    }),
  ]).toEqual([hasSucceeded, hasFailed]);
});

// Without a choice by the guest, 2000 cents give 18%, or 360, and 299 cents give 53.82, rounded to
// 54. A chosen 15% of 1001 is 150.15 and becomes 150. Zero percent on 800 cents still gives 300,
// while zero dollars is kept as no tip. The guest's own amount is in dollars, so 5 becomes 500
// cents.
it.each([
  [2000, 0, {}, {}, 360],
  [1000, 1000, {}, {}, 300],
  [900, 1000, { otherDiscountAmount: 350 }, {}, 225],
  [299, 1000, {}, {}, 54],
  [1001, 1000, { newTipOption: 'percent', newTipAmount: 15 }, {}, 150],
  [800, 1000, { newTipOption: 'percent', newTipAmount: 0 }, {}, 300],
  [800, 1000, { newTipOption: 'dollar', newTipAmount: 0 }, {}, 0],
  [2000, 0, {}, { isOtherSelected: true, otherAmount: 5 }, 500],
] as const)(
  'tips on %i cents with threshold %i, %j %j',
  (subTotalCents, threshold, update, selection, tip) => {
    const base = { subTotalCents, otherDiscountAmount: 0 };
    expect(computeTip({ ...base, ...update }, { ...DEFAULT_TIP_SELECTION, ...selection }, threshold)).toBe(
      tip,
    );
  },
);

// Seen from noon, an order of 10:59:01 is 60 minutes and 59 seconds old and is kept; one of
// 10:59:00 is a full 61 minutes old and is dropped. A time that can't be read keeps the order, an
// empty one drops it.
it.each([
  ['2026-03-01T10:59:01Z', 'order'],
  ['2026-03-01T10:59:00Z', ''],
  ['no date', 'order'],
  ['', ''],
])('keeps a curbside order for an hour: placed at "%s"', (curbsidePickupOrderTimePlaced, expected) => {
  WebLocalStorage.setItem(StorageKeys.ORDER, {
    curbsidePickupOrderId: 'order',
    curbsidePickupOrderTimePlaced,
  });
  expect(preloadedOrder(new Date('2026-03-01T12:00:00Z')).curbsidePickupOrderId).toBe(expected);
});

it('reports the parts of a delivery’s fee', () => {
  // The net fee is 399 − 800 = −401, and the total adds the service fee of 300 to reach −101.
  // Neither stops at zero.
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
  // The text is parsed again so that the checks don't depend on spacing or the order of members.
  const [{ children, vendorConfigs }] = JSON.parse(
    describeCartForLog([cartLine('combo', { children: [inner] })], 'ncr'),
  );
  expect(vendorConfigs).toEqual({ ncr: {} });
  expect(children[0].vendorConfigs).toEqual({ ncr: { plu: '1' } });
  expect(children[0]).not.toHaveProperty('image');
});

it('describes a combo to the engine by the items of its visible slots', () => {
  const slot = (id: string, fields = {}) =>
    cartLine('slot', { type: 'ComboSlot', children: [cartLine(id)], ...fields });
  // The lid's slot is hidden, so the lid is missing from the expected items. The tea appears
  // directly under the combo, without its slot, and the null beside the combo yields no product.
  const children = [slot('tea'), slot('lid', { uiPattern: 'hidden' })];
  expect(getUpsellProduct([cartLine('combo', { type: 'Combo', quantity: 2, children }), null])).toEqual([
    { id: 'combo', quantity: 2, sublevelItems: [{ id: 'tea', quantity: 1 }] },
  ]);
});

// Each row changes a signed-in guest who has a store number and the EMBER_CAST engine. Undefined
// means that no source is chosen, as for a guest who isn't signed in, unless sign-up comes after
// the cart.
it.each([
  [{}, 'chef'],
  [{ isChefDeprecated: true }, 'embercast'],
  [{ engine: 'Sanity' }, 'menu'],
  [{ isAuthenticated: false, isSignUpAfterCart: true }, 'menu'],
  [{ isAuthenticated: false }, undefined],
  [{ storeNumber: '' }, undefined],
])('takes suggestions with %j from %s, unless the build forces the menu’s', (changes, source) => {
  const settings = { isAuthenticated: true, storeNumber: '1', engine: 'EMBER_CAST', ...changes };
  expect(chooseUpsellSource(settings, false)).toBe(source);
  // Leaving out the second argument gives the menu in each row, even where no source would be
  // chosen otherwise.
  expect(chooseUpsellSource(settings)).toBe('menu');
});

test('catering has a minimum of its own', () => {
  const limits = { minLimit: 500, minCateringLimit: 5000 };
  expect([false, true].map((isCatering) => determineMinimum({ ...limits, isCatering }))).toEqual([500, 5000]);
});

test('reports the lines that are asked for, but not the line of a known offer', () => {
  const offer = (id: string) => cartLine(id, { type: CartEntryType.offerItem });
  const lines = [cartLine('tea'), cartLine('bagel'), offer('known'), offer('stray')];
  const reported: string[] = [];
  // The bagel isn't in the set of wanted ids, so it goes unreported. Tea and the known offer are
  // both in the second list, but that excuses only the offer; the stray offer isn't in the list
  // and is reported.
  validateCartEntries(lines, [lines[0], lines[2]], new Set(['tea', 'known', 'stray']), ({ _id }) =>
    reported.push(_id),
  );
  expect(reported).toEqual(['tea', 'stray']);
});
