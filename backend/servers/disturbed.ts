import type { ServerName } from '../world/disturbances.ts';
import type { World } from '../world/world.ts';
import { type Handler, json } from './httpServer.ts';

/** Lets a service be slow or fail when somebody has asked for it. */
export const disturbed =
  ({ disturbances }: World, server: ServerName, handle: Handler, operation?: string): Handler =>
  async (request) => {
    const failure = await disturbances.meet(server, operation);
    return failure
      ? json({ message: failure.message ?? 'Failed on request' }, failure.status ?? 500)
      : handle(request);
  };
