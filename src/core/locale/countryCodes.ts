export type CountryIso = 'USA' | 'CAN' | 'GBR' | 'CHE' | 'DEU';

/** Exact for the codes that the table holds, "perhaps" for any other text. */
type Lookup<Table extends Record<string, string>> = Table &
  Readonly<Record<string, Table[keyof Table] | undefined>>;

const lookup = <const Table extends Record<string, string>>(table: Table) => table as Lookup<Table>;

/** Two or three letters to the three letters that guests' records and the servers use. */
export const ISOs = lookup({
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
});
export const ISOsToRegions = lookup({ USA: 'US', CAN: 'CA', GBR: 'GB', CHE: 'CH', DEU: 'DE' });
export const RegionToISOs = lookup({ US: 'USA', CA: 'CAN', GB: 'GBR', CH: 'CHE', DE: 'DEU' });
