/*
 * Checks how a single cart or order line becomes an analytics product. The first test follows a
 * nested combo through both descriptions of its contents, the summed items and the separate
 * sub-products; the table after it covers prices and the choice of ids.
 */
import type { CommerceLine } from './commerceLine';
import { createCommerceProduct } from './commerceProducts';

/**
 * Two drinks share the content id but differ in `cartId`, so they add up as items and stay apart
 * as lines. The size below is an option, not an item, so the drink counts as a child.
 */
const drink = (cartId: string): CommerceLine => ({
  _id: 'drink',
  cartId,
  type: 'Item',
  name: 'Iced tea',
  quantity: 1,
  productHierarchy: { L1: 'Drinks', L2: 'Cold' },
  children: [{ _id: 'size', cartId: `${cartId}-size`, type: 'ItemOption', quantity: 1 }],
});

test('a combo tells what is inside it, once by item and once by line', () => {
  const combo: CommerceLine = {
    _id: 'combo',
    cartId: 'line',
    type: 'Combo',
    name: 'Lunch',
    quantity: 1,
    price: 899,
    children: [{ _id: 'slot', type: 'ComboSlot', quantity: 1, children: [drink('a'), drink('b')] }],
  };
  const product = createCommerceProduct(combo);

  expect(product).toMatchObject({ Name: 'Lunch', Sku: 'combo', Price: 8.99, Quantity: 1 });
  // The slot is skipped because of its type, and the two drinks add up to 1 + 1 = 2. A parent
  // carries no hierarchy levels.
  expect(product?.Attributes).toEqual({
    cartId: 'line',
    sublevelItems: '[{"id":"drink","quantity":2}]',
    isDonation: 'false',
    isExtra: 'false',
    'Item Level': 'Parent',
    comboChild: 'false',
  });
  // Levels that the drink lacks are still present, as empty texts.
  expect(product?.SubProducts?.map(({ Attributes }) => Attributes)).toEqual(
    ['a', 'b'].map((cartId) => ({
      cartId,
      sublevelItems: '[]',
      isDonation: 'false',
      isExtra: 'false',
      'Item Level': 'Child',
      comboChild: 'true',
      L1: 'Drinks',
      L2: 'Cold',
      L3: '',
      L4: '',
      L5: '',
    })),
  );
});

// An undefined third column means that no product may be built at all.
test.each<[string, CommerceLine, object | undefined]>([
  ['without a price', { _id: 'a', quantity: 1, price: 0 }, { Price: 0 }],
  ['of two units', { _id: 'a', quantity: 2, price: 500 }, { Price: 2.5 }],
  [
    'of an order on the server',
    { _id: 'line', lineId: 'line', sanityId: 'a', quantity: 1 },
    { Sku: 'a', Attributes: { cartId: 'line' } },
  ],
  ['without a line id', { _id: 'a', cartId: '', quantity: 1 }, { Attributes: { cartId: 'a' } }],
  ['without a content id', { cartId: 'line', quantity: 1 }, undefined],
])('a line %s', (_, line, product) => {
  const built = createCommerceProduct(line);
  if (product) expect(built).toMatchObject(product);
  else expect(built).toBeUndefined();
});
