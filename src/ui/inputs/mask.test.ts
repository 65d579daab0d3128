/*
 * Checks the mask functions without a field: shaping text, following an edit with its caret, and
 * hiding what was typed.
 */
import { applyMask, editMasked, type Mask, type MaskEntry, obfuscate } from './mask';

const digit = /\d/;
const expiry = [digit, digit, '/', digit, digit];
const short: MaskEntry[] = [digit, digit, '-', digit];
/**
 * A mask may depend on the text: a leading 3 picks the shorter one, so '3123' becomes '31-2' and
 * its last digit is dropped.
 */
const bySize: Mask = (text) => (text.startsWith('3') ? short : expiry);

// '12' gets no slash by itself, but a slash that was typed stays.
it.each([
  ['12', '12', expiry],
  ['123', '12/3', expiry],
  ['12/34', '12/34', expiry],
  ['12/', '12/', expiry],
  ['a1 2-3x45', '12/34', expiry],
  ['/', '', expiry],
  ['', '', expiry],
  ['3123', '31-2', bySize],
])('brings "%s" into the shape "%s"', (text, masked, mask) => {
  expect(applyMask(text, mask)).toBe(masked);
});

// In the second row, the 9 lands between '1' and '2/3'. '192/3' is shaped into '19/23', and the
// caret follows '19', at 2.
it.each([
  // What is shown, what the edit makes of it, the value and the caret after it.
  ['types on', '12', '123', '12/3', 4],
  ['types into the middle', '12/3', '192/3', '19/23', 2],
  ['deletes before the slash', '12/34', '1/34', '13/4', 1],
  ['deletes the slash', '12/34', '1234', '12/34', 2],
  ['replaces everything', '12/34', '9', '9', 1],
])('keeps the caret where the guest %s', (_, shown, text, value, caret) => {
  expect(editMasked({ masked: shown, shown, text }, expiry)).toEqual({ value, caret });
});

it('knows what is behind a hidden value', () => {
  const hidden = { masked: '12/34', shown: '••/••' };
  expect(editMasked({ ...hidden, text: '••/•' }, expiry).value).toBe('12/3');
  // Only the 9 differs from what was shown, so the other characters come from the masked value:
  // '1', '9' and '/34'.
  expect(editMasked({ ...hidden, text: '•9/••' }, expiry)).toEqual({ value: '19/34', caret: 2 });
});

it('hides what was typed, and leaves what the mask sets', () => {
  expect(obfuscate('12/3', [/\d/, /\d/, '/', /\d/, /\d/], '•')).toBe('••/•');
});
