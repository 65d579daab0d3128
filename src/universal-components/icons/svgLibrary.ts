import type { ComponentProps, FunctionComponent } from 'react';
import type { Svg } from './svg';

export type Drawing = FunctionComponent<ComponentProps<typeof Svg>>;

/** Every registered drawing by its name. "custom:Visa" draws the one named "Visa". */
export const svgLibrary = new Map<string, Drawing>();

export function registerSVG(name: string, drawing: Drawing) {
  if ((svgLibrary.get(name) ?? drawing) !== drawing) {
    throw new Error(`A different SVG has already been registered with this name: ${name}`);
  }
  svgLibrary.set(name, drawing);
}
