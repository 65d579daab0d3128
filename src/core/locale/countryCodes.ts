/*
 * Holds constants for five countries, keyed by three-letter code, with tables that translate
 * between two and three letters. The form tables are built as `ByCountry`, which demands an entry
 * for each country, and exported as `Lookup`, which accepts any string but makes the caller deal
 * with `undefined`.
 */
import type { TextInputProps } from 'react-native';
import { PROD_DEFAULT_REGION } from './localeTables';
import type { Lookup } from './lookup';
import type { MessageId } from './messageId';

/**
 * Long codes map to themselves, so input in either form comes out long: `US` and `USA` both give
 * `USA`.
 */
const isos = {
  US: 'USA',
  USA: 'USA',
  CA: 'CAN',
  CAN: 'CAN',
  GB: 'GBR',
  GBR: 'GBR',
  CH: 'CHE',
  CHE: 'CHE',
  DE: 'DEU',
  DEU: 'DEU',
} as const;
/**
 * Built from the values, not the keys, so the two-letter codes stay out of the union.
 */
export type CountryIso = (typeof isos)[keyof typeof isos];
/**
 * A country added to `isos` stops these tables from compiling until they have an entry for it.
 */
type ByCountry<Value> = Record<CountryIso, Value>;

const isosToRegions = { USA: 'US', CAN: 'CA', GBR: 'GB', CHE: 'CH', DEU: 'DE' } as const;
/**
 * The reverse of `isosToRegions`; the two have to change together.
 */
const regionToIsos = { US: 'USA', CA: 'CAN', GB: 'GBR', CH: 'CHE', DE: 'DEU' } as const;
const currencies = { USA: 'USD', CAN: 'CAD', GBR: 'GBP', CHE: 'CHF', DEU: 'EUR' } as const;

/** Two or three letters to the three letters that guests' records and the servers use. */
export const ISOs: Lookup<typeof isos> = isos;
/**
 * Takes long codes only: `CAN` gives `CA`, while `CA` gives undefined.
 */
export const ISOsToRegions: Lookup<typeof isosToRegions> = isosToRegions;
export const RegionToISOs: Lookup<typeof regionToIsos> = regionToIsos;

/** The countries in which a phone's wallet can pay. */
export const PaymentISOs = { CA: 'CA', CH: 'CH', GB: 'GB', US: 'US' } as const;

/**
 * The own-key check keeps out inherited names: `toString` would pass an `in` test and then find a
 * function instead of a region. Case and length count, so `usa` and `US` are both refused.
 */
const isCountryIso = (code: string | null | undefined): code is CountryIso =>
  typeof code === 'string' && Object.hasOwn(isosToRegions, code);

/** A country that is missing or unknown counts as the app's default one. */
export function getCountryAndCurrencyCodes(isoCountryCode?: string | null) {
  // `CHE` is known and leads to `CH` and `CHF`. `US` is not a key here, so it takes the default
  // region `CA`, becomes `CAN` and leads to `CA` and `CAD`.
  const country = isCountryIso(isoCountryCode) ? isoCountryCode : ISOs[PROD_DEFAULT_REGION];
  return { countryCode: isosToRegions[country], currencyCode: currencies[country] };
}

const countryLabels: ByCountry<MessageId> = {
  USA: 'unitedStates',
  CAN: 'canada',
  GBR: 'unitedKingdom',
  CHE: 'switzerland',
  DEU: 'germany',
};
const postalCodeLengths: ByCountry<{ maxLength: number }> = {
  USA: { maxLength: 10 },
  CAN: { maxLength: 7 },
  GBR: { maxLength: 8 },
  CHE: { maxLength: 4 },
  DEU: { maxLength: 5 },
};
const postalCodeLabels: ByCountry<MessageId> = {
  USA: 'zipCode',
  CAN: 'postalCode',
  GBR: 'postalCode',
  CHE: 'postalCode',
  DEU: 'postalCode',
};
const regionLabels: ByCountry<MessageId> = {
  USA: 'state',
  CAN: 'province',
  GBR: 'county',
  CHE: 'canton',
  DEU: 'state',
};
const regionProperties: ByCountry<Pick<TextInputProps, 'autoCapitalize'>> = {
  USA: { autoCapitalize: 'words' },
  CAN: { autoCapitalize: 'words' },
  GBR: { autoCapitalize: 'words' },
  CHE: { autoCapitalize: 'words' },
  DEU: { autoCapitalize: 'words' },
};

// For forms with an address, by the three-letter code of its country.
export const countryStringLocaleKey: Lookup<typeof countryLabels> = countryLabels;
export const postalCodeInputProperties: Lookup<typeof postalCodeLengths> = postalCodeLengths;
export const postalCodeStringLocaleKey: Lookup<typeof postalCodeLabels> = postalCodeLabels;
export const regionStringLocaleKey: Lookup<typeof regionLabels> = regionLabels;
export const regionInputProperties: Lookup<typeof regionProperties> = regionProperties;
