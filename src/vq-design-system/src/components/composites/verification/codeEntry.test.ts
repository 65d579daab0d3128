/*
 * Checks that the text of a box's field is read as one key, a deletion or a paste, depending on
 * what the box held before.
 */
import { readEntry, setCharacter } from './codeEntry';

test.each<[string, string, string, ReturnType<typeof readEntry>]>([
  ['a key in an empty box', ' ', '4', { type: 'character', text: '4' }],
  ['a key beside the blank of an empty box', ' ', ' 4', { type: 'character', text: '4' }],
  ['a key before the character', '4', '54', { type: 'character', text: '5' }],
  ['a box emptied', '4', '', { type: 'backspace' }],
  ['a space', '4', ' ', { type: 'backspace' }],
  ['two characters that replace another', '4', '12', { type: 'paste', text: '12' }],
  ['a paste beside the blank', ' ', ' 12-34-56', { type: 'paste', text: '12-34-56' }],
])('%s', (_, present, text, entry) => expect(readEntry(text, present)).toEqual(entry));

test('a character stays in its place when the code before it is too short', () => {
  // Index 4 needs five places, so the two places between are filled with blanks.
  expect(setCharacter(['1', '2'], 4, '5')).toBe('12  5');
});
