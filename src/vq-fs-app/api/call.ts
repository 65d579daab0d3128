/*
 * Turns a row of an endpoint table and the caller's input into one request of the shared client.
 * The row gives method and path, `fillPath` adds params and query, and what remains of the input
 * goes on as request options.
 */
import type { FsAnswer } from './answers';
import { FSAPIClient, type RequestOptions } from './FSAPIClient';
import type { Endpoint, Params } from './table/endpoint';

type Query = Record<string, string | number | boolean | null | undefined>;

/**
 * `params` is required only if the path has a placeholder, and `body` only if the endpoint's body
 * type excludes undefined.
 */
type Input<Path extends string, Body> = RequestOptions & {
  query?: Query;
} & (Path extends `${string}:${string}` ? { params: Params<Path> } : { params?: never }) &
  (undefined extends Body ? { body?: Body } : { body: Body });

/** Ids also come from links and pushes, so none may add a segment to the path. */
function fillPath(path: string, params: Record<string, string>, query: Query) {
  const filled = path.replace(/:(\w+)/g, (_, name: string) => encodeURIComponent(params[name]));
  // Only null and undefined are dropped: `{ paginated: false, lastProcessedKey: undefined }` gives
  // `?paginated=false`.
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  return pairs.length > 0 ? `${filled}?${pairs.join('&')}` : filled;
}

/** Sends the request that a row of the table describes. */
export function call<Path extends string, Body, Answer>(
  { method, path }: Endpoint<Path, Body, Answer>,
  ...[input]: object extends Input<Path, Body> ? [Input<Path, Body>?] : [NoInfer<Input<Path, Body>>]
): FsAnswer<Answer> {
  const { params = {}, query = {}, body, ...options } = (input ?? {}) as Input<string, unknown>;
  const address = fillPath(path, params, query);
  if (method === 'GET') return FSAPIClient.get(address, options);
  const verb = ({ POST: 'post', PUT: 'put', PATCH: 'patch' } as const)[method];
  return FSAPIClient[verb](address, body, options);
}
