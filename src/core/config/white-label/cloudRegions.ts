/*
 * Maps a guest's country to the cloud regions that serve it. The country lists drive the lookups
 * in both directions, so a new market needs only a new entry there.
 */
import type { IsoCountryCode2Char } from './countries';

export const AwsRegions = {
  USE1: 'us-east-1',
  EUC1: 'eu-central-1',
  APSE1: 'ap-southeast-1',
} as const;
export type AwsRegions = (typeof AwsRegions)[keyof typeof AwsRegions];

/** The countries that each cloud region serves. Where two serve one, the first is preferred. */
export const AWS_REGION_MARKETS: Record<AwsRegions, IsoCountryCode2Char[]> = {
  [AwsRegions.USE1]: ['US', 'CA', 'MX', 'BR'],
  [AwsRegions.EUC1]: ['AT', 'CH', 'CZ', 'DE', 'ES', 'FR', 'GB', 'IE', 'IT', 'NL', 'PL', 'PT', 'RO', 'ZA'],
  [AwsRegions.APSE1]: ['AU', 'ID', 'IN', 'JP', 'KR', 'MY', 'NZ', 'SG', 'TH', 'TW'],
};

export const isCountryCodeInAwsRegion = (region: AwsRegions, country: IsoCountryCode2Char) =>
  AWS_REGION_MARKETS[region].includes(country);

export function getAwsRegionsByCountryCode(country: IsoCountryCode2Char): AwsRegions[] {
  // String keys keep the order in which they were written, and that order decides which region
  // comes first.
  const regions = Object.keys(AWS_REGION_MARKETS) as AwsRegions[];
  const serving = regions.filter((region) => isCountryCodeInAwsRegion(region, country));
  // The result is never empty, so taking element 0 is sound: AQ is in no list and gets us-east-1.
  return serving.length > 0 ? serving : [AwsRegions.USE1];
}

export const getAwsRegionByCountryCode = (country: IsoCountryCode2Char) =>
  getAwsRegionsByCountryCode(country)[0];
