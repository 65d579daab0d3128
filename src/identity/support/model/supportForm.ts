/*
 * Holds the support form's blank values, its validation and the texts written from an order's
 * restaurant and time. `validateForm` joins two direct checks, for the e-mail address and the
 * consent, with the schema's checks for comments, service mode and date, and returns the messages
 * by field.
 */
import { isExists } from 'date-fns/isExists';
import type { IntlShape } from 'react-intl';
import type { DateOfBirth } from '@/core/forms/dateOfBirth';
import { isEmailValid } from '@/core/forms/fieldChecks';
import { type FormSchema, getFormErrorsForStruct } from '@/core/forms/getFormErrorsForStruct';

export const simplifiedServiceModesForSupport = ['pickUp', 'delivery', 'notApplicable'] as const;

export const blankSupportForm = {
  name: '',
  email: '',
  storeAddress: '',
  restaurantId: '',
  orderDateTime: { day: '', month: '', year: '' } as DateOfBirth,
  comments: '',
  serviceMode: '',
  agreesToTermsOfService: false,
};

/**
 * Derived from the blank form, so a field added there also enters the type and the schema's input.
 */
export type SupportFormValues = typeof blankSupportForm;

/**
 * The date is optional, but a part of one isn't enough. `isExists` counts months from zero:
 * 31/2/2026 is tried as (2026, 1, 31) and fails, and a lone year fails too, as its blank day
 * becomes 0.
 */
const isDateOrBlank = ({ year, month, day }: DateOfBirth) =>
  !(year || month || day) || isExists(Number(year), Number(month) - 1, Number(day));

const createSchema = (asksServiceMode: boolean): FormSchema<SupportFormValues, 'required' | 'date'> => ({
  // Comments of nothing but spaces count as missing. The service mode is demanded only where the
  // form asks for it.
  validate: ({ comments, serviceMode, orderDateTime }) => ({
    errors: [
      ...(comments.trim() ? [] : [{ type: 'required' as const, path: ['comments'] }]),
      ...(serviceMode || !asksServiceMode ? [] : [{ type: 'required' as const, path: ['serviceMode'] }]),
      ...(isDateOrBlank(orderDateTime) ? [] : [{ type: 'date' as const, path: ['orderDateTime'] }]),
    ],
  }),
});

export function validateForm(
  values: SupportFormValues,
  formatMessage: IntlShape['formatMessage'],
  asksServiceMode = false,
) {
  const checkSchema = getFormErrorsForStruct(
    createSchema(asksServiceMode),
    { required: 'requiredField', date: 'supportDateInvalid' },
    formatMessage,
  );
  // Spreading `false` adds no key, so a field that passes its check here gets no entry.
  return {
    ...(!isEmailValid(values.email) && { email: formatMessage({ id: 'notValidEmailError' }) }),
    ...(!values.agreesToTermsOfService && { agreesToTermsOfService: formatMessage({ id: 'requiredField' }) }),
    ...checkSchema(values),
  };
}

type AddressLine =
  'address1' | 'address2' | 'city' | 'state' | 'stateProvince' | 'country' | 'zip' | 'postalCode';

/** The content system has other names for state and postal code than the main API. */
export function getAddress({
  physicalAddress,
}: {
  physicalAddress?: Partial<Record<AddressLine, string | null>> | null;
}) {
  const { address1, address2, city, state, stateProvince, country, zip, postalCode } = physicalAddress ?? {};
  // Drops null, undefined and empty lines before joining, so no stray commas are left.
  return [address1, address2, city, state ?? stateProvince, country, zip ?? postalCode]
    .filter(Boolean)
    .join(', ');
}

/** Such as "9:05:07 AM America/Toronto"; in UTC when the zone is unknown. */
export function formatOrderTime(createdAt: string | null | undefined, zone?: string | null): string {
  if (!createdAt) return 'No order time';
  // Some engines put a narrow no-break space before AM or PM; the replacement makes it a plain
  // one.
  const inZone = (timeZone: string) =>
    `${new Date(createdAt).toLocaleTimeString('en-US', { timeZone }).replace(/\s/g, ' ')} ${timeZone}`;
  // An unknown zone makes `toLocaleTimeString` throw a RangeError, which leads to the UTC text.
  try {
    return inZone(zone || 'UTC');
  } catch {
    return inZone('UTC');
  }
}
