/*
 * Checks a date of birth and returns a translated error, or null when there is nothing to object
 * to. `getDobErrors` deals with missing parts first and passes only complete dates to `checkDate`;
 * the legacy variant splits its text and goes there directly.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { isFuture } from 'date-fns/isFuture';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { ReactElement } from 'react';
import type { IntlShape } from 'react-intl';
import { brand, ORXBrand } from '@/core/config/environment';
import { type DateOfBirth, formatDateObject } from '@/core/forms/dateOfBirth';
import { REGIONS, type Region } from '@/core/locale/localeTables';
import { now } from '@/core/time/clock';
import { LONGEST_RECORDED_HUMAN_LIFE_IN_YEARS, MINIMUM_SIGNUP_AGE } from '../model/signUpForm';
import { AgeLimitMessage } from './AgeLimitMessage';
import { isFieldRequired, validationConfig } from './fieldRequirements';
import { formatListOfWords, JoinType } from './listOfWords';

/** A text, or a message with links in it. */
export type FieldError = string | ReactElement;

type FormatMessage = IntlShape['formatMessage'];

const noDate: DateOfBirth = { year: '', month: '', day: '' };
const dateParts = ['year', 'month', 'day'] as const;

function checkDate(parts: DateOfBirth, formatMessage: FormatMessage, region: Region): FieldError | null {
  const date = parseISO(formatDateObject(parts));
  const invalid = formatMessage({ id: 'invalidDateOfBirthProvided' });
  // `parseISO` returns an invalid date instead of throwing. This check must come first: with no
  // valid age the comparisons below would all fail and end in the age message.
  if (!isValid(date)) return invalid;
  if (isFuture(date)) return formatMessage({ id: 'futureDateOfBirthProvided' });

  // Counts full years, so the day before a birthday still gives the lower age. An age equal to
  // either limit is accepted.
  const age = differenceInYears(now(), date);
  if (age > LONGEST_RECORDED_HUMAN_LIFE_IN_YEARS) return invalid;
  if (age >= MINIMUM_SIGNUP_AGE) return null;
  // This one brand and region pair gets the plain invalid-date text instead of the message with
  // links.
  return brand() === ORXBrand.ZMR && region === REGIONS.CH ? invalid : <AgeLimitMessage />;
}

export function getDobErrors(
  parts: DateOfBirth = noDate,
  formatMessage: FormatMessage,
  region: Region,
): FieldError | null {
  const missing = dateParts.filter((part) => !parts[part]);
  if (missing.length === 0) return checkDate(parts, formatMessage, region);
  // For a required field, one missing part gives the same message as an empty date.
  if (isFieldRequired(region, validationConfig, 'dob')) return formatMessage({ id: 'dateOfBirthIsRequired' });
  // An optional date may be left blank altogether, but not half filled.
  if (missing.length === dateParts.length) return null;

  const missingFields = formatListOfWords({
    formatMessage,
    list: missing.map((part) => formatMessage({ id: part }).toLocaleLowerCase()),
    joinType: JoinType.CONJUCTION,
  });
  // With year '1990', an empty month and day '5', the count is 1 and the list names the month.
  return formatMessage({ id: 'invalidDateMissingFields' }, { count: missing.length, missingFields });
}

/** For the older field, which holds "month/day/year". */
export function getLegacyDobErrors(text: string, formatMessage: FormatMessage, region: Region) {
  if (!text) return null;
  // "7/4/1990" gives month '7', day '4' and year '1990'. Parts that are absent become ''.
  const [month = '', day = '', year = ''] = text.split('/');
  return checkDate({ month, day, year }, formatMessage, region);
}
