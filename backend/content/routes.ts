import type { Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';

/** What the content system answers beside GraphQL: GROQ queries and pictures. */
export const contentRoutes = (_world: World): Route[] => [];
