/** Stands in the code for a box that is empty. */
const BLANK = ' ';

export const isBlank = (character = BLANK) => character === BLANK || character === '';

/** What the guest did, derived from the text in a box's field. */
export type Entry = { type: 'character' | 'paste'; text: string } | { type: 'backspace' };

/** `present` is the character that was in the box before. The field's text may still contain it. */
export function readEntry(text: string, present = ''): Entry {
  const isBesidePresent = text.length === 2 && present !== '' && text.includes(present);
  const entered = isBesidePresent ? text.replace(present, '') : text;
  if (isBlank(entered)) return { type: 'backspace' };
  if (entered.length === 1) return { type: 'character', text: entered };
  return { type: 'paste', text: present === BLANK ? entered.replace(/^ | $/, '') : entered };
}

/** The most characters that may reach a full box before the focus leaves it. More have been pasted. */
const MOST_LATE_KEYS = 2;

/** Whether the guest has typed on in a box that is full. */
export const isTypedOn = (text: string, present: string) =>
  !isBlank(present) && text.startsWith(present) && text.length > 1 && text.length <= 1 + MOST_LATE_KEYS;

/** Puts characters into the first empty boxes behind the one at `index`. Undefined if all are full. */
export function fillBehind(characters: readonly string[], index: number, text: string) {
  const start = characters.findIndex((character, box) => box > index && isBlank(character));
  if (start < 0) return undefined;
  const filled = [...characters];
  filled.splice(start, text.length, ...text);
  return { code: filled.slice(0, characters.length).join(''), last: start + text.length - 1 };
}

/** The characters of a code; a code that is shorter than the row leaves the last boxes without one. */
export const splitCode = (code: string, length: number) => (code ? [...code] : Array(length).fill(BLANK));

export const setCharacter = (characters: readonly string[], index: number, character = BLANK) =>
  Array.from({ length: Math.max(characters.length, index + 1) }, (_, box) =>
    box === index ? character : (characters[box] ?? BLANK),
  ).join('');

/** Removes the character that was in the box before, if a whole code has been pasted next to it. */
export function dropPresent(text: string, present: string, length: number) {
  if (!present || text.length !== length + 1) return text;
  if (text.startsWith(present)) return text.slice(1);
  return text.endsWith(present) ? text.slice(0, -1) : text;
}

/** A pasted text as a code that fills the row. */
export const fitCode = (text: string, length: number) => text.slice(0, length).padEnd(length, BLANK);
