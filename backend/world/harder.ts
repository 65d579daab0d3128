import { harderDocuments } from '../content/harderDocuments.ts';
import type { World } from './world.ts';

/** Where the real servers are less kind than a first visit needs, by name. */
export const HARDER_PARTS = {
  accountIds: 'Cards have another id at the card vault',
  allDiscounts: 'Orders also list the sum of their savings',
  bankNulls: 'The bank sends null for what it doesn’t have',
  placeIds: 'The map service knows cities only by its own ids',
  content: 'Stores have other tills or no prices, and combos have parts that nobody chooses',
} as const;
export type HarderPart = keyof typeof HARDER_PARTS;

export const isHarderPart = (name: string): name is HarderPart => Object.hasOwn(HARDER_PARTS, name);

/** Lasts until the world is reset. */
export function makeHarder(world: World, parts = Object.keys(HARDER_PARTS).filter(isHarderPart)): void {
  for (const part of parts) world.harder.add(part);
  if (parts.includes('content')) for (const [id, change] of harderDocuments) world.edits.set(id, change);
}
