import type { Lookup } from './lookup';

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
export type CountryIso = (typeof isos)[keyof typeof isos];

const isosToRegions = { USA: 'US', CAN: 'CA', GBR: 'GB', CHE: 'CH', DEU: 'DE' } as const;
const regionToIsos = { US: 'USA', CA: 'CAN', GB: 'GBR', CH: 'CHE', DE: 'DEU' } as const;

/** Two or three letters to the three letters that guests' records and the servers use. */
export const ISOs: Lookup<typeof isos> = isos;
export const ISOsToRegions: Lookup<typeof isosToRegions> = isosToRegions;
export const RegionToISOs: Lookup<typeof regionToIsos> = regionToIsos;
