import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react';
import { SheetTextInput, TextInput, useBottomSheetInternal } from '@/vq-design-system/src';
import { getTestID } from '../components/getTestID';
import { getCopy, getLanguage, Language } from '../copy/copy';
import type { MonetaryValue } from '../format/money';
import {
  type AmountValidations,
  addsToCutCents,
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
  const [entry, setEntry] = useState<ReturnType<typeof readEntry> & { error?: string }>({ text: '' });
  const reported = useRef({ text: '', plain: '' });
  const cutText = useRef<string>(undefined);
  const Field = useBottomSheetInternal(true) ? SheetTextInput : TextInput;

  const enter = (typed: string, knownCents?: number) => {
    const plain = withoutGroups(typed, entry.text, reported.current, language);
    reported.current = { text: typed, plain };
    const next = readEntry(plain, language, options);
    const error = validations && findAmountError(next.value, validations, language, options);
    cutText.current = next.isCut || next.text === cutText.current ? next.text : undefined;
    setEntry({ ...next, error });
    if (next.value && next.value.valueCents !== knownCents) onChangeValue?.(next.value);
    if (validations) onChangeValidity?.(error !== undefined);
  };
  // Each amount is reported, since `value` may be older than what the caller was told last.
  const type = (typed: string) => {
    if (!addsToCutCents(typed, entry.text, cutText.current)) enter(typed);
  };

  const startFrom = useEffectEvent((valueCents: number) => {
    // If `value` equals what was typed, the text stays as it was typed.
    if (value && valueCents !== entry.value?.valueCents)
      enter(writeEntry(value, language, options), valueCents);
  });
  const cents = value?.valueCents;
  useEffect(() => {
    if (firstRender && cents !== undefined) startFrom(cents);
  }, [firstRender, cents]);

  const isFrench = language === Language.Fr;
  const sign = showCurrencySymbol ? <DollarSign /> : undefined;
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
      onChangeText={type}
    />
  );
}
