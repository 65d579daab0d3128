/*
 * Builds the content system's addresses from a common base, a path for each kind of query and a
 * dataset name. `getSanityEndpoints` derives the dataset from a region and returns all three
 * addresses, while the single builders take the name as given. `inRegion` instead swaps the
 * dataset within a finished address.
 */
import { getDatasetName, sanityDataset } from '@/core/config/environment';
import { getServiceAddress } from '@/core/config/settings';

export interface SanityEndpoints {
  graphql: string;
  groq: string;
  graphqlV2: string;
}

/**
 * Leaving out `useCdn` means the cached address, since the default of `getSanityBaseUrl` also
 * applies to undefined.
 */
interface ContentSource {
  sanityDataset: string;
  useCdn?: boolean;
  sanityProjectId?: string;
}

/** A build may name a cached address of its own; `{projectId}` in either stands for the project. */
export function getSanityBaseUrl(useCdn = true, sanityProjectId = ''): string {
  const live = getServiceAddress('content');
  // The live address stands in when no cached one is set. With `useCdn` false, the cached one
  // isn't looked up.
  const address = (useCdn ? getServiceAddress('contentCdn') : undefined) ?? live ?? '';
  return `${address.replace('{projectId}', sanityProjectId)}/v1`;
}

export const getSanityGraphqlQueryUrl = ({ sanityDataset, useCdn, sanityProjectId }: ContentSource) =>
  `${getSanityBaseUrl(useCdn, sanityProjectId)}/graphql/${sanityDataset}/default`;

export const getSanityGraphqlQueryUrlV2 = ({ sanityDataset, useCdn, sanityProjectId }: ContentSource) =>
  `${getSanityBaseUrl(useCdn, sanityProjectId)}/graphql/${sanityDataset}/gen2`;

/**
 * Here the dataset ends the path, while in the GraphQL addresses another segment follows it. The
 * pattern in `inRegion` allows for both.
 */
export const getSanityGroqQueryUrl = ({ sanityDataset, useCdn, sanityProjectId }: ContentSource) =>
  `${getSanityBaseUrl(useCdn, sanityProjectId)}/data/query/${sanityDataset}`;

export function getSanityEndpoints(source: {
  region: string | undefined;
  useCdn: boolean | undefined;
  sanityProjectId: string;
}): SanityEndpoints {
  const dataset = { ...source, sanityDataset: getDatasetName(source.region) };
  return {
    graphql: getSanityGraphqlQueryUrl(dataset),
    groq: getSanityGroqQueryUrl(dataset),
    graphqlV2: getSanityGraphqlQueryUrlV2(dataset),
  };
}

/** The address of the same service for the region's own content. */
export const inRegion = (address: string, region: string | undefined) =>
  region
    ? address.replace(new RegExp(`/${sanityDataset()}(_[a-z]+)?(?=/|$)`, 'i'), `/${getDatasetName(region)}`)
    : address;
