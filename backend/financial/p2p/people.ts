/*
 * Decides whom a member can find and pay. maySee is the rule for visibility: oneself, people who
 * are discoverable, and people met through an earlier transfer. canBePaid is the separate rule for
 * being able to receive money. Lookups by id, digest or alias silently leave out whoever fails the
 * rules, and findAddressee turns such a person into an invitation if a phone number or e-mail
 * address was typed.
 */
import { createHash } from 'node:crypto';
import type {
  FoundProfile,
  P2PProfile,
  ProfileLookupEntry,
} from '../../../src/vq-fs-app/api/table/banking/p2p.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { openAccountOf } from '../accounts/accounts.ts';
import { bankOf, type User } from '../frame/bank.ts';
import { found, requireText } from '../frame/fields.ts';
import { photoUrlOf } from '../members/photoFlow.ts';
import { limitedProfileOf } from '../members/profiles.ts';
import { verifiedPhoneOf } from '../members/users.ts';
import { type Addressee, addresseeOf, holderOf, transfersOf } from './transfers.ts';

const MOST_LOOKUPS = 500;
/**
 * Ten digits without +1, or an e-mail address. It knows lower-case endings only, so findAddressee
 * lowers the text first.
 */
const HANDLE = /^(\d{10}|[^\s@,]+@[^\s@,]+\.[a-z]{2,})$/;

/** Newest first. Whoever begins a transfer shows themselves; whoever is invited, only by taking it up. */
export function acquaintancesOf(world: World, user: User): User[] {
  const others = transfersOf(world).flatMap((transfer) => {
    // An addressee kept as text is left out even if a member holds it, or the list would reveal
    // who is hiding.
    if (transfer.initiator === user) return typeof transfer.addressee === 'string' ? [] : transfer.addressee;
    return addresseeOf(world, transfer) === user ? transfer.initiator : [];
  });
  // A Set keeps the first of equal entries: transfers with A, B and A again give A, B.
  return [...new Set(others.reverse())];
}

const maySee = (world: World, viewer: User, other: User) =>
  other === viewer || other.profile?.discoverable === true || acquaintancesOf(world, viewer).includes(other);

export const canBePaid = (world: World, user: User) =>
  Boolean(user.kelmpayId && !user.isFrozen && openAccountOf(bankOf(world), user, 'deposit'));

/**
 * Throws for a user without a kelmpayId, so both callers filter those out first.
 */
const profileOf = (world: World, user: User): P2PProfile => ({
  ...limitedProfileOf(user),
  kelmpayId: found(user.kelmpayId, 'profile'),
  photoUrl: photoUrlOf(world, user),
});

/**
 * The result follows the bank's order of users, not that of the ids.
 */
export const profilesById = (world: World, viewer: User, ids: string[]) =>
  bankOf(world)
    .users.filter((user) => user.kelmpayId && ids.includes(user.kelmpayId) && maySee(world, viewer, user))
    .map((user) => profileOf(world, user));

const md5 = (text = '') => createHash('md5').update(text).digest('hex');

export function lookUp(world: World, viewer: User, entries: ProfileLookupEntry[]): FoundProfile[] {
  if (!Array.isArray(entries) || entries.length > MOST_LOOKUPS) {
    throw new BadRequest(`The body must be a list of at most ${MOST_LOOKUPS} entries.`);
  }
  // Built once for all entries, so the digests are not worked out again for each of up to 500.
  const members = bankOf(world)
    .users.filter((user) => canBePaid(world, user) && maySee(world, viewer, user))
    .map((user) => ({
      profile: profileOf(world, user),
      digests: [md5(user.email.toLowerCase()), md5(verifiedPhoneOf(world, user) ?? user.id)],
    }));
  return entries.flatMap((entry) => {
    const referenceId = requireText(entry?.referenceId, 'referenceId');
    const alias = String(entry.alias ?? '').replace(/^@/, '');
    // E-mail and phone may each be one digest or a list. An entry can match several members, and
    // each result carries the entry's referenceId.
    const sought = [entry.email, entry.phone].flat();
    return members
      .filter(
        ({ profile, digests }) =>
          profile.alias?.toLowerCase() === alias.toLowerCase() || digests.some((one) => sought.includes(one)),
      )
      .map(({ profile }) => ({ ...profile, referenceId }));
  });
}

/** A member who hides from the initiator is invited like anyone else, so that the answer gives nobody away. */
export function findAddressee(world: World, initiator: User, recipient: unknown): Addressee {
  const text = requireText(recipient, 'recipient');
  const handle = text.toLowerCase();
  const isHandle = HANDLE.test(handle);
  // Handles are compared in lower case, ids exactly as typed.
  const member = isHandle
    ? holderOf(world, handle)
    : bankOf(world).users.find(({ kelmpayId }) => kelmpayId === text);
  if (member === initiator) throw new BadRequest('Nobody can pay themselves.', 422);
  if (member && canBePaid(world, member) && maySee(world, initiator, member)) return member;
  // An id that leads to nobody visible and payable is refused, since no message could be sent to
  // it.
  return found(isHandle ? handle : undefined, 'recipient');
}
