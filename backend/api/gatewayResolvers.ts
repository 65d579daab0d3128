import type { Resolvers } from '../servers/serverContext.ts';

export const gatewayResolvers: Resolvers = {};
