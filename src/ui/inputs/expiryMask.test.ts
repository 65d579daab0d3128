/*
 * Checks which spellings of an expiry date are accepted, both whole and key by key.
 */
import { expiryMask } from './expiryMask';
import { applyMask, editMasked } from './mask';

it.each([
  ['09/27', '09/27'],
  ['9', '09'],
  ['9/27', '09/27'],
  ['1/', '01/'],
  ['12', '12'],
  ['1', '1'],
  ['0927', '09/27'],
  ['09/20', '09/20'],
  ['09/2027', '09/27'],
  ['9 / 2027', '09/27'],
  ['122030', '12/30'],
])('takes the expiry date "%s" as "%s"', (typed, expiry) => {
  expect(applyMask(typed, expiryMask)).toBe(expiry);
});

it('lets a guest type the whole year', () => {
  const type = (masked: string, key: string) =>
    editMasked({ masked, shown: masked, text: masked + key }, expiryMask).value;
  // '09/20' stays until another digit shows that 20 was the century: '09/202' becomes '09/2', and
  // the 7 completes '09/27'.
  expect([...'9/2027'].reduce(type, '')).toBe('09/27');
});
