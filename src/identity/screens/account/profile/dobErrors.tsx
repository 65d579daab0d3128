/*
 * Checks a typed date of birth and words what is wrong with it. `checkDob` gives a kind of error
 * for each part, and `getDobErrorText` turns these into the one message for all three fields. The
 * kinds stay apart from the texts so that the form can mark single fields. The order of the checks
 * matters in both, as later ones rely on what the earlier ones have ruled out.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { isExists } from 'date-fns/isExists';
import type { ReactNode } from 'react';
import type { IntlShape } from 'react-intl';
import type { DateOfBirth } from '@/core/forms/dateOfBirth';
import { outsidePath } from '@/core/navigation/destination';
import { ROUTES } from '@/core/navigation/routes';
import { getTestID } from '@/core/utils/general';
import LinkBase from '@/ui/links/LinkBase';
import { Text } from '@/vq-design-system/src';
import { LONGEST_RECORDED_HUMAN_LIFE_IN_YEARS, MINIMUM_SIGNUP_AGE } from '../../../model/signUpForm';
import { formatListOfWords, JoinType } from '../../../validation/listOfWords';

/**
 * This order also decides how missing parts are listed and which wrong part is named first.
 */
export const DATE_PARTS = ['day', 'month', 'year'] as const;
type Part = (typeof DATE_PARTS)[number];

export type DobErrors = Partial<Record<Part, string>>;

export const isRequiredOrInvalid = (kind?: string) => kind === 'REQUIRED' || kind === 'INVALID';

/**
 * Bounds for a part on its own. A 31 April passes here and is caught by `isExists`.
 */
const HIGHEST = { day: 31, month: 12, year: 9999 };

/** The kind of error of each part. No date at all is fine. */
export function checkDob(dob: DateOfBirth, now: Date): DobErrors {
  if (DATE_PARTS.every((part) => !dob[part])) return {};
  // The condition is negated as a whole so that text that isn't a number fails too: it gives
  // `NaN`, and comparisons with that are false. An empty part counts as 0 and becomes
  // `'REQUIRED'`, while a typed `0` becomes `'INVALID'`.
  const wrongParts = DATE_PARTS.filter(
    (part) => !(Number(dob[part]) >= 1 && Number(dob[part]) <= HIGHEST[part]),
  );
  if (wrongParts.length > 0)
    return Object.fromEntries(wrongParts.map((part) => [part, dob[part] ? 'INVALID' : 'REQUIRED']));

  // JavaScript counts months from 0, so a typed 3 for March becomes 2.
  const date = [Number(dob.year), Number(dob.month) - 1, Number(dob.day)] as const;
  // Each part is in range here, so none can be blamed alone: 31 February marks all three. So does
  // the year 90, which `Date` would read as 1990.
  if (!isExists(...date)) return { day: 'INVALID', month: 'INVALID', year: 'INVALID' };
  // Has to come before the age, which would be negative for a future date and pass for too young.
  if (new Date(...date) > now) return { year: 'FUTURE_DATE' };
  const age = differenceInYears(now, new Date(...date));
  if (age > LONGEST_RECORDED_HUMAN_LIFE_IN_YEARS) return { year: 'INVALID' };
  // A guest who reaches the minimum age today is accepted.
  return age < MINIMUM_SIGNUP_AGE ? { year: 'BELOW_MINIMUM' } : {};
}

type FormatMessage = IntlShape['formatMessage'];

function explainAgeLimit(formatMessage: FormatMessage) {
  const link = (
    page: 'TERMS_OF_SERVICE' | 'PRIVACY_POLICY',
    label: 'termsOfService' | 'privacyPolicy',
    testID: string,
  ) => (
    <LinkBase
      key={label}
      isInline
      to={outsidePath(formatMessage({ id: ROUTES[page] }))}
      testID={getTestID(testID)}
    >
      <Text variant="bodyS" underline color="interface.cautionRed.900">
        {formatMessage({ id: label })}
      </Text>
    </LinkBase>
  );
  // The links are elements put into the translated sentence, so each language can place them where
  // it needs them.
  return formatMessage(
    { id: 'dateOfBirthIsBelowMinimum' },
    {
      termsLink: link('TERMS_OF_SERVICE', 'termsOfService', 'profile-dob-terms-of-service'),
      privacyPolicyLink: link('PRIVACY_POLICY', 'privacyPolicy', 'profile-dob-privacy-policy'),
    },
  );
}

/** What stands under the three fields. */
export function getDobErrorText(errors: DobErrors, formatMessage: FormatMessage): ReactNode {
  const nameOf = (part: Part) => formatMessage({ id: part }).toLocaleLowerCase();
  // Missing parts go before wrong ones: with only month 13 typed, the message names the day and
  // the year, with a count of 2.
  const missing = DATE_PARTS.filter((part) => errors[part] === 'REQUIRED').map(nameOf);
  if (missing.length > 0) {
    const missingFields = formatListOfWords({ formatMessage, list: missing, joinType: JoinType.CONJUCTION });
    return formatMessage({ id: 'invalidDateMissingFields' }, { count: missing.length, missingFields });
  }
  // Nothing is `'REQUIRED'` by now, so this finds the invalid parts. Three get a message about the
  // whole date. Of two, only the first is named: 32/13/1990 asks about the day, and about the
  // month once the day is right.
  const [first, ...others] = DATE_PARTS.filter((part) => isRequiredOrInvalid(errors[part]));
  if (others.length === 2) return formatMessage({ id: 'invalidDateOfBirthProvided' });
  if (first) return formatMessage({ id: 'invalidDatePart' }, { part: nameOf(first) });
  if (errors.year === 'BELOW_MINIMUM') return explainAgeLimit(formatMessage);
  // The empty string means that there is nothing to show.
  return errors.year === 'FUTURE_DATE' ? formatMessage({ id: 'futureDateOfBirthProvided' }) : '';
}
