import type { IsoCountryCode } from '@/api/main/generated/schema';
import {
  dobStringToObj,
  formatDateObject,
  POSSIBLE_DEFAULT_OR_EMPTY_DOB_VALUES,
} from '@/core/forms/dateOfBirth';
import { sanitizePhoneNumber } from '@/core/forms/phoneNumber';
import { ISOs } from '@/core/locale/countryCodes';
import type { UserDetails } from './authUser';

const DEFAULT_CENTS = 500;

export const isUserCountryUSA = (isoCountryCode: string) => isoCountryCode === ISOs.USA;
export const isUserCountryCA = (isoCountryCode: string) => isoCountryCode === ISOs.CAN;

/** A date of birth can be entered only once, because it brings a birthday offer. */
export const canEditDob = ({ dob }: UserDetails) => POSSIBLE_DEFAULT_OR_EMPTY_DOB_VALUES.includes(dob);

/** The form's one box stands for all questions about what guests are sent. It is ticked while they are sent anything. */
export const wantsPromotion = ({ communicationPreferences, promotionalEmails }: UserDetails) =>
  communicationPreferences?.length
    ? communicationPreferences.some(({ value }) => value === 'true')
    : Boolean(promotionalEmails);

/** All fields are sent back, also those that the form doesn't show. */
export const toUserInfoValues = (details: UserDetails) => ({
  agreesToTermsOfService: true,
  email: details.email,
  name: details.name,
  phoneNumber: details.phoneNumber,
  dob: dobStringToObj(details.dob),
  isoCountryCode: (details.isoCountryCode || ISOs.USA) as IsoCountryCode,
  zipcode: details.zipcode,
  promotionalEmails: wantsPromotion(details),
  defaultReloadAmt: details.defaultReloadAmt || DEFAULT_CENTS,
  defaultReloadPaymentMethodId: details.defaultPaymentAccountId || '',
  defaultCheckoutPaymentMethodId: details.defaultAccountIdentifier || details.defaultFdAccountId,
  autoReloadEnabled: details.autoReloadEnabled ?? false,
  autoReloadThreshold: details.autoReloadThreshold ?? DEFAULT_CENTS,
});

export type UserInfoValues = ReturnType<typeof toUserInfoValues>;

/** As the servers keep it. Keyboards add a space behind what they complete. */
export const prepareUserInfo = async (values: UserInfoValues) => ({
  ...values,
  name: values.name.trim(),
  zipcode: values.zipcode.trim(),
  dob: formatDateObject(values.dob),
  phoneNumber: await sanitizePhoneNumber(values.phoneNumber, values.isoCountryCode),
});

export type PreparedUserInfo = Awaited<ReturnType<typeof prepareUserInfo>>;
