/*
 * Fills a new world with members in the different states that flows and tests need: customers in
 * two provinces, one member without an address, a frozen one, and a guest who hasn't signed up
 * here. `seedMember` does the work for each member: it finds or makes the guest, signs them up
 * with the shared password and then sets the records directly, without the endpoints. `seededUser`
 * later finds such a member again by email.
 */
import type { PostalAddress } from '../../../src/vq-fs-app/api/table/customer/customer.ts';
import { findGuestByEmail, seedGuest } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import { bankOf, type User } from '../frame/bank.ts';
import { found } from '../frame/fields.ts';
import { SIGN_UP_CONSENTS } from './profiles.ts';
import { MONEY_GUESTS, SEEDED_PASSWORD } from './seededGuests.ts';
import { signUp } from './users.ts';

interface MemberSeed {
  email: string;
  name: string;
  phoneNumber: string;
  alias: string;
  /** Makes the member a customer. */
  address?: PostalAddress;
}

function guestFor(world: World, { email, name, phoneNumber }: Omit<MemberSeed, 'alias'>) {
  const id = `guest-${email.split('@')[0]}`;
  return (
    findGuestByEmail(world, email) ??
    seedGuest(world, { id, email, country: 'CAN', details: { name, phoneNumber } })
  );
}

/** Someone who has finished the sign-up, with the `kelmpayId` "kelmpay-" and the alias. */
export function seedMember(world: World, seed: MemberSeed): User {
  const { name, phoneNumber, alias, address } = seed;
  // Must come first, since the pool attributes, profile and consents below are all set on the user
  // that this returns.
  const user = signUp(world, guestFor(world, seed), SEEDED_PASSWORD);
  const pool = world.userPools.financial;
  pool.updateAttributes(found(pool.findById(user.id), 'user'), {
    phone_number: phoneNumber,
    phone_number_verified: 'true',
  });
  // Without an address this is false, so the member gets English.
  const isInQuebec = address?.province === 'QC';
  user.profile = {
    alias,
    discoverable: true,
    isQuebecUserSelected: isInQuebec,
    language: isInQuebec ? 'fr' : 'en',
  };
  user.kelmpayId = `kelmpay-${alias}`;
  // The same consents that `postConsent` looks for. The `kelmpayId` is set above by hand, because
  // that endpoint isn't called here.
  for (const consent of SIGN_UP_CONSENTS)
    user.consents[consent] = { grantedAt: world.clock.now().toISOString() };
  // Expects exactly two words: a third would be dropped, and with a single one `lastName` would be
  // undefined.
  const [firstName, lastName] = name.split(' ');
  if (address) user.customer = { firstName, lastName, dob: '1990-04-12', currentAddress: address };
  return user;
}

/**
 * Works only after the seed has run, and throws for a guest who has no bank user yet.
 */
export const seededUser = (world: World, name: keyof typeof MONEY_GUESTS): User =>
  found(
    bankOf(world).users.find(({ email }) => email === MONEY_GUESTS[name]),
    'user',
  );

export function seedMembers(world: World): void {
  const { robin, camille, taylor, frankie, morgan } = MONEY_GUESTS;
  seedMember(world, {
    email: robin,
    name: 'Robin Ames',
    phoneNumber: '+14165550123',
    alias: 'robin',
    address: {
      buildingNumber: '25',
      street: 'Portland Street',
      unitNumber: '4',
      city: 'Toronto',
      province: 'ON',
      postalCode: 'M5V 2M9',
    },
  });
  seedMember(world, {
    email: camille,
    name: 'Camille Roy',
    phoneNumber: '+15145550142',
    alias: 'camille',
    address: {
      buildingNumber: '410',
      street: 'Rue Saint-Denis',
      city: 'Montréal',
      province: 'QC',
      postalCode: 'H2X 3K8',
    },
  });
  // No address, so this member has a finished sign-up but no customer record.
  seedMember(world, { email: taylor, name: 'Taylor Singh', phoneNumber: '+14165550171', alias: 'taylor' });
  const frozen = seedMember(world, {
    email: frankie,
    name: 'Frankie Lowe',
    phoneNumber: '+14165550172',
    alias: 'frankie',
  });
  // Set after the sign-up is complete; from then on `financialHandler` answers this user's
  // requests with 403 and the "FROZEN" flag.
  frozen.isFrozen = true;
  // Only a guest of the host, with neither password nor profile set here, so that a sign-up can be
  // tried from its start.
  guestFor(world, { email: morgan, name: 'Morgan Bell', phoneNumber: '+14165550173' });
}
