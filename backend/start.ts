/*
 * Builds one world and puts four HTTP servers in front of it, so that a change made through one is
 * seen by the others. The routes are assembled first, then the servers start one after another.
 * Only then are their addresses written into the world, because a free port isn't known before its
 * server listens. The caller gets the world, the addresses and a way to stop it all.
 */
import { gatewayResolvers } from './api/gatewayResolvers.ts';
import { mainResolvers } from './api/mainResolvers.ts';
import { contentResolvers } from './content/resolvers.ts';
import { contentRoutes, underVersion } from './content/routes.ts';
import type { Ports } from './ports.ts';
import { graphqlHandler } from './servers/graphqlServer.ts';
import { type Route, startHttpServer } from './servers/httpServer.ts';
import { serviceRoutes } from './services/serviceRoutes.ts';
import type { SentMessage } from './world/outbox.ts';
import { createWorld, type World } from './world/world.ts';

export interface Backend {
  world: World;
  addresses: Record<keyof Ports, string>;
  stop(): Promise<void>;
}

/**
 * Port 0 lets the operating system pick a free port.
 */
const anyFree: Ports = { main: 0, gateway: 0, content: 0, services: 0 };

/** Starts a town of its own: copies on free ports never meet. */
export async function startBackend({
  ports = anyFree,
  announce,
  networkHost,
  appAddress,
}: {
  ports?: Ports;
  announce?: (message: SentMessage) => void;
  /** This machine's address in the network, which opens the servers to phones there. */
  networkHost?: string;
  /** What sign-in links begin with. */
  appAddress?: string;
} = {}): Promise<Backend> {
  const world = createWorld(announce);
  const routes: Record<keyof Ports, Route[]> = {
    main: [{ path: '/graphql', handle: graphqlHandler('main', world, mainResolvers) }],
    gateway: [{ path: '/graphql', handle: graphqlHandler('gateway', world, gatewayResolvers) }],
    content: [
      ...contentRoutes(world),
      { path: underVersion('graphql'), handle: graphqlHandler('content', world, contentResolvers) },
    ],
    services: serviceRoutes(world),
  };
  const start = (name: keyof Ports) => startHttpServer(ports[name], routes[name], networkHost);
  const main = await start('main');
  const gateway = await start('gateway');
  const content = await start('content');
  const services = await start('services');
  world.servicesAddress = services.address;
  world.contentAddress = content.address;
  // Left out or empty, the world keeps the address it has.
  if (appAddress) world.appAddress = appAddress;
  return {
    world,
    addresses: {
      main: main.address,
      gateway: gateway.address,
      content: content.address,
      services: services.address,
    },
    // Resets the clock and releases the flags first, then waits until all four servers have
    // stopped.
    async stop() {
      world.clock.reset();
      world.flags.release();
      await Promise.all([main, gateway, content, services].map((server) => server.stop()));
    },
  };
}
