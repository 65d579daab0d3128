// biome-ignore-all lint/correctness/noComponentHookFactories: each drawing is made once, when its table loads
import type { ComponentProps } from 'react';
import { Drawn } from '@/vq-design-system/src/components/icons/Drawn';
import type { Shape } from '@/vq-design-system/src/components/icons/drawing';
import { Svg } from './svg';
import { type Drawing, registerSVG } from './svgLibrary';

export interface DrawingData {
  /** A grid of 24 by 24, unless it says otherwise. */
  viewBox?: string;
  /** For shapes without a fill of their own. */
  rootFill?: string;
  shapes: readonly Shape[];
}

export function createDrawing(
  name: string,
  { viewBox = '0 0 24 24', rootFill = 'currentColor', shapes }: DrawingData,
): Drawing {
  const Drawing = (props: ComponentProps<typeof Svg>) => (
    <Svg fill={rootFill} {...props} viewBox={viewBox}>
      <Drawn shapes={shapes} />
    </Svg>
  );
  Drawing.displayName = name;
  return Drawing;
}

/** Makes a component of each row of a table, and registers it under its key. */
export function registerDrawings<Name extends string>(table: Record<Name, DrawingData>) {
  const drawings = {} as Record<Name, Drawing>;
  for (const name in table) {
    drawings[name] = createDrawing(name, table[name]);
    registerSVG(name, drawings[name]);
  }
  return drawings;
}
