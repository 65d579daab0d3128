/*
 * Holds the rules by which the confirmation screen shows and saves an application, as plain
 * functions that touch neither network nor state. One function merges the answers in memory with
 * the server's record for display. The others tell whether a customer exists, whether the address
 * differs from the record, and what body creates a new customer. The hook for the screen calls
 * them and makes the requests.
 */
import type { NewCustomer } from '../../api/table/customer/customer';
import type { KycApplication } from '../../api/table/customer/kyc';
import type { Language } from '../../copy/copy';
import { type KycAddress, mapKycApplicationDataToKycAddress, previousAddressOf } from '../model/kycAddress';
import type { AboutYourself, KycApplicationStore, TaxInformation } from '../store/applicationStore';

export type ShownApplication = KycApplication & TaxInformation;

/**
 * All three fields must be filled. A record with the names Jo and Li but no birthday is therefore
 * not yet a customer, and confirming creates one.
 */
export const customerExistsIn = ({ birthday, firstName, lastName }: KycApplication) =>
  Boolean(birthday && firstName && lastName);

/**
 * Only these fields count as a change. A different country or move-in time alone doesn't lead to
 * an update.
 */
const COMPARED = ['buildingNumber', 'unitNumber', 'street', 'city', 'province', 'postalCode'] as const;

/**
 * Missing and empty values are treated as equal, so a unit of undefined matches one of ''. A unit
 * of '4' in the record against none in the new address does count as changed.
 */
export const hasAddressChanged = (record: KycApplication, address: KycAddress) =>
  COMPARED.some((field) => (record[field] || '') !== (address[field] || ''));

/** Merges the answers that are still in memory over those that the server has. */
export function syncStoreAndApplicationData(
  record: KycApplication,
  { residentialAddress, tellUsAboutYourSelf: about, taxInformation }: KycApplicationStore,
): ShownApplication {
  // Later spreads win, so the record must come first. A part that is absent from the store adds no
  // keys and leaves the record's values standing. When there is an address in memory,
  // previousAddress is set even if it is undefined, which hides one that the record may still
  // have.
  return {
    ...record,
    ...(about && { firstName: about.firstName, lastName: about.lastName, birthday: about.dob }),
    ...(residentialAddress && {
      // Drops the unit of the old address, since a new address may have none.
      unitNumber: undefined,
      ...residentialAddress.currentAddress,
      previousAddress: previousAddressOf(residentialAddress),
    }),
    ...taxInformation,
  };
}

/**
 * Builds the body for a new customer from the answers in memory. The previous address is added
 * only when hasPreviousAddress is true: spreading false adds no key, so the body doesn't carry an
 * undefined one.
 */
export function composePostCustomerPayload(
  about: AboutYourself,
  hasPreviousAddress: boolean,
  current: KycAddress,
  previous: KycAddress | undefined,
  language: Language,
): NewCustomer {
  // Takes the country out of the current address only. The previous address below keeps its own.
  const { country: _, ...currentAddress } = mapKycApplicationDataToKycAddress(current);
  // The date must follow the spread of about to replace the full timestamp:
  // '1990-05-04T00:00:00.000Z' becomes '1990-05-04'.
  return {
    ...about,
    dob: about.dob.split('T')[0],
    currentAddress,
    ...(hasPreviousAddress && { previousAddress: mapKycApplicationDataToKycAddress(previous) }),
    language,
  };
}
