/*
 * Checks what the cart looks like after an offer swaps one item for another: the price, the
 * guest's modifiers, the line ids and the offer record that points back at the line. Each case
 * passes plain cart lines and a menu item to one pure step and inspects the lines it returns.
 */
import { cartLine } from '#tests/cartFixtures';
import { item, itemOption, modifier } from '#tests/menuFixtures';
import type { Item } from '@/menu/model/menuObject';
import { flattenEntry } from '../cartLines';
import { sumOfLines } from '../pricing/totals';
import { swapItemInLines } from './swapOfferItem';

/**
 * The oat modifier has no price here, so the 70 expected below can only come from the line that is
 * taken out.
 */
const large: Item = {
  _id: 'large',
  _type: 'item',
  options: [{ _key: 'milk', _type: 'itemOption', options: [{ _key: 'oat', _type: 'itemOptionModifier' }] }],
};
const request = { from: 'small', offerId: 'offer' };

it('charges the old price for a swapped item, and keeps the guest’s modifiers', () => {
  const oat = cartLine('oat', { type: 'ItemOptionModifier', price: 70 });
  const small = cartLine('small', {
    price: 400,
    children: [cartLine('milk', { type: 'ItemOption', children: [oat] })],
  });
  const { cartEntries, appliedOffer } = swapItemInLines([small, cartLine('other')], large, request)!;
  expect(cartEntries).toMatchObject([
    { _id: 'large', price: 400, children: [{ children: [{ _id: 'oat', price: 70 }] }] },
    { _id: 'other' },
  ]);
  // Outside a combo the new line has an id of its own, and the offer must refer to that one.
  expect(appliedOffer.cartId).toBe(cartEntries[0].cartId);
});

it('starts what only the new item has with its default, and leaves off what the guest has taken off', () => {
  const sauces = itemOption('sauces', [modifier('mayo', { default: true }), modifier('hot')], {
    injectDefaultSelection: true,
    allowMultipleSelections: true,
  });
  const wrap = item('wrap', { options: [sauces] });
  const childrenWhenSwappedFor = (fromItem: Item) =>
    swapItemInLines([cartLine('small')], wrap, { ...request, fromItem })?.cartEntries[0].children;
  // The old item had no sauces, so the default mayo is added, at 0 because the old line holds no
  // price for it.
  expect(childrenWhenSwappedFor(item('small'))).toMatchObject([{ children: [{ _id: 'mayo', price: 0 }] }]);
  // Here the old item offered sauces too, so their absence from the line counts as the guest's
  // choice and no default returns.
  expect(childrenWhenSwappedFor(item('small', { options: [sauces] }))).toEqual([]);
});

it('swaps inside one unit of a combo, and gives the other units ids of their own', () => {
  const slot = cartLine('drink', { type: 'ComboSlot', children: [cartLine('small')] });
  // 3000 is for all three units, so the split gives 1000 to the swapped unit and 2000 to the other
  // two.
  const combo = cartLine('combo', { type: 'Combo', quantity: 3, price: 3000, children: [slot] });
  const { cartEntries, appliedOffer } = swapItemInLines([combo], large, request)!;
  expect(cartEntries).toMatchObject([
    { cartId: 'combo', quantity: 1, price: 1000, children: [{ children: [{ _id: 'large' }] }] },
    { quantity: 2, price: 2000, children: [{ children: [{ _id: 'small' }] }] },
  ]);
  expect(sumOfLines(cartEntries)).toBe(3000);
  // Inside a combo the offer refers to the combo's line, which keeps its id.
  expect(appliedOffer.cartId).toBe('combo');
  // Nested lines count as well: a copied slot or item that kept its id would show up as a
  // duplicate.
  const ids = cartEntries.flatMap(flattenEntry).map(({ cartId }) => cartId);
  expect(new Set(ids).size).toBe(ids.length);
});

it('does nothing without the item', () => {
  expect(swapItemInLines([cartLine('other')], large, request)).toBeUndefined();
});
