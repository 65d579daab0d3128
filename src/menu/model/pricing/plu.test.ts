/*
 * Checks how product codes are joined for modifiers and combo slots, and how a quantity is split
 * into packs. Codes that can't be joined must come out as null, and the logger is replaced by a
 * spy so that the tests can also tell which of those cases leave a warning.
 */
import { combo, item, rungUpAs, VENDOR as vendor } from '#tests/menuFixtures';
import { defaultLogger } from '@/core/logging/defaultLogger';
import {
  bestPlusForQuantity,
  computeCompositeComboSlotPlu,
  computeCompositeModifierPlu,
  transformPlus,
} from './plu';
import { PluTypes, type VendorConfig } from './vendorConfig';

const warn = jest.spyOn(defaultLogger, 'warn').mockImplementation();
// The rows below count warnings, so calls from an earlier row must not remain.
beforeEach(() => warn.mockClear());

// A modifier with several constant codes goes by its first, '7'. The last two rows both give null,
// but a quantity-based modifier does so without a warning.
it.each<[VendorConfig, string | null, number]>([
  [{ pluType: PluTypes.CONSTANT, constantPlu: '55' }, '100-55', 0],
  [{ pluType: PluTypes.MULTI_CONSTANT, multiConstantPlus: [{ plu: '7' }, { plu: '8' }] }, '100-7', 0],
  [{ pluType: PluTypes.PARENT_CHILD }, null, 1],
  [{ pluType: PluTypes.QUANTITY }, null, 0],
])('rings up the modifier %j under its item as %s', (config, plu, warnings) => {
  expect(computeCompositeModifierPlu({ item: item('100'), modifier: rungUpAs(config), vendor })).toBe(plu);
  expect(warn).toHaveBeenCalledTimes(warnings);
});

it('rings up a slot’s item under its combo, from the menu or from the cart', () => {
  const bySize = rungUpAs({
    pluType: PluTypes.SIZE_BASED,
    sizeBasedPlu: { comboPlu: '900', comboSize: 'L' },
  });
  // A combo as a cart line has no main item of its own here; code '12' has to be found among its
  // children.
  const line = { ...bySize, type: 'Combo', cartId: 'c', children: [{ ...item('12'), type: 'Item' }] };
  // The size-based combo joins '12' with '900-L', and the slot's item adds '-55'. The plain combo
  // has no main item in its code.
  const parents = [combo('900'), { ...bySize, mainItem: item('12') }, line];
  expect(
    parents.map((parent) => computeCompositeComboSlotPlu({ parent, child: item('55'), vendor })),
  ).toEqual(['900-55', '12-900-L-55', '12-900-L-55']);
  // The combo's part is fine here, so the null and the warning come from the child.
  const child = rungUpAs({ pluType: PluTypes.MULTI_CONSTANT });
  expect(computeCompositeComboSlotPlu({ parent: combo('900'), child, vendor })).toBeNull();
  expect(warn.mock.lastCall?.[0]).toMatchObject({
    message: expect.stringContaining('child was pluType'),
    child,
  });
});

// For 13, the pack of 10 leaves 3, which is too little for the 6, so three single ones follow. If
// the single pack has no price, those 3 units stay uncovered.
it.each([
  [13, { 10: 1, 6: 1, 1: 1 }, [10, 1, 1, 1]],
  [13, { 10: 1, 6: 1 }, [10]],
  [7, { 10: 1, 6: 1, 1: 1 }, [6, 1]],
])('makes up %i from the packs priced in %j', (wanted, prices, sizes) => {
  // The packs are deliberately out of order, since the function has to sort them itself.
  const packs = [1, 10, 6].map((quantity) => ({ quantity, plu: String(quantity) }));
  expect(bestPlusForQuantity(packs, prices, wanted).map(({ quantity }) => quantity)).toEqual(sizes);
});

it('takes the content system’s prefix off the codes', () => {
  expect(transformPlus({ plu_100: 1, 200: 2 })).toEqual({ 100: 1, 200: 2 });
});
