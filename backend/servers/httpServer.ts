import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import type { ReadableStream } from 'node:stream/web';
import { frameAncestors, isOriginAllowed, isOwnHost } from './access.ts';

export type Handler = (request: Request) => Response | Promise<Response>;

export interface Route {
  /** A text stands for everything at and below that path. */
  path: string | RegExp;
  handle: Handler;
  /** No other web page may ask, not even the app's. */
  isPrivate?: boolean;
  /** Any web page may ask: for pages that a web view posts a form to, which names no origin of its own. */
  isPublic?: boolean;
  /** In bytes, for a route that takes more than the usual megabyte. */
  largestBody?: number;
}

export interface RunningServer {
  /** Without a slash at the end. */
  address: string;
  stop(): Promise<void>;
}

/** Thrown anywhere in a handler, it becomes the answer. */
export class BadRequest extends Error {
  readonly status: number;

  constructor(message: string, status = 400) {
    super(message);
    this.status = status;
  }
}

const LARGEST_BODY = 2 ** 20;

export const json = (value: unknown, status = 200): Response => Response.json(value, { status });

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new BadRequest('That is no JSON.');
  }
}

/** The body of a request that must be a JSON object. */
export async function readRecord(request: Request): Promise<Record<string, unknown>> {
  const body = parseJson(await request.text());
  if (!isRecord(body)) throw new BadRequest('The body must be a JSON object.');
  return body;
}

async function readBody(incoming: IncomingMessage, largestBody = LARGEST_BODY): Promise<Buffer<ArrayBuffer>> {
  const chunks: Buffer[] = [];
  let size = 0;
  // The rest of a body that is too large is read and dropped, so that its sender gets the answer.
  for await (const chunk of incoming) {
    size += chunk.length;
    if (size <= largestBody) chunks.push(chunk);
  }
  if (size > largestBody) throw new BadRequest('The body is too large.', 413);
  return Buffer.concat(chunks);
}

async function toRequest(url: URL, incoming: IncomingMessage, { largestBody }: Route): Promise<Request> {
  const headers = Object.entries(incoming.headers).map(([name, value]): [string, string] => [
    name,
    `${value}`,
  ]);
  const body = await readBody(incoming, largestBody);
  try {
    return new Request(url, { method: incoming.method, headers, ...(body.length > 0 && { body }) });
  } catch {
    throw new BadRequest('The method does not go with this request.');
  }
}

const matches = ({ path }: Route, pathname: string) =>
  typeof path === 'string'
    ? pathname === path || pathname.startsWith(path.endsWith('/') ? path : `${path}/`)
    : path.test(pathname);

/** The app's requests carry headers of their own, and never cookies. */
const preflight = ({ headers }: IncomingMessage) =>
  new Response(null, {
    status: 204,
    headers: {
      'access-control-allow-methods': 'GET, POST, PUT, PATCH, DELETE',
      'access-control-allow-headers': headers['access-control-request-headers'] ?? '*',
      'access-control-max-age': '600',
    },
  });

async function answer(routes: Route[], incoming: IncomingMessage, outgoing: ServerResponse) {
  const { host, origin } = incoming.headers;
  const url = URL.parse(`http://${host}${incoming.url}`);
  if (!url) throw new BadRequest('That is no address.');
  const route = routes.find((candidate) => matches(candidate, url.pathname));
  if (!isOwnHost(url) || !(route?.isPublic || isOriginAllowed(origin, url, route?.isPrivate))) {
    throw new BadRequest('These servers answer only this machine and its app.', 403);
  }
  outgoing.setHeader('vary', 'origin');
  outgoing.setHeader('content-security-policy', `frame-ancestors ${frameAncestors(url)}`);
  if (origin) outgoing.setHeader('access-control-allow-origin', origin);
  if (incoming.method === 'OPTIONS') return preflight(incoming);
  return route
    ? route.handle(await toRequest(url, incoming, route))
    : json({ message: 'Nothing stands here.' }, 404);
}

async function serve(routes: Route[], incoming: IncomingMessage, outgoing: ServerResponse) {
  const response = await answer(routes, incoming, outgoing).catch((error: unknown) => {
    if (error instanceof BadRequest) return json({ message: error.message }, error.status);
    throw error;
  });
  outgoing.writeHead(response.status, Object.fromEntries(response.headers));
  if (response.body) await pipeline(Readable.fromWeb(response.body as ReadableStream), outgoing);
  else outgoing.end();
}

/**
 * Port 0 takes any free one. The first route that fits answers. Only this machine can ask, unless its address in
 * the network is given.
 */
export function startHttpServer(port: number, routes: Route[], networkHost?: string): Promise<RunningServer> {
  const server = createServer((incoming, outgoing) => {
    serve(routes, incoming, outgoing).catch((error: unknown) => {
      if (outgoing.destroyed) return;
      console.error(`${incoming.method} ${incoming.url} failed:`, error);
      if (!outgoing.headersSent) outgoing.writeHead(500);
      outgoing.end();
    });
  });
  // Only clients close connections: a busy test could miss the closing of one and send its next request into it.
  Object.assign(server, { keepAliveTimeout: 0, headersTimeout: 0, requestTimeout: 0 });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, networkHost ? '0.0.0.0' : '127.0.0.1', () => {
      const { port: taken } = server.address() as AddressInfo;
      resolve({
        address: `http://${networkHost ?? 'localhost'}:${taken}`,
        stop: () =>
          new Promise((stopped) => {
            server.close(() => stopped());
            server.closeAllConnections();
          }),
      });
    });
  });
}
