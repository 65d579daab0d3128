/*
 * Keeps the favourite orders of each guest in a list under the guest's id, newest first. The
 * resolvers go through `openFavorites`, which demands a signed-in guest and gives back that
 * guest's list with a function to replace it, so a favourite id of another guest is simply not
 * found. Lists are replaced as a whole and not changed in place.
 */
import { randomUUID } from 'node:crypto';
import type {
  CartEntries,
  CartEntryInput,
  Favorite,
  FavoriteInput,
} from '../../../src/api/main/generated/schema.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { requireGuest, type ServerContext } from '../../servers/serverContext.ts';
import { findGuestByEmail } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import { badInput, notFound } from '../errors.ts';
import { line } from '../orders/seedOrders.ts';

/** A line gets an id of its own, or the app's cache would take it for the order's line that it was copied from. */
const toOwnLine = (entry: CartEntryInput): CartEntries => ({
  ...entry,
  lineId: randomUUID(),
  name: entry.name ?? '',
  children: (entry.children ?? []).map(toOwnLine),
});

/**
 * Refuses an empty favourite before anything is stored. An update comes through here too, so its
 * lines get new ids while the favourite keeps its own.
 */
function toFavorite(favoriteId: string, { name, ref, entries }: FavoriteInput): Favorite {
  if (entries.length === 0) throw badInput('A favourite needs a line');
  return { favoriteId, name, ref: ref ?? null, entries: entries.map(toOwnLine) };
}

/**
 * A guest without favourites gets a fresh empty list that is not in the map. Only `keep` stores a
 * list, so adding to the returned one would be lost.
 */
function openFavorites(context: ServerContext) {
  const { id } = requireGuest(context);
  const { byGuest } = context.world.books.favorites;
  return { favorites: byGuest.get(id) ?? [], keep: (favorites: Favorite[]) => byGuest.set(id, favorites) };
}

export const favoriteResolvers: MainResolvers = {
  Query: {
    userFavorites: (_root, _args, context) => openFavorites(context).favorites,
  },
  Mutation: {
    createFavorite(_root, { input }, context) {
      const { favorites, keep } = openFavorites(context);
      const created = toFavorite(randomUUID(), input);
      keep([created, ...favorites]);
      return created;
    },
    updateFavorite(_root, { favoriteId, input }, context) {
      const { favorites, keep } = openFavorites(context);
      const index = favorites.findIndex((each) => each.favoriteId === favoriteId);
      if (index < 0) throw notFound('Favourite');
      const updated = toFavorite(favoriteId, input);
      // `with` copies the list and puts the new version in the same place, so an update does not
      // move the favourite to the front.
      keep(favorites.with(index, updated));
      return updated;
    },
    deleteFavorite(_root, { favoriteId }, context) {
      const { favorites, keep } = openFavorites(context);
      // An unknown id removes nothing and is still returned, so a repeated request succeeds as
      // well.
      keep(favorites.filter((each) => each.favoriteId !== favoriteId));
      return favoriteId;
    },
  },
};

/**
 * Seeds nothing if the guest is missing. The favourite's id is fixed and so stays the same from
 * one seeding to the next, unlike the ids of its lines.
 */
export function seedFavorites(world: World): void {
  const robin = findGuestByEmail(world, 'robin@example.com');
  if (!robin) return;
  const entries = [line('house-coffee-medium'), line('maple-dip', 2)];
  world.books.favorites.byGuest.set(robin.id, [toFavorite('robin-break', { name: 'Coffee break', entries })]);
}
