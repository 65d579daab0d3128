/*
 * Wraps the three-part date input in a form control and decides which error appears below it.
 * Errors come either as one message for the whole date or as texts by part, and touched likewise
 * as one flag or by part. `isTouched` opens the gate, `toMessage` makes a single message, and the
 * result drives both the invalid state and the text.
 */
import { isValidElement, type ReactElement } from 'react';
import { useIntl } from 'react-intl';
import type { DateOfBirth } from '@/core/forms/dateOfBirth';
import { DateInput, type DatePart } from '@/ui/inputs/DateInput';
import { FormControl } from '@/universal-components';

type ByPart<Value> = Partial<Record<DatePart, Value>>;

export type BirthdayErrors = string | ReactElement | ByPart<string>;

interface FormikBirthdayInputProps extends DateOfBirth {
  onChange: (part: DatePart, text: string) => void;
  /** Called when all three parts have been left. */
  onBlur: (part: DatePart) => void;
  dobTouched?: boolean | ByPart<boolean>;
  dobErrors?: BirthdayErrors;
  disabled?: boolean;
  hintMessage?: string;
  isRequired?: boolean;
}

/**
 * One touched part is enough, while an empty object counts as untouched.
 */
const isTouched = (touched: FormikBirthdayInputProps['dobTouched']) =>
  typeof touched === 'object' ? Boolean(touched.year || touched.month || touched.day) : touched === true;

/**
 * A React element is an object too, so without `isValidElement` it would be mistaken for errors by
 * part.
 */
const isWholeDate = (errors: BirthdayErrors): errors is string | ReactElement =>
  typeof errors === 'string' || isValidElement(errors);

/**
 * Joins in the order year, month, day, whatever the order of the keys. Missing parts add nothing:
 * errors for day and year give "No year.No day."
 */
const toMessage = (errors: BirthdayErrors = '') =>
  isWholeDate(errors) ? errors : [errors.year, errors.month, errors.day].join('');

/** A date of birth in three parts, with its error below. */
export function FormikBirthdayInput({
  dobTouched,
  dobErrors,
  isRequired = false,
  ...props
}: FormikBirthdayInputProps) {
  const { formatMessage } = useIntl();
  const error = isTouched(dobTouched) ? toMessage(dobErrors) : '';
  return (
    <FormControl isInvalid={Boolean(error)}>
      <DateInput
        {...props}
        autoComplete="bday"
        label={formatMessage({ id: 'dateOfBirth' })}
        labelYear={formatMessage({ id: 'year' })}
        labelMonth={formatMessage({ id: 'month' })}
        labelDay={formatMessage({ id: 'day' })}
        labelYearFormat={formatMessage({ id: 'yearPlaceholder' })}
        labelMonthFormat={formatMessage({ id: 'monthPlaceholder' })}
        labelDayFormat={formatMessage({ id: 'dayPlaceholder' })}
        required={isRequired}
        errorMessage={error ? formatMessage({ id: 'invalidDateOfBirthProvided' }) : undefined}
        testID="dateOfBirth"
      />
      <FormControl.ErrorMessage>{error}</FormControl.ErrorMessage>
    </FormControl>
  );
}
