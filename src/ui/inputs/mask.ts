/** Either a fixed character, which is inserted automatically, or a pattern for a typed one. */
export type MaskEntry = string | RegExp;
type MaskEntries = readonly MaskEntry[] | ((text: string) => readonly MaskEntry[]);
export interface TidyMask {
  entries: MaskEntries;
  /** Rewrites what was typed, pasted or filled in before it is brought into shape. */
  tidy: (text: string) => string;
  /** What a correction in the middle may lead through. The field shows it as it is until the guest has gone on. */
  unfinished: RegExp;
}
export type Mask = MaskEntries | TidyMask;

function entriesFor(mask: Mask, text: string): readonly MaskEntry[] {
  if (typeof mask === 'function') return mask(text);
  return 'tidy' in mask ? entriesFor(mask.entries, text) : mask;
}

/**
 * Puts the text into the mask's form. Fixed characters are added only when something follows them, so that they can
 * be deleted.
 */
export function applyMask(text: string, mask: Mask): string {
  const tidied = 'tidy' in mask ? mask.tidy(text) : text;
  const typed = [...tidied];
  let masked = '';
  let waiting = '';
  for (const entry of entriesFor(mask, tidied)) {
    if (typeof entry === 'string') {
      waiting += entry;
      if (typed[0] !== entry) continue;
      typed.shift();
      masked += waiting;
      waiting = '';
    } else {
      while (typed.length > 0 && !entry.test(typed[0])) typed.shift();
      if (typed.length === 0) break;
      masked += waiting + typed.shift();
      waiting = '';
    }
  }
  return masked;
}

/** The empty mask, with a character in each place that is to be typed. */
export const fillMask = (mask: Mask, character: string) =>
  entriesFor(mask, '')
    .map((entry) => (typeof entry === 'string' ? entry : character))
    .join('');

/** Hides what was typed, and leaves the characters that the mask sets. */
export const obfuscate = (masked: string, mask: Mask, character: string) => {
  const entries = entriesFor(mask, masked);
  return [...masked].map((typed, index) => (entries[index] === typed ? typed : character)).join('');
};

interface Edit {
  /** The value before the edit, masked, and as it was shown. */
  masked: string;
  shown: string;
  /** What the field holds after the edit. */
  text: string;
}

/** The value that an edit leads to, and where the caret belongs in it. */
export function editMasked({ masked, shown, text }: Edit, mask: Mask) {
  const shorter = Math.min(shown.length, text.length);
  let start = 0;
  while (start < shorter && shown[start] === text[start]) start++;
  let kept = 0;
  while (kept < shorter - start && shown.at(-1 - kept) === text.at(-1 - kept)) kept++;

  const upToCaret = masked.slice(0, start) + text.slice(start, text.length - kept);
  const edited = upToCaret + masked.slice(masked.length - kept);
  if (kept > 0 && 'tidy' in mask && mask.unfinished.test(edited))
    return { value: edited, caret: upToCaret.length };
  const value = applyMask(edited, mask);
  return { value, caret: kept === 0 ? value.length : applyMask(upToCaret, mask).length };
}
