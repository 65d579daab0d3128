import { type Dispatch, type Ref, type SetStateAction, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { useLateKeys } from '@/kit/useLateKeys';
import { HStack, Text, TextInput, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { Field } from '../components/Field';
import { validateDOBDate, validateMonth, validateYear } from '../model/fieldRules';

export interface DateParts {
  day: string;
  month: string;
  year: string;
}

export const dobErrorOf = ({ day, month, year }: DateParts) =>
  validateMonth(month).validationError ??
  validateDOBDate(day, month, year).validationError ??
  validateYear(year, day, month).validationError;

/** Built as text, because a `Date` could shift the day by the phone's time zone. */
export const toDob = ({ day, month, year }: DateParts) =>
  `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}T00:00:00.000Z`;

export function fromDob(dob = ''): DateParts {
  const [year, month = '', day = ''] = dob.split('T')[0].split('-');
  return { day, month, year };
}

interface DOBProps {
  /** Of the first field. */
  ref?: Ref<TextInputInstance>;
  value: DateParts;
  /** Gets a function, because a phone may fill in all parts before the next drawing. */
  onChange: Dispatch<SetStateAction<DateParts>>;
  autoFocus?: boolean;
}

export function DOB({ ref, value, onChange, autoFocus }: DOBProps) {
  const copy = getCopy().dateOfBirth;
  const monthField = useRef<TextInputInstance>(null);
  const yearField = useRef<TextInputInstance>(null);
  const [hasLeftYear, setHasLeftYear] = useState(false);
  const error = hasLeftYear || value.year.length === 4 ? dobErrorOf(value) : undefined;

  const getLateKeys = useLateKeys();
  /** The first two digits are the part's own. Those behind them belong to the next part. */
  const typeTwo = (part: 'day' | 'month', text: string) => {
    const digits = sanitizeNumber(text);
    const own = digits.slice(0, 2);
    const [next, room, nextField] =
      part === 'day' ? (['month', 2, monthField] as const) : (['year', 4, yearField] as const);
    const late = getLateKeys(digits, own);
    onChange((held) => ({ ...held, [part]: own, [next]: (held[next] + late).slice(0, room) }));
    if (own.length === 2) nextField.current?.focus();
  };
  const fieldOf = (part: keyof DateParts) => ({
    accessibilityLabel: copy[part],
    placeholder: copy[`${part}Placeholder`],
    inputMode: 'numeric' as const,
    // Two more than a day and a month have, for digits that come before the focus has moved.
    maxLength: 4,
    flex: part === 'year' ? 3 : 2,
    value: value[part],
    isInvalid: error !== undefined,
  });

  return (
    <Field label={copy.label}>
      <VStack space="1">
        <HStack space="2">
          <TextInput
            {...fieldOf('day')}
            ref={ref}
            autoFocus={autoFocus}
            onChangeText={(text) => typeTwo('day', text)}
          />
          <TextInput {...fieldOf('month')} ref={monthField} onChangeText={(text) => typeTwo('month', text)} />
          <TextInput
            {...fieldOf('year')}
            ref={yearField}
            onChangeText={(year) => onChange((held) => ({ ...held, year: sanitizeNumber(year) }))}
            onBlur={() => setHasLeftYear(true)}
          />
        </HStack>
        <Text variant="bodyS" px="4" color={error ? 'error' : 'secondary_2'} accessibilityLiveRegion="polite">
          {error ?? copy.hint}
        </Text>
      </VStack>
    </Field>
  );
}
