/*
 * Turns store addresses, delivery addresses and pickup times into text by filling a translated
 * message, and tells whether a delivery address is already among the saved ones. The caller passes
 * formatMessage in, so the same functions serve every language. Absent address fields become empty
 * strings before they reach a message.
 */
import type { FormatMessage } from '@/core/locale/messageId';
import type { SavedDeliveryAddress } from '@/identity/model/authUser';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { getUSState } from '@/restaurants/model/usStates';

const linebreak = '\n';

export function getLocalizedStoreAddress(
  { physicalAddress: address }: Pick<Restaurant, 'physicalAddress'>,
  formatMessage: FormatMessage,
) {
  return formatMessage(
    { id: 'storeAddress' },
    {
      name: '',
      address1: address?.address1 ?? '',
      city: address?.city ?? '',
      stateProvince: getUSState(address?.stateProvince ?? ''),
      postalCode: address?.postalCode ?? '',
      conditionalLinebreak: '',
      linebreak,
    },
  );
}

export function getLocalizedDeliveryAddress(address: SavedDeliveryAddress, formatMessage: FormatMessage) {
  // The second address line is worded as a unit number by a message of its own, and the result
  // goes into the whole address. An empty one adds no wording.
  const unitNumber = address.addressLine2;
  return formatMessage(
    { id: 'deliveryAddressFormatted' },
    {
      addressLine1: address.addressLine1 ?? '',
      addressLine2: unitNumber ? formatMessage({ id: 'unitNumber' }, { unitNumber }) : '',
      city: address.city ?? '',
      state: address.state ?? '',
      zip: address.zip ?? '',
      linebreak,
    },
  );
}

export const getLocalizedDateTime = (
  { date, time }: { date: string; time: string },
  formatMessage: FormatMessage,
) => formatMessage({ id: 'pickupDateTime' }, { date, time, linebreak });

/**
 * Addresses match only if all of these are equal, letter case included. A difference in any other
 * field is ignored.
 */
const comparedFields = [
  'addressLine1',
  'addressLine2',
  'city',
  'state',
  'zip',
  'country',
  'phoneNumber',
] as const;

/** An empty field and an absent one are the same. */
export const deliveryAddressIsSaved = (
  saved: readonly SavedDeliveryAddress[] | null | undefined,
  address: SavedDeliveryAddress,
) =>
  (saved ?? []).some((known) =>
    comparedFields.every((field) => (known[field] || '') === (address[field] || '')),
  );
