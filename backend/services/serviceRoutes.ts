import type { Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';

/** The outside services that the app speaks to, and the control of the world for tests and developers. */
export const serviceRoutes = (_world: World): Route[] => [];
