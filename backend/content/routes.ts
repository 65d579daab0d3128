import { runInNewContext } from 'node:vm';
import { evaluateSync, parse, toJS } from 'groq-js';
import { disturbed } from '../servers/disturbed.ts';
import {
  BadRequest,
  type Handler,
  isRecord,
  json,
  parseJson,
  type Route,
  readRecord,
} from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';
import { type Dataset, getDataset } from './datasets.ts';
import { pictureRoute } from './pictures/pictureRoute.ts';
import { roasteryRoutes } from './seed/roasteryPage.ts';

type Params = Record<string, unknown>;

/** A query blocks all four servers while it runs. */
const LONGEST_QUERY_MS = 2000;

/** Every address begins with the API's version: "v1", "vX" or a date. */
export const underVersion = (path: string) => new RegExp(`^/v(1|X|\\d{4}-\\d\\d-\\d\\d)/${path}/`);

/** By GET each parameter is a search parameter "$name" with a JSON value. */
function readAddress({ searchParams }: URL): Params {
  const params = [...searchParams]
    .filter(([name]) => name.startsWith('$'))
    .map(([name, value]) => [name.slice(1), parseJson(value)]);
  return { query: searchParams.get('query'), params: Object.fromEntries(params) };
}

/** The library takes a parameter that is missing for null; the real service refuses the query. */
function requireParams(node: unknown, params: Params): void {
  if (typeof node !== 'object' || node === null) return;
  const { type, name } = node as { type?: string; name: string };
  if (type === 'Parameter' && !Object.hasOwn(params, name)) {
    throw new Error(`param $${name} referenced, but not provided`);
  }
  if (type !== 'Value') for (const child of Object.values(node)) requireParams(child, params);
}

function run(query: string, params: Params, { documents }: Dataset): string {
  const started = Date.now();
  const tree = parse(query, { params });
  requireParams(tree, params);
  const result = toJS(evaluateSync(tree, { dataset: documents, params }));
  return JSON.stringify({ query, result, ms: Date.now() - started });
}

const answerGroq =
  (world: World): Handler =>
  async (request) => {
    const url = new URL(request.url);
    const { query, params = {} } = request.method === 'POST' ? await readRecord(request) : readAddress(url);
    if (typeof query !== 'string' || !isRecord(params)) throw new BadRequest('Give a query and its params.');
    const dataset = await getDataset(url.pathname.split('/').at(-1) ?? '', url.origin, world);
    try {
      const work = () => run(query, params, dataset);
      const text = runInNewContext('work()', { work }, { timeout: LONGEST_QUERY_MS });
      return new Response(text, { headers: { 'content-type': 'application/json' } });
    } catch (error) {
      const { message: description } = error as Error;
      return json(
        { error: { type: 'queryParseError', description, query, start: 0, end: query.length } },
        400,
      );
    }
  };

/** What the content system answers beside GraphQL: GROQ queries, pictures and files. */
export const contentRoutes = (world: World): Route[] => [
  { path: underVersion('data/query'), handle: disturbed(world, 'content', answerGroq(world), 'groq') },
  pictureRoute,
  ...roasteryRoutes,
];
