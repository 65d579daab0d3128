/** Two letters, three letters and the name in capitals, for the countries in which the group trades. */
const countries = [
  ['AQ', 'ATA', 'ANTARCTICA'],
  ['AT', 'AUT', 'AUSTRIA'],
  ['AU', 'AUS', 'AUSTRALIA'],
  ['BR', 'BRA', 'BRAZIL'],
  ['CA', 'CAN', 'CANADA'],
  ['CH', 'CHE', 'SWITZERLAND'],
  ['CZ', 'CZE', 'CZECH REPUBLIC'],
  ['DE', 'DEU', 'GERMANY'],
  ['ES', 'ESP', 'SPAIN'],
  ['FR', 'FRA', 'FRANCE'],
  ['GB', 'GBR', 'UNITED KINGDOM'],
  ['ID', 'IDN', 'INDONESIA'],
  ['IE', 'IRL', 'IRELAND'],
  ['IN', 'IND', 'INDIA'],
  ['IT', 'ITA', 'ITALY'],
  ['JP', 'JPN', 'JAPAN'],
  ['KR', 'KOR', 'SOUTH KOREA'],
  ['MX', 'MEX', 'MEXICO'],
  ['MY', 'MYS', 'MALAYSIA'],
  ['NL', 'NLD', 'NETHERLANDS'],
  ['NZ', 'NZL', 'NEW ZEALAND'],
  ['PL', 'POL', 'POLAND'],
  ['PT', 'PRT', 'PORTUGAL'],
  ['RO', 'ROU', 'ROMANIA'],
  ['SG', 'SGP', 'SINGAPORE'],
  ['TH', 'THA', 'THAILAND'],
  ['TW', 'TWN', 'TAIWAN'],
  ['US', 'USA', 'UNITED STATES'],
  ['ZA', 'ZAF', 'SOUTH AFRICA'],
] as const;

/**
 * Both code types are read off the table, so a new row widens them without further edits. This
 * relies on its `as const`; without it they would be plain `string`.
 */
export type IsoCountryCode2Char = (typeof countries)[number][0];
export type IsoCountryCode = (typeof countries)[number][1];

/**
 * Shares its name with the type, so one import gives both the union and an object such as `{ CA:
 * 'CA' }`.
 */
export const IsoCountryCode2Char = Object.fromEntries(countries.map(([code]) => [code, code])) as {
  readonly [Code in IsoCountryCode2Char]: Code;
};

/**
 * Any string may be looked up, and the `undefined` in the type makes callers handle a miss.
 */
type CodeTable<Code> = Readonly<Record<string, Code | undefined>>;

export const ISO2_ISO_MAPPING: CodeTable<IsoCountryCode> = Object.fromEntries(
  countries.map(([two, three]) => [two, three]),
);
export const ISO_ISO2_MAPPING: CodeTable<IsoCountryCode2Char> = Object.fromEntries(
  countries.map(([two, three]) => [three, two]),
);
/**
 * Keys are the exact capitals of the table, so text must be upper-cased before a lookup.
 */
export const UPPER_CASE_COUNTRY_NAME_TO_ISO2_MAPPING: CodeTable<IsoCountryCode2Char> = Object.fromEntries(
  countries.map(([two, , name]) => [name, two]),
);

/** Reads a two-letter code, a three-letter code or an English name, in any case. */
export function convertCountryStringToIsoCountryCode2Char(text: string): IsoCountryCode2Char | undefined {
  // Case and outer spaces are dropped; inner spaces stay, as names such as UNITED KINGDOM need
  // them.
  const country = text.toUpperCase().trim();
  // The table is used only as a membership test here, which is what justifies the cast.
  if (ISO2_ISO_MAPPING[country]) return country as IsoCountryCode2Char;
  return ISO_ISO2_MAPPING[country] ?? UPPER_CASE_COUNTRY_NAME_TO_ISO2_MAPPING[country];
}
