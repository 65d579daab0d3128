import type { PathProps, RectProps } from 'react-native-svg';

/** A shape as the renderer takes it: a path has path data, a rectangle has a width. */
export type Shape = (PathProps & { d: string }) | (RectProps & { width: number });

/** One colour on a grid of 24 by 24. */
export interface LineDrawing {
  /** Shapes are solid unless they say otherwise, or hollow. */
  rootFill: 'currentColor' | 'none';
  shapes: readonly Shape[];
  /** Nothing shows outside the grid. */
  isClipped?: boolean;
}

const color = 'currentColor';

export const solid = (d: string): Shape => ({ d, fill: color });

/** A filled path. Where it overlaps itself, there is a hole. */
export const evenOdd = (d: string): Shape => ({ d, fill: color, fillRule: 'evenodd', clipRule: 'evenodd' });

export const line = (d: string): Shape => ({ d, stroke: color, strokeWidth: 1.5, strokeLinecap: 'round' });

export const thickLine = (d: string, strokeLinecap?: 'round' | 'square'): Shape => ({
  d,
  stroke: color,
  strokeWidth: 2,
  strokeMiterlimit: 10,
  strokeLinecap,
});

const card = { width: 18.5, height: 14, rx: 1.75, stroke: color, strokeWidth: 1.5 };

export const lyingCard: Shape = { ...card, x: 2.75, y: 5 };
/** The lying card, turned about its top-left corner. */
export const standingCard: Shape = { ...card, x: 19, y: 2.75, transform: 'rotate(90 19 2.75)' };

const toShape = (shape: string | Shape) => (typeof shape === 'string' ? solid(shape) : shape);

/** Path data alone stands for a solid path. */
export const filled = (...shapes: (string | Shape)[]): LineDrawing => ({
  rootFill: color,
  shapes: shapes.map(toShape),
});

export const outlined = (...shapes: Shape[]): LineDrawing => ({ rootFill: 'none', shapes });
