import type { Favorite } from '../../../src/api/main/generated/schema.ts';

export const favoriteBook = () => ({
  /** By the guest's id, the newest first. */
  byGuest: new Map<string, Favorite[]>(),
});
