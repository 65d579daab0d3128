/*
 * Builds a logo component for each drawing once, as the module loads, under the same keys.
 */
import { createLogo } from './createLogo';
import { logoDrawings } from './logoDrawings';

export type LogoKey = keyof typeof logoDrawings;

export const SvgAssets = Object.fromEntries(
  Object.entries(logoDrawings).map(([key, drawing]) => [key, createLogo(key, drawing)]),
) as Record<LogoKey, ReturnType<typeof createLogo>>;
