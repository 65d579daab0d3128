/** What the game's pictures share beyond the style of the menu's pictures. */
import { BRAND, box, flat, line, oval, solid } from '../../backend/content/pictures/svg.ts';

export const { red: RED, brown: BROWN } = BRAND;
export const WHITE = '#ffffff';
export const VANILLA = '#f6ead3';
const CREAM = '#ddcba4';
export const GOLD = '#f6b73c';

export interface Picture {
  /** In the drawing's own units. */
  width: number;
  height: number;
  /** The file's width. */
  pixels: number;
  /** More than one make an animation. */
  frames: string[];
}

export const picture = (
  drawing: string | string[],
  pixels: number,
  width = 100,
  height = width,
): Picture => ({
  width,
  height,
  pixels,
  frames: [drawing].flat(),
});

export const moved = (drawing: string, x: number, y: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

export const words = (text: string, x: number, y: number, size: number, fill = BROWN, weight = 800) =>
  `<text x="${x}" y="${y + size * 0.35}" font-family="Figtree" font-weight="${weight}" font-size="${size}" fill="${fill}" text-anchor="middle">${text}</text>`;

/** A glyph of 100 by 100 on a round plate. */
export const onPlate = (glyph: string, plate = VANILLA) =>
  flat(oval(50, 54, 42), '#000000', 0.18) + solid(oval(50, 50, 42), plate) + moved(glyph, 21, 21, 0.58);

export const tile = (letter: string, x: number, y: number, size: number, fill = RED) =>
  solid(box(x, y, size, size, size / 6), fill) +
  words(letter, x + size / 2, y + size / 2, size * 0.68, fill === WHITE ? RED : WHITE);

export const emptyTile = (x: number, y: number, size: number) =>
  flat(box(x, y, size, size, size / 6), WHITE) + line(box(x, y, size, size, size / 6), CREAM, 2);

export const greyed = (drawing: string) =>
  `<filter id="grey"><feColorMatrix type="saturate" values="0"/></filter><g filter="url(#grey)" opacity=".75">${drawing}</g>`;
