import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import type { ReadableStream } from 'node:stream/web';

export type Handler = (request: Request) => Response | Promise<Response>;

/** Answers everything at and below a path. */
export interface Route {
  path: string;
  handle: Handler;
}

export interface RunningServer {
  /** Without a slash at the end. */
  address: string;
  stop(): Promise<void>;
}

/** The app's requests come from another origin and carry headers of their own; they never carry cookies. */
const openToAll = { 'access-control-allow-origin': '*' };

const preflight = (request: IncomingMessage) => ({
  ...openToAll,
  'access-control-allow-methods': 'GET, POST, PUT, DELETE',
  'access-control-allow-headers': request.headers['access-control-request-headers'] ?? '*',
  'access-control-max-age': '600',
});

async function toRequest(incoming: IncomingMessage): Promise<Request> {
  const headers = new Headers();
  for (const [name, value] of Object.entries(incoming.headers)) {
    if (typeof value === 'string') headers.set(name, value);
  }
  const body = Buffer.concat(await incoming.toArray());
  return new Request(`http://${incoming.headers.host ?? 'localhost'}${incoming.url}`, {
    method: incoming.method,
    headers,
    ...(body.length > 0 && { body }),
  });
}

const matches = ({ path }: Route, pathname: string) =>
  pathname === path || pathname.startsWith(path.endsWith('/') ? path : `${path}/`);

async function answer(routes: Route[], incoming: IncomingMessage, outgoing: ServerResponse) {
  if (incoming.method === 'OPTIONS') {
    outgoing.writeHead(204, preflight(incoming)).end();
    return;
  }
  const request = await toRequest(incoming);
  const route = routes.find((candidate) => matches(candidate, new URL(request.url).pathname));
  const response = route ? await route.handle(request) : json({ message: 'Nothing stands here.' }, 404);
  outgoing.writeHead(response.status, { ...Object.fromEntries(response.headers), ...openToAll });
  if (response.body) await pipeline(Readable.fromWeb(response.body as ReadableStream), outgoing);
  else outgoing.end();
}

export const json = (value: unknown, status = 200): Response => Response.json(value, { status });

/** Port 0 takes any free one. The first route that fits answers. */
export function startHttpServer(port: number, routes: Route[]): Promise<RunningServer> {
  const server = createServer((incoming, outgoing) => {
    answer(routes, incoming, outgoing).catch((error: unknown) => {
      if (outgoing.destroyed) return;
      console.error(`${incoming.method} ${incoming.url} failed:`, error);
      if (!outgoing.headersSent) outgoing.writeHead(500, openToAll);
      outgoing.end();
    });
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => {
      const { port: taken } = server.address() as AddressInfo;
      resolve({
        address: `http://localhost:${taken}`,
        stop: () =>
          new Promise((stopped) => {
            server.close(() => stopped());
            server.closeAllConnections();
          }),
      });
    });
  });
}
