/*
 * Fills the bank with friends and a short history of payments for the seeded user Robin.
 * seedFriend makes a member with a funded everyday account, and seedTransfers then plays the
 * history through the same functions that serve real payments, with dates counted back from the
 * world's clock. The friends have to exist first, because transfers between members need their
 * accounts.
 */
import { DAY_MS } from '../../world/time/durations.ts';
import type { World } from '../../world/world.ts';
import { openAccount } from '../accounts/accounts.ts';
import { bankOf } from '../frame/bank.ts';
import { found } from '../frame/fields.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { seededUser, seedMember } from '../members/seedMembers.ts';
import { end, type NewTransfer, settle, startTransfer } from './transfers.ts';

/** Each has an everyday account with $200, and stands in the browser's address book. */
function seedFriend(world: World, name: string, phoneNumber: string) {
  const bank = bankOf(world);
  const alias = name.split(' ')[0].toLowerCase();
  const user = seedMember(world, { email: `${alias}@example.com`, name, phoneNumber, alias });
  // Dated 90 days back, before the oldest transfer, so the money is there before any is spent.
  bank.ledger.move({
    from: OUTSIDE.banks,
    to: openAccount(bank, user, 'deposit', { id: `${alias}-everyday` }).id,
    cents: 20_000,
    at: new Date(world.clock.now().getTime() - 90 * DAY_MS),
    kind: 'fund',
    description: 'Bank transfer',
  });
  return user;
}

/** What Robin has paid and been paid evens out, so the balance stays as it was seeded. */
export function seedTransfers(world: World): void {
  const robin = seededUser(world, 'robin');
  const priya = seedFriend(world, 'Priya Nair', '+16475550181');
  const noor = seedFriend(world, 'Noor Haddad', '+12895550182');
  const theo = seedFriend(world, 'Theo Marsh', '+19055550183');
  seedFriend(world, 'Mei Chen', '+14165550184');
  seedFriend(world, 'Owen Pike', '+16135550185');
  // The one friend who can't be found, for trying out hidden members.
  found(seedFriend(world, 'Jules Caron', '+14385550186').profile, 'profile').discoverable = false;

  // The fixed id and the past date override those that startTransfer would choose.
  const start = (id: string, daysAgo: number, fields: NewTransfer) =>
    startTransfer(world, {
      ...fields,
      id,
      createdAt: new Date(world.clock.now().getTime() - daysAgo * DAY_MS),
    });
  const toRobin = { addressee: robin };
  const byRobin = { initiator: robin };

  // The calls run from oldest to newest, because the book is never sorted and readers only reverse
  // it. This request is 28.5 of its 30 days old, so it expires in a day and a half.
  start('concert', 28.5, {
    ...toRobin,
    kind: 'Request',
    initiator: priya,
    cents: 4500,
    memo: 'Concert ticket',
  });
  const taxi = start('taxi', 12, {
    ...toRobin,
    kind: 'Request',
    initiator: theo,
    cents: 1125,
    memo: 'Taxi home',
  });
  // Robin pays 1125 here and 725 for the donuts, and gets 1850 for the lunch: 1125 + 725 = 1850.
  settle(world, taxi, robin, taxi.createdAt);
  const books = start('books', 9, { ...byRobin, kind: 'Request', addressee: theo, cents: 2000, memo: '' });
  end(world, books, 'cancelled', books.createdAt);
  // Cash between members settles inside start, so it can be thanked for right away.
  start('donuts', 6, {
    ...byRobin,
    kind: 'Send',
    addressee: priya,
    cents: 725,
    memo: 'Donuts',
  }).thanked = true;
  start('lunch', 2, { ...toRobin, kind: 'Send', initiator: noor, cents: 1850, memo: 'Lunch on Tuesday' });
  start('gift', 1, { ...byRobin, kind: 'Request', addressee: noor, cents: 1500, memo: 'Gift for Mei' });
}
