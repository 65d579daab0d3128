import sharp from 'sharp';
import { allPictures, type Picture } from './catalogue.ts';

export type BitmapFormat = 'webp' | 'png' | 'jpg';

export interface Rendering {
  width: number;
  quality: number;
  format: BitmapFormat;
}

const rendered = new Map<string, Promise<Buffer>>();

function render({ svg, background }: Picture, { width, quality, format }: Rendering): Promise<Buffer> {
  const picture = sharp(Buffer.from(svg)).resize({ width });
  if (format === 'jpg') return picture.flatten({ background }).jpeg({ quality }).toBuffer();
  // Somebody is waiting for it, and a smaller file gains nothing on this machine.
  return format === 'png' ? picture.png().toBuffer() : picture.webp({ quality, effort: 1 }).toBuffer();
}

/** Each size is drawn once. */
export function renderPicture(picture: Picture, rendering: Rendering): Promise<Buffer> {
  const key = [picture.assetId, ...Object.values(rendering)].join('|');
  const bytes = rendered.get(key) ?? render(picture, rendering);
  rendered.set(key, bytes);
  return bytes;
}

const PREVIEW_WIDTH = 20;

async function toPreview(picture: Picture): Promise<[assetId: string, address: string]> {
  if (picture.format === 'svg') {
    return [picture.assetId, `data:image/svg+xml;base64,${Buffer.from(picture.svg).toString('base64')}`];
  }
  const bytes = await render(picture, { width: PREVIEW_WIDTH, quality: 50, format: 'png' });
  return [picture.assetId, `data:image/png;base64,${bytes.toString('base64')}`];
}

let previews: Promise<ReadonlyMap<string, string>> | undefined;

/** Tiny copies as data addresses, by asset id, to show until the picture is there. */
export function loadPreviews(): Promise<ReadonlyMap<string, string>> {
  previews ??= Promise.all(allPictures().map(toPreview)).then((entries) => new Map(entries));
  return previews;
}
