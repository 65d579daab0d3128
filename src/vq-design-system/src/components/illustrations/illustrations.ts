/*
 * Turns each row of the drawing table into a component under the same key, which also goes into
 * its display name.
 */
import { createIllustration } from './createIllustration';
import { illustrationDrawings } from './illustrationDrawings';

export type IllustrationKey = keyof typeof illustrationDrawings;

export const Illustrations = Object.fromEntries(
  Object.entries(illustrationDrawings).map(([key, { size, shapes }]) => [
    key,
    createIllustration(key, size, shapes),
  ]),
) as Record<IllustrationKey, ReturnType<typeof createIllustration>>;
