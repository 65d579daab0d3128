import { MoveInTimeFrame } from './applicationEnums.ts';

export interface KycAddress {
  buildingNumber: string;
  street: string;
  unitNumber?: string;
  city: string;
  /** In Canada one of the thirteen codes, elsewhere as typed. */
  province: string;
  postalCode: string;
  country: string;
  /** Of the current address only. */
  moveInTimeFrame?: MoveInTimeFrame;
}

export interface ResidentialAddress {
  currentAddress: KycAddress;
  previousAddress?: KycAddress;
}

export const CANADA = 'CA';

export const isInQuebec = (address?: Pick<Partial<KycAddress>, 'province'>) => address?.province === 'QC';

/** Takes the address out of any record that holds one at its top level. */
export function mapKycApplicationDataToKycAddress(record: KycAddress): KycAddress;
export function mapKycApplicationDataToKycAddress(record?: Partial<KycAddress>): Partial<KycAddress>;
export function mapKycApplicationDataToKycAddress(record: Partial<KycAddress> = {}) {
  const { buildingNumber, street, unitNumber, city, country, province, postalCode } = record;
  return { buildingNumber, street, city, country, province, postalCode, ...(unitNumber && { unitNumber }) };
}

export function composeAddressPayload(
  hasPreviousAddress: boolean,
  current: KycAddress,
  previous: KycAddress | undefined,
  moveInTimeFrame: MoveInTimeFrame,
): ResidentialAddress {
  return {
    currentAddress: { ...mapKycApplicationDataToKycAddress(current), moveInTimeFrame },
    ...(hasPreviousAddress && previous && { previousAddress: mapKycApplicationDataToKycAddress(previous) }),
  };
}

/**
 * Updates are merged into the store, so an old `previousAddress` may remain there although it isn't needed any more.
 */
export const previousAddressOf = ({ currentAddress, previousAddress }: ResidentialAddress) =>
  currentAddress.moveInTimeFrame === MoveInTimeFrame.OVER_ONE_YEAR ? undefined : previousAddress;

const joinPresent = (parts: (string | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

export const formatAddressLine1 = (address?: Partial<KycAddress>) =>
  joinPresent([address?.buildingNumber, address?.street], ' ');

/** As on an envelope: "4B-12 Main Street", then "Toronto, ON M5V 2M9". Nothing for a record without an address. */
export function formatAddress(address?: Partial<KycAddress>, isMultiLine = false) {
  if (!address) return undefined;
  const { unitNumber, city, province, postalCode, country } = address;
  const street = joinPresent([unitNumber, formatAddressLine1(address)], '-');
  const abroad = country === CANADA ? undefined : country;
  const place = joinPresent([city, joinPresent([province, postalCode], ' '), abroad], ', ');
  return joinPresent([street, place], isMultiLine ? '\n' : ', ') || undefined;
}
