import { getCopy, type Language } from '../copy/copy';
import {
  convertCentsToDollars,
  decimalSeparator,
  formatMonetaryValue,
  groupSeparator,
  type MonetaryValue,
  type MonetaryValueFormatOptions,
  monetaryValueFromFormattedString,
  numberSigns,
  validCurrencyWhileTyping,
} from '../format/money';

export interface AmountValidations {
  required?: boolean;
  requiredError?: string;
  min?: MonetaryValue;
  /** "{amount}" stands for the limit, here and in `maxError`. */
  minError?: string;
  max?: MonetaryValue;
  maxError?: string;
}

export interface EntryOptions extends Pick<MonetaryValueFormatOptions, 'showCents' | 'showSign'> {
  /** Groups the digits as the language does. */
  localize?: boolean;
}

/** A text that the field has reported, and how it was read: with a blank for each mark between thousands. */
export interface ReportedText {
  text: string;
  plain: string;
}

/** The one piece in which two texts differ. `kept` counts the characters behind it. */
function findEdit(text: string, before: string) {
  const shorter = Math.min(text.length, before.length);
  let start = 0;
  while (start < shorter && text[start] === before[start]) start++;
  let kept = 0;
  while (start + kept < shorter && text.at(-1 - kept) === before.at(-1 - kept)) kept++;
  const added = text.slice(start, text.length - kept);
  return { start, kept, added, size: added.length + before.length - start - kept };
}

/**
 * Drops the marks that the field itself has put between thousands. After a key press or a deletion they may stand where
 * they would begin the cents. A fast one still changes the text that was reported `last`, not the one `shown` since.
 */
export function withoutGroups(typed: string, shown: string, last: ReportedText, language: Language) {
  const before = [{ text: shown, plain: shown.replaceAll(groupSeparator[language], ' ') }];
  if (last.text !== typed) before.push(last);
  const [{ plain, start, kept, added }] = before
    .map((held) => ({ ...held, ...findEdit(typed, held.text) }))
    .sort((one, other) => one.size - other.size);
  if (added.length > 1) return typed;
  const edited = plain.slice(0, start) + added + plain.slice(plain.length - kept);
  return edited.replace(/[.,]$/, decimalSeparator[language]);
}

/**
 * What a field for whole dollars has cut off: a mark, and the digits typed after it. Without the mark, cents would count
 * as dollars. A third digit tells that they are none: "55,000" are thousands, in both languages.
 */
export class CutEnd {
  #shown = '';
  #end = '';

  /** All that the guest has typed, if `typed` adds to an end that was cut off. */
  restore(typed: string, shown: string) {
    const isCut = shown && shown === this.#shown && this.#end;
    if (!isCut || typed === shown || !typed.startsWith(shown)) return typed;
    this.#end += typed.at(-1);
    return shown + this.#end.replace(/^.(?=\d{3})/, '');
  }

  /** Call this with each text that the field will show, and with the `mark` that was cut off, if any. */
  note(shown: string, mark?: string) {
    if (mark) this.#end = mark;
    else if (shown !== this.#shown) this.#end = '';
    this.#shown = shown;
  }
}

/**
 * The text to show for what was typed. `value` is missing until that is a complete amount. `isCut` if a mark for cents
 * was the last character and isn't shown.
 */
export function readEntry(
  typed: string,
  language: Language,
  { showCents = 'auto', showSign = 'auto', localize = true }: EntryOptions = {},
): { text: string; value?: MonetaryValue; isCut?: boolean } {
  const separator = decimalSeparator[language];
  const first = typed.charAt(0);
  const isSigned = numberSigns.includes(first);
  const keepsSign = isSigned && (showSign === 'always' || (showSign === 'auto' && first === '-'));
  const [dollars, cents] = validCurrencyWhileTyping(isSigned ? typed.slice(1) : typed, language).split(
    separator,
  );
  const isCut = cents === '' && showCents === 'never';
  const fraction = cents === undefined || showCents === 'never' ? '' : separator + cents;
  const text = `${keepsSign ? first : ''}${dollars}${fraction}`;

  const isIncomplete = text === '' || text.endsWith(separator) || isSigned;
  const value = isIncomplete ? undefined : monetaryValueFromFormattedString(text, language);
  if (!value || !localize) return { text, value, isCut };
  // The decimals stay as typed, because "12.0" may become "12.05".
  const dollarsText = formatMonetaryValue(value, language, { showCents: 'never', showSign });
  return { text: dollarsText + fraction, value, isCut };
}

/** The text to start a field with. */
export const writeEntry = (
  value: MonetaryValue,
  language: Language,
  { showCents, localize = true }: EntryOptions = {},
) =>
  localize
    ? formatMonetaryValue(value, language, { showCents })
    : String(convertCentsToDollars(value.valueCents)).replace('.', decimalSeparator[language]);

/** The message of the first broken rule, which may be empty. Undefined if the value is valid. */
export function findAmountError(
  value: MonetaryValue | undefined,
  { required, requiredError, min, minError, max, maxError }: AmountValidations,
  language: Language,
  { showCents, localize = true }: EntryOptions = {},
) {
  const naming = (limit: MonetaryValue, text = '') =>
    text.replace('{amount}', () =>
      localize
        ? formatMonetaryValue(limit, language, { showCents, showCurrencySymbol: true })
        : String(convertCentsToDollars(limit.valueCents)),
    );
  if (!value) return required ? (requiredError ?? getCopy(language).validation.requiredError) : undefined;
  if (max && value.valueCents > max.valueCents) return naming(max, maxError);
  if (min && value.valueCents < min.valueCents) return naming(min, minError);
  return undefined;
}
