/*
 * Picks the addresses of the main API and the gateway: fixed ones for the test and local stages,
 * otherwise the configured one, or one built from stage and brand.
 */
import {
  brand,
  GraphQLEnv,
  getConfigValue,
  graphqlEnv,
  graphqlGatewayEnv,
  ORXBrand,
  ORXEnv,
} from '@/core/config/environment';
import { LOCAL } from '@/core/config/settings';

interface ApiAddresses {
  gqlApiUrl?: string;
  gqlGatewayApiUrl?: string;
}

const API_DOMAIN = 'api.kelmdallowby.example';
export const mainApiAt = (stage: string, brandCode: string) =>
  `https://${stage}-${brandCode}.${API_DOMAIN}/graphql`;
export const gatewayAt = (stage: string, brandCode: string) =>
  `https://${stage}-${brandCode}-gateway.${API_DOMAIN}/graphql`;

const configuredAddresses = () => getConfigValue<ApiAddresses>({ key: 'aws', defaultValue: {} });

export function getGraphqlApiUrl(): string {
  const stage = graphqlEnv();
  if (stage === GraphQLEnv.TEST || stage === GraphQLEnv.LOCAL) return `${LOCAL}:3001/graphql`;
  // `||` rather than `??`, so an empty configured address also falls back to the built one.
  return configuredAddresses().gqlApiUrl || mainApiAt(stage, brand());
}

export function getGraphqlGatewayApiUrl(): string {
  const stage = graphqlGatewayEnv();
  if (stage === GraphQLEnv.TEST) return gatewayAt(ORXEnv.DEV, ORXBrand.VN);
  if (stage === GraphQLEnv.LOCAL) return `${LOCAL}:3002/graphql`;
  // The built address takes its stage from `graphqlEnv`, not from the gateway's own setting tested
  // above.
  return configuredAddresses().gqlGatewayApiUrl || gatewayAt(graphqlEnv(), brand());
}
