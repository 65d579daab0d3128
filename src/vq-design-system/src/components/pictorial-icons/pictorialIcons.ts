/*
 * Maps each pictorial drawing to a component when the module loads; the cast restores the keys
 * that Object.fromEntries widens to string.
 */
import { createPictorialIcon } from './createPictorialIcon';
import { pictorialDrawings } from './pictorialDrawings';

export type PictorialIconKey = keyof typeof pictorialDrawings;

export const PictorialIcons = Object.fromEntries(
  Object.entries(pictorialDrawings).map(([key, shapes]) => [key, createPictorialIcon(key, shapes)]),
) as Record<PictorialIconKey, ReturnType<typeof createPictorialIcon>>;
