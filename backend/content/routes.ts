import { evaluate, parse } from 'groq-js';
import { type Handler, json, type Route } from '../servers/httpServer.ts';
import type { World } from '../world/world.ts';
import { getDataset } from './datasets.ts';
import { findPicture } from './pictures/catalogue.ts';
import { type BitmapFormat, renderPicture } from './pictures/render.ts';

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

const groqHandler =
  (world: World): Handler =>
  async (request) => {
    const failure = await world.disturbances.meet('content', 'groq');
    if (failure) return json({ message: failure.message ?? 'Failed on request' }, failure.status ?? 500);
    const url = new URL(request.url);
    const dataset = await getDataset(url.pathname.split('/').at(-1) ?? '', url.origin);
    const { query, params = {} } = request.method === 'POST' ? await request.json() : readAddress(url);
    try {
      const value = await evaluate(parse(query, { params }), { dataset: dataset.documents, params });
      return json({ query, result: await value.get() });
    } catch (error) {
      const description = error instanceof Error ? error.message : String(error);
      return json(
        { error: { type: 'queryParseError', description, query, start: 0, end: query.length } },
        400,
      );
    }
  };

const MIME_TYPES = { webp: 'image/webp', png: 'image/png', jpg: 'image/jpeg' };
const isBitmapFormat = (format: string): format is BitmapFormat => format in MIME_TYPES;
const A_DAY = { 'cache-control': 'public, max-age=86400' };

/** A whole number from the address, kept between 1 and the most that makes sense. */
const readNumber = (value: string | null, usual: number, most: number) =>
  Math.min(most, Math.max(1, Math.round(Number(value)) || usual));

const answerPicture: Handler = async (request) => {
  const { pathname, searchParams } = new URL(request.url);
  const picture = findPicture(pathname.split('/').at(-1) ?? '');
  if (!picture) return json({ message: 'There is no such picture.' }, 404);
  if (picture.format === 'svg') {
    return new Response(picture.svg, { headers: { ...A_DAY, 'content-type': 'image/svg+xml' } });
  }
  const chosen = searchParams.get('auto') === 'format' ? 'webp' : picture.format;
  const format = searchParams.get('format') ?? chosen;
  if (!isBitmapFormat(format)) return json({ message: `No picture comes as "${format}".` }, 400);
  const bytes = await renderPicture(picture, {
    width: readNumber(searchParams.get('width'), picture.width, picture.width),
    quality: readNumber(searchParams.get('quality'), 80, 100),
    format,
  });
  return new Response(new Uint8Array(bytes), { headers: { ...A_DAY, 'content-type': MIME_TYPES[format] } });
};

/** What the content system answers beside GraphQL: GROQ queries and pictures. */
export const contentRoutes = (world: World): Route[] => [
  { path: '/v1/data/query', handle: groqHandler(world) },
  { path: '/images', handle: answerPicture },
];
