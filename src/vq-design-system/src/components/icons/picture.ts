import { emblem, placeEmblem } from '@/brand/emblem';
import { brandColors } from '@/brand/palette';
import type { Shape } from './drawing';

// Pictures in several colours: surfaces in the chain's own, their outlines in that of the text around them.

export const red = brandColors.alwaysRed;
export const cream = brandColors.donutCream;
export const light = brandColors.donutCreamLight;

export const circle = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;

/** Where the path covers itself it leaves a hole. */
export const area = (fill: string, d: string): Shape => ({ d, fill, fillRule: 'evenodd' });

/** The chain's emblem about a point. */
export const emblemAt = (x: number, y: number, height: number, fill: string): Shape => ({
  ...area(fill, emblem.solid),
  transform: placeEmblem(x, y, height),
});

export const stroke = (color: string, d: string, strokeWidth = 2): Shape => ({
  d,
  stroke: color,
  strokeWidth,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});

export const ink = (d: string, strokeWidth?: number) => stroke('currentColor', d, strokeWidth);

/** A line that lies on a surface, and so must stay dark. */
export const detail = (d: string, strokeWidth?: number) => stroke(brandColors.coffeeBrown, d, strokeWidth);

/** A surface with a line around it. */
export const outlinedArea = (fill: string, d: string): Shape => ({ ...ink(d), fill });

/** The same shapes in one colour, for a picture whose content is still on its way. */
export const toSilhouette = (shapes: readonly Shape[]) =>
  shapes.map((shape) => ({
    ...shape,
    ...(shape.fill && { fill: 'currentColor' }),
    ...(shape.stroke && { stroke: 'currentColor' }),
  }));
