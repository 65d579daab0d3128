/** `npm run brand-images` draws the app's icons and its splash from the emblem and the wordmark. */
import { join } from 'node:path';
import sharp from 'sharp';
import { emblem, placeEmblem } from '../../src/brand/emblem.ts';
import { brandColors } from '../../src/brand/palette.ts';
import { wordmark } from '../../src/vq-design-system/src/components/logos/wordmark.ts';

// On a grid of 100 by 100.
const leaf = (y: number, height: number) =>
  `<path fill-rule="evenodd" d="${emblem.solid}" transform="${placeEmblem(50, y, height)}"/>`;
const name = `<path d="${wordmark.d}" transform="translate(19 58) scale(1.31)"/>`;
const ground = `<rect width="100" height="100" fill="${brandColors.alwaysRed}"/>`;

const images: Record<string, [size: number, drawing: string]> = {
  icon: [1024, ground + leaf(50, 66)],
  favicon: [96, ground + leaf(50, 76)],
  // Android cuts its own shape out of the middle two thirds, and the splash's picture to a circle.
  'icon-foreground': [1024, leaf(50, 44)],
  splash: [640, `<g transform="translate(12 12) scale(0.76)">${leaf(35, 38)}${name}</g>`],
  // Android draws it in one colour, so all that counts is where it is transparent.
  notice: [96, leaf(50, 88)],
};

for (const [file, [size, drawing]] of Object.entries(images)) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 100 100" fill="#fff">${drawing}</svg>`;
  await sharp(Buffer.from(svg))
    .png({ palette: true })
    .toFile(join(import.meta.dirname, `../../src/app/assets/images/${file}.png`));
}
