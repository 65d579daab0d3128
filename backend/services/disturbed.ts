import { type Handler, json } from '../servers/httpServer.ts';
import type { ServerName } from '../world/disturbances.ts';
import type { World } from '../world/world.ts';

/** Lets a service be slow or fail when somebody has asked for it. */
export const disturbed =
  ({ disturbances }: World, server: ServerName, handle: Handler): Handler =>
  async (request) => {
    const failure = await disturbances.meet(server, undefined);
    return failure ? json({ message: failure.message }, failure.status ?? 500) : handle(request);
  };
