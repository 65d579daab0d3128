/*
 * Draws a date as three text fields inside one field set, and reports changes and blurs by part.
 * The caller holds the values: typed text is checked in `handleChange` and passed to `onChange`,
 * and comes back through `year`, `month` and `day`. `useGroupBlur` joins the focus events of the
 * three fields into one blur for the group. An error is shown once for the whole date, while each
 * field is merely marked invalid.
 */
import { useEffect, useRef } from 'react';
import type { TextInputProps as NativeTextInputProps, TextInputChangeEvent } from 'react-native';
import { useFieldError } from '@/kit/components/form/formControlContext';
import { Box, HStack, makeUclComponent } from '@/universal-components';
import { FieldSet, type FieldSetProps } from './FieldSet';
import { getDateInputLabel } from './requiredLabel';
import { TextInput } from './TextInput';
import { useIdCounter } from './useIdCounter';

/**
 * The order here is the order of the fields on the screen, and `DatePart` is derived from it.
 */
const PARTS = ['year', 'month', 'day'] as const;
export type DatePart = (typeof PARTS)[number];

const MAX_LENGTHS = { year: 4, month: 2, day: 2 };

type AutoComplete = Record<DatePart, NativeTextInputProps['autoComplete']>;
/**
 * Looked up by the `autoComplete` prop. Any name without an entry leaves the fields' own
 * `autoComplete` undefined.
 */
const AUTO_COMPLETE: Partial<Record<string, AutoComplete>> = {
  bday: { year: 'birthdate-year', month: 'birthdate-month', day: 'birthdate-day' },
};

export type DateInputProps = Omit<FieldSetProps, 'label' | 'onBlur' | 'children' | 'messageId'> & {
  year?: string;
  month?: string;
  day?: string;
  onChange?: (part: DatePart, text: string) => void;
  /** Called when the focus has left all three fields. */
  onBlur?: (part: DatePart) => void;
  label?: string;
  required?: boolean;
  /**
   * Serves as the field's placeholder and, after `label`, as its spoken name: "Date of birth" and
   * "Year" give "Date of birth Year".
   */
  labelYear?: string;
  labelMonth?: string;
  labelDay?: string;
  /**
   * Shown as a hint under the field, and left out while there is an error message.
   */
  labelYearFormat?: string;
  labelMonthFormat?: string;
  labelDayFormat?: string;
  /** "bday" lets the phone fill in the date of birth. */
  autoComplete?: string;
};

/** Tells when the focus leaves a group of fields, rather than going from one to the next. */
function useGroupBlur(onBlur?: (part: DatePart) => void) {
  const focused = useRef(new Set<DatePart>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a pending timer on unmount, so that `onBlur` is not called for a date that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  return (part: DatePart) => ({
    onFocus: () => {
      focused.current.add(part);
    },
    // A blur alone doesn't tell where the focus goes, so the check waits for a moment. Going from
    // year to day, the year is removed and a timer starts; the day's focus then adds it to the
    // set, and the timer finds one entry and stays silent. If the day is left too, the set is
    // empty and `onBlur` gets `day`, the field left last.
    onBlur: () => {
      focused.current.delete(part);
      // Restarts the wait, so that quick blurs in a row lead to one report.
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        if (focused.current.size === 0) onBlur?.(part);
      }, 1);
    },
  });
}

/** Year, month and day in fields of their own, which take only digits. */
function PlainDateInput({
  year,
  month,
  day,
  onChange,
  onBlur,
  label,
  required,
  labelYear,
  labelMonth,
  labelDay,
  labelYearFormat,
  labelMonthFormat,
  labelDayFormat,
  errorMessage,
  disabled,
  autoComplete = '',
  testID,
  ...props
}: DateInputProps) {
  const messageId = useIdCounter('message');
  // The error message belongs to the whole date, not to one of the fields.
  const dateError = useFieldError();
  const watchFocus = useGroupBlur(onBlur);
  const values = { year, month, day };
  const labels = { year: labelYear, month: labelMonth, day: labelDay };
  const formats = { year: labelYearFormat, month: labelMonthFormat, day: labelDayFormat };

  const handleChange = (part: DatePart) => (event: TextInputChangeEvent) => {
    const { text } = event.nativeEvent;
    // The empty text matches too, which lets the guest clear a field. `07` passes as text and
    // keeps its zero, while `1a`, `-1` and `1.5` are stopped and never reach `onChange`.
    if (/^\d*$/.test(text)) {
      onChange?.(part, text);
    } else {
      event.preventDefault();
      event.stopPropagation();
    }
  };

  // `props` come after the field set's own props and can replace them. In each field, `isInvalid`
  // comes after `dateError`, so `errorMessage` decides it.
  return (
    <FieldSet
      disabled={disabled}
      label={getDateInputLabel({ label, required })}
      messageId={messageId}
      errorMessage={errorMessage}
      testID={testID && `${testID}-message`}
      {...props}
    >
      <HStack space="2" minWidth="260px">
        {PARTS.map((part) => (
          <Box key={part} flex={1}>
            <TextInput
              {...watchFocus(part)}
              {...dateError}
              px="3"
              keyboardType="numeric"
              autoComplete={AUTO_COMPLETE[autoComplete]?.[part]}
              maxLength={MAX_LENGTHS[part]}
              value={values[part]}
              onChange={handleChange(part)}
              placeholder={labels[part]}
              accessibilityLabel={[label, labels[part]].filter(Boolean).join(' ')}
              hintMessage={errorMessage ? undefined : formats[part]}
              isInvalid={Boolean(errorMessage)}
              isDisabled={disabled}
              testID={testID && `${testID}-${part}`}
            />
          </Box>
        ))}
      </HStack>
    </FieldSet>
  );
}

export const DateInput = makeUclComponent(PlainDateInput);
