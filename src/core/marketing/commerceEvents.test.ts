/*
 * Checks which records `logBrazeCommerceEvent` sends and in what order, with a collector that
 * appends each one to `mockSent`. A purchase of two products shows the full sequence, and the
 * table the forms in which a single product can be added to the cart.
 */
import { ProductActionTypes } from '../analytics/eventVocabulary';
import { logBrazeCommerceEvent, type MarketingProduct } from './commerceEvents';

interface Sent {
  kind: string;
  name?: string;
  properties: Record<string, unknown>;
  [detail: string]: unknown;
}

const mockSent: Sent[] = [];
jest.mock('@/platform/services/collector', () => ({
  createCollector: () => ({ send: (record: Sent) => mockSent.push(record) }),
}));

// Empties the array in place, because the mocked collector keeps pushing into this same one.
beforeEach(() => mockSent.splice(0));

const coffee: MarketingProduct = { Name: 'Coffee', Sku: 'c1', Price: 2, Quantity: 1 };
/**
 * Price and quantity come as texts here. The purchase passes the price on as '3.5' but turns the
 * quantity into the number 2.
 */
const bagel: MarketingProduct = { Name: 'Bagel', Sku: 'b1', Price: '3.5', Quantity: '2' };

test('a purchase reports the order, then each product with its purchase', () => {
  logBrazeCommerceEvent(ProductActionTypes.Purchase, [coffee, bagel], { Currency: 'CAD' });

  // Records with a name are listed by it; the purchase of a product has none and shows its kind
  // and id.
  expect(mockSent.map(({ kind, name, productId }) => name ?? `${kind} ${productId}`)).toEqual([
    'eCommerce - purchase - Total',
    'eCommerce - purchase - Item',
    'purchase c1',
    'eCommerce - purchase - Item',
    'purchase b1',
  ]);
  expect(mockSent[0]?.properties).toEqual({ Currency: 'CAD', 'Currency Code': 'CAD', 'Product Count': 2 });
  expect(mockSent[4]).toMatchObject({ price: '3.5', currency: 'CAD', quantity: 2 });
});

test.each([
  ['one product outside a list', { ...coffee }, { Id: 'c1', 'Item Price': 2, 'Total Product Amount': 0 }],
  ['a price as a text', { ...coffee, Price: '2.5' }, { 'Item Price': 2.5 }],
  ['a quantity that is no number', { ...coffee, Quantity: 'many' }, { Quantity: 0 }],
  ['a total', { ...coffee, TotalAmount: '4' }, { 'Total Product Amount': 4 }],
])('adding %s to the cart sends a single event', (_, product, properties) => {
  logBrazeCommerceEvent(ProductActionTypes.AddToCart, product);
  // Comparing the whole array also proves that no total is sent for the cart.
  expect(mockSent).toEqual([
    expect.objectContaining({
      name: 'eCommerce - add_to_cart - Item',
      properties: expect.objectContaining(properties),
    }),
  ]);
});
