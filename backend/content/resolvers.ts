import type { Resolvers } from '../servers/serverContext.ts';

export const contentResolvers: Resolvers = {};
