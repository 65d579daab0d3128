/*
 * Shows a text field for an amount, formats the entry for the guest's language and reports its
 * value in cents. Typed text goes through `enter`, which undoes the field's own grouping, parses
 * the rest, checks the limits and then tells the caller. The field holds its own text, which
 * `value` replaces only while `firstRender` is true.
 */
import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react';
import { SheetTextInput, TextInput, useBottomSheetInternal } from '@/vq-design-system/src';
import { getTestID } from '../components/getTestID';
import { getCopy, getLanguage, Language } from '../copy/copy';
import type { MonetaryValue } from '../format/money';
import {
  type AmountValidations,
  CutEnd,
  type EntryOptions,
  findAmountError,
  readEntry,
  withoutGroups,
  writeEntry,
} from './amountEntry';
import { DollarSign } from './DollarSign';

interface AmountInputProps
  extends EntryOptions,
    Omit<ComponentProps<typeof TextInput>, 'value' | 'onChangeText'> {
  value?: MonetaryValue;
  /** Not called while the entry is empty or incomplete. */
  onChangeValue?: (value: MonetaryValue) => void;
  /** Told true when the entry has an error. */
  onChangeValidity?: (hasError: boolean) => void;
  validations?: AmountValidations;
  showCurrencySymbol?: boolean;
  enabled?: boolean;
  /** While true, a new `value` replaces the text. */
  firstRender?: boolean;
}

export function AmountInput({
  value,
  onChangeValue,
  onChangeValidity,
  validations,
  showCents,
  showSign,
  localize,
  showCurrencySymbol = true,
  enabled = true,
  firstRender,
  errorText,
  testID = getTestID('amount-input'),
  ...field
}: AmountInputProps) {
  const language = getLanguage();
  const options = { showCents, showSign, localize };
  // There is no error before the first entry, so a required field doesn't start out marked.
  const [entry, setEntry] = useState<ReturnType<typeof readEntry> & { error?: string }>({ text: '' });
  // A ref, because a second key may arrive before the next render, while `entry` is still the old
  // one.
  const reported = useRef({ text: '', plain: '' });
  const [cutEnd] = useState(() => new CutEnd());
  const Field = useBottomSheetInternal(true) ? SheetTextInput : TextInput;

  // With "1,234" shown, a deletion gives "1,23", which has to be read as 123 and not as 1.23. If
  // `all` differs from `typed`, the cut end was put back already, so it is parsed as it is.
  // `knownCents` is what the caller gave, and isn't reported back.
  const enter = (typed: string, all = typed, knownCents?: number) => {
    const plain = all === typed ? withoutGroups(typed, entry.text, reported.current, language) : all;
    reported.current = { text: typed, plain };
    const next = readEntry(plain, language, options);
    const error = validations && findAmountError(next.value, validations, language, options);
    cutEnd.note(next.text, next.isCut ? typed.at(-1) : undefined);
    setEntry({ ...next, error });
    // Each amount is reported, since `value` may be older than what the caller was told last.
    if (next.value && next.value.valueCents !== knownCents) onChangeValue?.(next.value);
    if (validations) onChangeValidity?.(error !== undefined);
  };

  // As an effect event this sees the latest entry and options without making the effect run for
  // each key press.
  const startFrom = useEffectEvent((valueCents: number) => {
    // If `value` equals what was typed, the text stays as it was typed.
    if (value && valueCents !== entry.value?.valueCents)
      enter(writeEntry(value, language, options), undefined, valueCents);
  });
  const cents = value?.valueCents;
  useEffect(() => {
    if (firstRender && cents !== undefined) startFrom(cents);
  }, [firstRender, cents]);

  const isFrench = language === Language.Fr;
  const sign = showCurrencySymbol ? <DollarSign /> : undefined;
  // `field` is spread before `value` and `onChangeText`, so a caller can replace `isInvalid` but
  // not the handling of the text.
  return (
    <Field
      accessibilityLabel={getCopy().amountInput.label}
      keyboardType={showCents === 'never' ? 'number-pad' : 'numeric'}
      textAlign={isFrench ? 'right' : 'left'}
      leftElement={isFrench ? undefined : sign}
      rightElement={isFrench ? sign : undefined}
      editable={enabled}
      isInvalid={entry.error !== undefined}
      errorText={entry.error || errorText}
      testID={testID}
      {...field}
      value={entry.text}
      onChangeText={(typed: string) => enter(typed, cutEnd.restore(typed, entry.text))}
    />
  );
}
