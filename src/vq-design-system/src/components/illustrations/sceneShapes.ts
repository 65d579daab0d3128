import type { Shape } from '../icons/drawing';
import { area, circle, emblemAt, red, stroke } from '../icons/picture';

// What illustrations are put together from, on a grid of 400 by 400 like the menu's pictures.

export type SceneShape = Shape & { isLit?: boolean };

export const SHADE = '#4A1A08';
export const PAPER = '#FFF8EC';
export const GOLD = '#F7C948';

/** A surface with light and shade across it. */
export const lit = (fill: string, d: string): SceneShape => ({ ...area(fill, d), isLit: true });

export const oval = (x: number, y: number, rx: number, ry: number) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

export const shadow = (x: number, y: number, rx: number): Shape => ({
  ...area(SHADE, oval(x, y, rx, rx / 8)),
  opacity: 0.18,
});

export const placed = (shapes: readonly SceneShape[], transform: string) =>
  shapes.map(
    (shape): SceneShape => ({ ...shape, transform: `${transform} ${shape.transform ?? ''}`.trim() }),
  );

/** A round glimpse of wall and table. It looks the same by day and by night. */
export const backdrop: readonly Shape[] = [
  area('#F8D9A8', circle(200, 200, 190)),
  area('#FCE9C2', circle(200, 180, 132)),
  area('#E2AC72', 'M32.1 289Q200 272 367.9 289A190 190 0 0 1 32.1 289z'),
];

export const openCup: readonly SceneShape[] = [
  lit(PAPER, 'M122 122h156l-20 232q-2 12-14 12h-88q-12 0-14-12z'),
  lit(red, 'M127.5 186h145l-9.3 108h-126.4z'),
  emblemAt(200, 240, 72, PAPER),
];

const lid: readonly SceneShape[] = [
  lit('#FFFDF8', 'M126 97l7-25q2-8 10-8h114q8 0 10 8l7 25z'),
  lit('#FFFDF8', 'M112 104q0-8 8-8h160q8 0 8 8v14q0 8-8 8h-160q-8 0-8-8z'),
  { ...area(SHADE, 'M122.3 126h155.4l-.6 7h-154.2z'), opacity: 0.12 },
];

/** The chain's cup, as on the menu. It stands on y = 366. */
export const paperCup = [...openCup, ...lid];

export const steam = (color: string): Shape => ({
  ...stroke(color, 'M172 50c-12-14 12-24 0-40M200 50c-12-14 12-24 0-40M228 50c-12-14 12-24 0-40', 7),
  opacity: 0.75,
});

export const doughnut: readonly SceneShape[] = [
  lit('#D99A5B', circle(200, 200, 120) + circle(200, 200, 34)),
  lit('#E77A9B', circle(200, 196, 102) + circle(200, 200, 46)),
  stroke(PAPER, 'M190 120l22 4M262 170l8 20M250 252l-16 14M166 270l-20-10M122 196l4-22', 11),
  stroke(GOLD, 'M236 134l14 14M276 218l-6 14M206 276h-12M128 232l8 12M148 146l12-10', 11),
];

export const bag: readonly SceneShape[] = [
  shadow(200, 352, 115),
  lit('#D9A468', 'M112 130h176l14 208q0 12-12 12h-180q-12 0-12-12z'),
  lit('#C58C4E', 'M118 86h164l6 52h-176z'),
  emblemAt(200, 246, 96, red),
];
