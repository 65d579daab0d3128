/*
 * Builds the sign-up request from the form's values and the fields that were shown. The country is
 * settled first, since the phone number is sanitized by it; the date, email and postcode are then
 * brought into one form.
 */
import type { defaultSignUpFieldsVariation } from '@/core/flags/flagVariations';
import { type DateOfBirth, formatDateObject } from '@/core/forms/dateOfBirth';
import { sanitizePhoneNumber } from '@/core/forms/phoneNumber';
import { ISOs } from '@/core/locale/countryCodes';
import { PROD_DEFAULT_REGION, type Region } from '@/core/locale/localeTables';
import type { SignUpRequest } from '../authContext';
import type { SignUpFormValues } from './signUpForm';

/** Which fields the form shows. */
export type SignUpFields = typeof defaultSignUpFieldsVariation;

function toDateParts(dob: DateOfBirth | string): DateOfBirth {
  if (typeof dob !== 'string') return dob;
  // '04/09/1990' gives month 04, day 09 and year 1990. Pieces that are missing become empty parts.
  const [month = '', day = '', year = ''] = dob.split('/');
  return { month, day, year };
}

interface Circumstances {
  fields: SignUpFields;
  region: Region;
}

/** What the form sends. */
export async function toSignUpRequest(
  values: SignUpFormValues,
  { fields, region }: Circumstances,
): Promise<SignUpRequest> {
  // Taken out of the rest, so that the store's address isn't sent; of the location, only the id
  // and number go out.
  const { favoriteLocation, ...rest } = values;
  const country = fields.country ? values.country : (ISOs[region] ?? ISOs[PROD_DEFAULT_REGION]);
  return {
    ...rest,
    ...(fields.favoriteStoreSelector &&
      favoriteLocation && {
        favoriteStores: [{ storeId: favoriteLocation.storeId, storeNumber: favoriteLocation.storeNumber }],
      }),
    phoneNumber: await sanitizePhoneNumber(values.phoneNumber, country),
    dob: formatDateObject(toDateParts(values.dob)),
    country,
    email: values.email.trim(),
    zipcode: values.zipcode?.trim().toUpperCase(),
  };
}
