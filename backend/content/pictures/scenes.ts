import { flat, oval, place, scatter } from './svg.ts';

interface Scene {
  wall: string;
  table: string;
  glow?: string;
  /** Where the light is, from the left. */
  glowAt?: number;
  /** `middle` is the drawing's distance from the left, `foot` that of its lower edge from the top. */
  food: readonly [drawing: string, middle: number, foot: number, scale: number][];
}

/** A wide picture for the home page, 1200 by 800: the left third stays calm for words. */
export const scene = ({ wall, table, glow = '#fff4d6', glowAt = 860, food }: Scene) =>
  `<rect width="1200" height="800" fill="${wall}"/>` +
  flat(oval(glowAt, 330, 430), glow, 0.55) +
  flat(oval(glowAt, 330, 300), glow, 0.6) +
  `<path d="M0 590q600 -46 1200 0v210h-1200z" fill="${table}"/><path d="M0 590q600 -46 1200 0v16q-600 -46 -1200 0z" fill="#fff" opacity=".35"/>` +
  scatter(3, 12, { x: 600, y: 730, rx: 640, ry: 50 })
    .map((spot) => flat(oval(spot.x, spot.y, 46, 3), '#4a1a08', 0.07))
    .join('') +
  food
    .map(([drawing, middle, foot, scale]) => place(drawing, middle - 200 * scale, foot - 340 * scale, scale))
    .join('');

/** Several things side by side in one square, the last one in front. */
export const together = (...things: readonly [drawing: string, x: number, y: number, scale: number][]) =>
  things.map(([drawing, x, y, scale]) => place(drawing, x, y, scale)).join('');
