/*
 * Checks what products, modifiers and offers cost, mostly by running the real till pricing on a
 * small price list. The expected sums show the prices behind them: a tea costs 200, a latte 400, a
 * club 700, and oat beneath a latte 60. Modifiers are also priced through the store's menu, where
 * the same list is served by a stub, so that both ways must agree.
 */
import {
  item,
  itemOption,
  latte,
  modifier,
  picker,
  prices,
  rungUpAs,
  VENDOR as vendor,
} from '#tests/menuFixtures';
import type { ItemOption } from '../menuObject';
import { convertModActionToSelection } from '../product/startingSelections';
import { createPosPricing } from './posPricing';
import { computeCurrentPrice, priceForCartEntry } from './prices';
import { createStoreMenuOptions } from './storeMenuPricing';
import { PluTypes, type VendorConfig } from './vendorConfig';

const { pricingFunction, priceForItemOptionModifier } = createPosPricing({ prices, vendor });
/**
 * The milk option offers one choice out of several, and the shots are picked by amount; the two
 * have different pricing rules.
 */
const [milk, shots] = latte.options as [ItemOption, ItemOption];

// Several codes add up for each unit: 3 * (200 + 400) = 1800. Packs don't multiply: one club for
// two units and one tea make 700 + 200 = 900. An unknown code costs 0.
it.each<[VendorConfig, number]>([
  [{ pluType: PluTypes.CONSTANT, constantPlu: 'tea' }, 600],
  [{ pluType: PluTypes.CONSTANT, constantPlu: 'unknown' }, 0],
  [{ pluType: PluTypes.IGNORE, constantPlu: 'tea' }, 0],
  [{ pluType: PluTypes.MULTI_CONSTANT, multiConstantPlus: [{ plu: 'tea' }, { plu: 'latte' }] }, 1800],
  [{ pluType: PluTypes.PARENT_CHILD, parentChildPlu: { plu: 'tea', childPlu: 'club' } }, 2700],
  [{ pluType: PluTypes.SIZE_BASED, sizeBasedPlu: { comboPlu: 'latte', comboSize: 'oat' } }, 180],
  [
    {
      pluType: PluTypes.QUANTITY,
      quantityBasedPlu: [
        { quantity: 1, plu: 'tea' },
        { quantity: 2, plu: 'club' },
      ],
    },
    900,
  ],
])('prices three of %j at %i', (config, cents) => {
  expect(pricingFunction(rungUpAs(config), 3)).toBe(cents);
});

// Whole milk and a single shot are free until the option is marked as an upsell, which makes them
// 10 and 20. Three shots cost 90, not three times the price of one.
it.each<[string, ItemOption, number]>([
  ['oat', milk, 60],
  ['whole', milk, 0],
  ['whole', { ...milk, upsellModifier: true }, 10],
  ['oat', { ...milk, allowMultipleSelections: true }, 0],
  ['one', shots, 0],
  ['one', { ...shots, upsellModifier: true }, 20],
  ['three', shots, 90],
])(
  'charges for the modifier %s by its option, at the till and on the store’s menu (%#)',
  (key, itemOption, cents) => {
    const chosen = {
      item: latte,
      itemOption,
      modifier: itemOption.options?.find(({ _key }) => _key === key) ?? modifier(''),
    };
    const storeMenu = createStoreMenuOptions({
      // Gives each modifier the price that the till's list has for it beneath the latte.
      findEntry: (object) => ({
        id: '',
        isAvailable: true,
        price: { default: prices[`latte-${object?._id}` as 'tea'] },
      }),
      isAvailable: () => true,
    });
    expect(priceForItemOptionModifier(chosen)).toBe(cents);
    expect(storeMenu.priceForItemOptionModifier(chosen)).toBe(cents);
  },
);

it('multiplies a modifier by its units, or by those of its codes', () => {
  // A quantity on the code replaces the modifier's own: 2 * 60 = 120, although 3 units were
  // chosen. Without it, the 3 units cost 180.
  const twoCodes = rungUpAs({
    pluType: PluTypes.MULTI_CONSTANT,
    multiConstantPlus: [{ plu: 'oat', quantity: 2 }],
  });
  const priceOf = (more: object) =>
    priceForItemOptionModifier({
      item: latte,
      itemOption: itemOption('any', []),
      modifier: modifier('oat', more),
    });
  expect([priceOf({ quantity: 3 }), priceOf({ quantity: 3, ...twoCodes })]).toEqual([180, 120]);
});

it('tells a product’s price, or its offer’s, from the extra for its choices', () => {
  const oat = convertModActionToSelection({ itemId: 'latte', option: milk, modifier: modifier('oat') });
  const order = { item: latte, pricingFunction, quantity: 2, modifierSelections: [oat] };
  // Returns 0 to show that the offer's price takes the place of the product's, while the extra for
  // oat remains.
  const getOfferPrice = jest.fn(() => 0);
  const selectedOffer = { ...item('tea'), marketPrice: item('club'), offerPrice: 99 };
  expect(computeCurrentPrice(order)).toEqual([800, 120]);
  expect(computeCurrentPrice({ ...order, isOffer: true, selectedOffer, getOfferPrice })).toEqual([0, 120]);
  // Both till prices arrive for the quantity of 2: the club as market price is 1400, the tea
  // itself 400. The offer price of 99 is handed over as it is.
  expect(getOfferPrice).toHaveBeenCalledWith({ marketPrice: 1400, offerPrice: 99, restaurantPosPrice: 400 });
  // A picker isn't resolved to its option here, so even the latte inside it adds nothing.
  expect(computeCurrentPrice({ ...order, item: picker(['size'], { small: latte }) })).toEqual([0, 0]);
});

it('counts what is chosen in a cart line for each of its units', () => {
  const children = [{ children: [{ price: 100, quantity: 2, children: [{ price: 50 }] }] }];
  // The line's 800 already covers both units and isn't multiplied. The remaining 300 are the 100
  // and the 50 beneath it, counted twice.
  expect(priceForCartEntry({ price: 800, quantity: 2, children })).toBe(1100);
});
