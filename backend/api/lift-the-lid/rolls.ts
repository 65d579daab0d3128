/*
 * Keeps the rolls of all guests in one list, newest first, and the links through which guests pass
 * them on. Orders and the seed add rolls at the front, and a changed roll moves there too. Sharing
 * marks rolls with a token and stores a link; accepting the link creates new rolls for the taker
 * instead of moving the old ones.
 */
import { randomUUID } from 'node:crypto';
import type { Roll } from '../../world/books/liftTheLid.ts';
import { findGuest, findGuestByEmail, type Guest } from '../../world/guests.ts';
import type { Order } from '../../world/orders.ts';
import type { World } from '../../world/world.ts';
import { badInput, notFound } from '../errors.ts';

export const CANADIAN_EVENT = 'LTLD_CAN_24';

/**
 * Any country other than USA, or none at all, counts as Canadian.
 */
export const eventOf = ({ details }: Guest) =>
  details.isoCountryCode === 'USA' ? 'LTLD_US_24' : CANADIAN_EVENT;

export const rollsOf = ({ books }: World, { id }: Guest) =>
  books.liftTheLid.rolls.filter(({ guestId }) => guestId === id);

export const unplayedRollsOf = (world: World, guest: Guest) =>
  rollsOf(world, guest).filter(({ type }) => type === 'roll');

export function giveRolls({ books, clock }: World, guest: Guest, count = 1): void {
  const roll = { guestId: guest.id, eventId: eventOf(guest), createdAt: clock.now(), type: 'roll' as const };
  books.liftTheLid.rolls.unshift(
    ...Array.from({ length: count }, () => ({ ...roll, referenceId: randomUUID() })),
  );
}

export function earnRoll(world: World, { guestId }: Order): void {
  const guest = findGuest(world, guestId);
  if (guest) giveRolls(world, guest);
}

/** The changed roll moves to the top of the timeline. */
export function changeRoll({ books, clock }: World, roll: Roll, changes: Partial<Roll>): void {
  Object.assign(roll, changes, { createdAt: clock.now() });
  // The old place is found by object identity. Callers must pass the roll from the book itself,
  // since a copy would land beside the original.
  books.liftTheLid.rolls = [roll, ...books.liftTheLid.rolls.filter((other) => other !== roll)];
}

/** Gives the token of the link. */
export function shareRolls(world: World, guest: Guest, count: number): string {
  const unplayed = unplayedRollsOf(world, guest);
  if (count < 1 || count > unplayed.length) throw badInput(`There are ${unplayed.length} rolls to share`);
  const token = randomUUID();
  // Takes the oldest unplayed rolls, which stand at the end: of five, a count of 2 takes indexes 3
  // and 4. The slice is its own array, so the reordering in changeRoll doesn't disturb the loop.
  for (const roll of unplayed.slice(-count)) changeRoll(world, roll, { type: 'shared', token });
  world.books.liftTheLid.links.set(token, { guestId: guest.id, count });
  return token;
}

/** Returns how many rolls the link held. The guest who made the link can use it too, to take the rolls back. */
export function acceptRolls(world: World, guest: Guest, token: string): number {
  const book = world.books.liftTheLid;
  const link = book.links.get(token);
  // Asking again gives the same answer but no more rolls. This must come before the next check,
  // which turns away everyone once the link is accepted.
  if (link?.acceptedBy === guest.id) return link.count;
  if (!link || link.acceptedBy) throw notFound('Link');
  link.acceptedBy = guest.id;
  // The giver gets new rolls below, so the shared ones go. When someone else accepts, they stay in
  // the giver's timeline as shared.
  if (link.guestId === guest.id) book.rolls = book.rolls.filter((roll) => roll.token !== token);
  giveRolls(world, guest, link.count);
  return link.count;
}

export function seedLiftTheLid(world: World): void {
  const robin = findGuestByEmail(world, 'robin@example.com');
  if (robin) giveRolls(world, robin, 5);
}
