/*
 * Works out server addresses from the stage and brand that a caller names. Each entry is a
 * function, so an address is built at the time of the call.
 */
import { getConfigValue } from '@/core/config/environment';
import { isLocalStage } from '@/core/config/releaseSettings';
import { getSanityGraphqlQueryUrl } from './content-system/sanityEndpoints';
import { gatewayAt, getGraphqlApiUrl, getGraphqlGatewayApiUrl, mainApiAt } from './endpoints';

interface Deployment {
  env: string;
  brand: string;
}

/** Addresses for the light clients, built from the environment's name. The local stages have only the local servers. */
export const apiConfig = {
  endpoints: {
    graphql: {
      wl: ({ env, brand }: Deployment) => (isLocalStage(env) ? getGraphqlApiUrl() : mainApiAt(env, brand)),
      gateway: ({ env, brand }: Deployment) =>
        isLocalStage(env) ? getGraphqlGatewayApiUrl() : gatewayAt(env, brand),
      // The dataset's name joins all three parts: `staging`, `vq` and `us` give `staging_vq_us`.
      // Unlike the two entries above, this one has no local case.
      sanity: ({ env, brand, region }: Deployment & { region: string }) =>
        getSanityGraphqlQueryUrl({
          sanityDataset: `${env}_${brand}_${region}`,
          sanityProjectId: getConfigValue({ key: 'sanityProjectId', defaultValue: '' }),
        }),
    },
  },
};
