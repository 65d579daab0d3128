import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { expiryMask } from './expiryMask';
import { useMaskedInput } from './useMaskedInput';

/** A phone's field. Where the app gives no caret, the phone keeps the caret's distance from the text's end. */
async function openField(text: string) {
  // Keeps the value in state as a caller would. It is named `reported` because the hook returns a
  // `value` of its own, the text shown.
  const { result } = await renderHook(() => {
    const [value, onChangeText] = useState(text);
    return { reported: value, ...useMaskedInput({ value, mask: expiryMask, onChangeText }) };
  });
  return {
    read: () => [result.current.value, result.current.reported],
    fillIn: (typed: string) => act(() => result.current.onChangeText(typed)),
    leave: () => act(() => result.current.onBlur()),
    async type(keys: string, place: number) {
      let caret = place;
      for (const key of keys) {
        const { value } = result.current;
        // '⌫' takes away the character before the caret; another key is inserted there.
        const before = key === '⌫' ? value.slice(0, Math.max(0, caret - 1)) : value.slice(0, caret) + key;
        const behind = value.length - caret;
        await act(() => result.current.onChangeText(before + value.slice(caret)));
        // After '⌫' at 2 in '12/28', three characters lie behind the caret, so in '1/28' it stands
        // at 1.
        caret = result.current.selection?.start ?? Math.max(0, result.current.value.length - behind);
        // The hook drops its forced caret on this event, so the next key starts without it.
        await act(() => result.current.onSelectionChange());
      }
    },
  };
}

// A row holds the date, the caret's place, the keys and the value reported at the end.
it.each([
  ['12/28', 2, '⌫1', '11/28'],
  ['12/28', 2, '⌫⌫11', '11/28'],
  ['12/28', 2, '⌫⌫9', '09/28'],
  ['12/28', 1, '⌫0', '02/28'],
  ['02/28', 1, '⌫1', '12/28'],
  ['12/28', 4, '⌫3', '12/38'],
  // Left before the month is whole.
  ['09/28', 2, '⌫', '0/28'],
  ['12/28', 5, '⌫⌫⌫⌫⌫', ''],
])('a guest corrects the expiry date %s at %i with %s', async (text, place, keys, corrected) => {
  const field = await openField(text);
  await field.type(keys, place);
  expect(field.read()[1]).toBe(corrected);
  await field.leave();
  // Leaving drops the text kept as typed, so both must agree.
  expect(field.read()).toEqual([corrected, corrected]);
});

it('a month of one digit gets its zero once the field is left, and counts with it at once', async () => {
  const field = await openField('12/28');
  await field.type('⌫', 2);
  expect(field.read()).toEqual(['1/28', '01/28']);
  await field.leave();
  expect(field.read()).toEqual(['01/28', '01/28']);
});

it.each(['9/28', '09/28', '0928', '09/2028'])('%s filled in over an older date counts', async (text) => {
  const field = await openField('12/28');
  await field.fillIn(text);
  // Only the report is compared: '9/28' shares its end with the old date, so it passes for a
  // correction and is still shown without the zero.
  expect(field.read()[1]).toBe('09/28');
});
