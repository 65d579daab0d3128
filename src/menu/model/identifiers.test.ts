/*
 * Checks how cart lines and paths are turned into ids, and what gives null.
 */
import {
  getCartEntryRef,
  isBrowseMenuPath,
  maybeGetPickerIdFromCartEntry,
  maybeMapCartEntryToMenuObjectIdentifier,
  parseMenuObjectId,
} from './identifiers';

it.each([
  [{ type: 'Item', sanityId: 'abc', _id: 'xyz' }, 'item-abc'],
  [{ type: 'Combo', sanityId: '', _id: 'xyz' }, 'combo-xyz'],
  [{ type: 'OfferItem', _id: 'xyz' }, null],
  [{ type: 'Item' }, null],
])('finds the menu object of the line %j', (line, id) => {
  // An empty `sanityId` falls back to `_id`; a type without a menu object gives null even when an
  // id is there.
  expect(maybeMapCartEntryToMenuObjectIdentifier(line)).toBe(id);
});

it('refers to a line by what it holds, in whatever order', () => {
  // C is given before B, yet B comes first in the text because the children's texts are sorted.
  const children = ['C', 'B'].map((_id) => ({ _id, quantity: 1 }));
  expect(getCartEntryRef({ sanityId: 'A', quantity: 2, children })).toBe('A(2)[B(1)[],C(1)[]]');
});

it('reads ids out of paths', () => {
  expect(parseMenuObjectId('item-maple-dip')).toEqual({ type: 'item', id: 'maple-dip' });
  expect(maybeGetPickerIdFromCartEntry({ url: '/menu/picker-1-2?isEdit=true' })).toBe('1-2');
  expect(maybeGetPickerIdFromCartEntry({ url: '/menu/item-9' })).toBeNull();
  // The whole first segment is compared, so '/explore-menus' doesn't match by its beginning.
  expect(['/explore-menu/item-9', '/explore-menus', undefined].map(isBrowseMenuPath)).toEqual([
    true,
    false,
    false,
  ]);
});
