export type { Resolvers as GatewayResolvers } from './generated/gateway.ts';
export type { Resolvers as MainResolvers } from './generated/main.ts';
