import { evaluate, parse } from 'groq-js';
import { disturbed } from '../servers/disturbed.ts';
import { type Handler, json, type Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';
import { getDataset } from './datasets.ts';
import { pictureRoute } from './pictures/pictureRoute.ts';

interface GroqRequest {
  query: string;
  params: Record<string, unknown>;
}

/** By GET each parameter is a search parameter "$name" with a JSON value. */
function readAddress({ searchParams }: URL): GroqRequest {
  const params = [...searchParams]
    .filter(([name]) => name.startsWith('$'))
    .map(([name, value]) => [name.slice(1), JSON.parse(value)]);
  return { query: searchParams.get('query') ?? '', params: Object.fromEntries(params) };
}

const answerGroq: Handler = async (request) => {
  const url = new URL(request.url);
  const dataset = await getDataset(url.pathname.split('/').at(-1) ?? '', url.origin);
  const { query, params = {} } = request.method === 'POST' ? await request.json() : readAddress(url);
  try {
    const value = await evaluate(parse(query, { params }), { dataset: dataset.documents, params });
    return json({ query, result: await value.get() });
  } catch (error) {
    const description = error instanceof Error ? error.message : String(error);
    return json({ error: { type: 'queryParseError', description, query, start: 0, end: query.length } }, 400);
  }
};

/** What the content system answers beside GraphQL: GROQ queries and pictures. */
export const contentRoutes = (world: World): Route[] => [
  { path: '/v1/data/query', handle: disturbed(world, 'content', answerGroq, 'groq') },
  pictureRoute,
];
