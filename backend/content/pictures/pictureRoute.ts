/*
 * Answers requests for one picture, found in the catalogue by the last segment of the path. An SVG
 * goes out as it is, whatever the query says; other pictures pass through `renderPicture` in the
 * width, quality and format asked for. An unknown picture gives 404 and an unknown format 400,
 * both without the day-long cache header.
 */
import { type Handler, json, type Route } from '../../servers/httpServer.ts';
import { findPicture } from './catalogue.ts';
import { type BitmapFormat, renderPicture } from './render.ts';

const MIME_TYPES = { webp: 'image/webp', png: 'image/png', jpg: 'image/jpeg' };
const isBitmapFormat = (format: string): format is BitmapFormat => Object.hasOwn(MIME_TYPES, format);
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
  // `fm` beats `auto=format`: `?auto=format&fm=png` gives PNG.
  const format = searchParams.get('fm') ?? chosen;
  if (!isBitmapFormat(format)) return json({ message: `No picture comes as "${format}".` }, 400);
  // Nothing is enlarged: for a picture 800 wide, `w=2000` gives 800, `w=-5` gives 1, and `w=0` or
  // `w=abc` falls back to 800.
  const bytes = await renderPicture(picture, {
    width: readNumber(searchParams.get('w'), picture.width, picture.width),
    quality: readNumber(searchParams.get('q'), 75, 100),
    format,
  });
  return new Response(new Uint8Array(bytes), { headers: { ...A_DAY, 'content-type': MIME_TYPES[format] } });
};

/** `/images/<project>/<dataset>/<id>-<width>x<height>.<format>` */
export const pictureRoute: Route = { path: /^\/images\/[^/]+\/[^/]+\/[^/]+$/, handle: answerPicture };
