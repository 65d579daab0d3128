/*
 * Keeps the main API's records of guests: builds one from an account in the host's user pool,
 * finds one by id or e-mail in the world's list, and seeds three to start with. Seeding goes
 * through the pool rather than around it. It signs an account up, takes the last guest in the list
 * as the one that belongs to it, and then writes the details over that record. This works only if
 * the sign-up has put the guest at the end of the list before it returns.
 */
import type { IsoCountryCode, UserDetails } from '../../src/api/main/generated/schema.ts';
import { type LoyaltyAccount, newLoyaltyAccount } from './loyaltyAccounts.ts';
import { type LoyaltyCard, newLoyaltyCard } from './loyaltyCards.ts';
import type { PoolUser } from './sign-in/userPool.ts';
import { findStore } from './stores.ts';
import { newKelmCard, type Wallet } from './wallets.ts';
import type { World } from './world.ts';

/** What the main API knows of a guest, beside the account in the host's user pool. */
export interface Guest {
  /** The account's id in the user pool. */
  id: string;
  details: UserDetails;
  wallet: Wallet;
  loyaltyCard: LoyaltyCard;
  loyalty: LoyaltyAccount;
  /** Promo codes that the guest has redeemed, in capitals. */
  promoCodes: Set<string>;
  createdAt: Date;
}

/**
 * Only the start of the locale counts, so "US" and "USA" both give "USA". Anything else, or no
 * locale, gives "CAN".
 */
const countryOf = ({ locale }: PoolUser['attributes']) => (locale?.startsWith('US') ? 'USA' : 'CAN');

/** Runs for every new account in the host's user pool. */
export const guestFromAccount = ({ id, email, attributes }: PoolUser, now: Date): Guest => ({
  id,
  details: {
    email,
    emailVerified: false,
    name: attributes.name ?? '',
    phoneNumber: attributes.phone_number,
    phoneVerified: false,
    dob: attributes.birthdate,
    isoCountryCode: countryOf(attributes),
    promotionalEmails: attributes.nickname === 'true',
    showVqLoyaltyOnboarding: true,
  },
  wallet: { cards: [], kelmCards: [] },
  loyaltyCard: newLoyaltyCard(countryOf(attributes)),
  loyalty: newLoyaltyAccount(),
  promoCodes: new Set(),
  createdAt: now,
});

export const currencyOf = ({ details }: Guest) => (details.isoCountryCode === 'USA' ? 'USD' : 'CAD');

/**
 * An undefined id matches nobody, so a caller needn't check it first.
 */
export const findGuest = (world: World, id: string | undefined): Guest | undefined =>
  world.guests.find((guest) => guest.id === id);

/**
 * The pool's sign-up trims and lowers the e-mail that a record starts with, so the searched one
 * takes the same form before the exact comparison.
 */
export const findGuestByEmail = (world: World, email: string): Guest | undefined =>
  world.guests.find((guest) => guest.details.email === email.trim().toLowerCase());

interface Seed {
  id: string;
  email: string;
  country: IsoCountryCode;
  details: Partial<UserDetails>;
  favorites?: string[];
}

/**
 * A number that no store has still gives a favorite, with an empty id.
 */
const favorite = (number: string) => ({ storeId: findStore(number)?.id ?? '', storeNumber: number });

export function seedGuest(
  { userPools, guests }: World,
  { id, email, country, details, favorites = [] }: Seed,
): Guest {
  // Throws when the e-mail already has an account, so the pool has to be emptied before the same
  // guests are seeded again.
  userPools.host.signUp(email, { locale: country }, id);
  const guest = guests.at(-1) as Guest;
  // The seed's own details come last and win: Jordan's `emailVerified: false` replaces the true
  // set here.
  guest.details = {
    ...guest.details,
    emailVerified: true,
    showVqLoyaltyOnboarding: false,
    favoriteStores: favorites.map(favorite),
    ...details,
  };
  return guest;
}

/** Robin has a history, Camille orders in French, Jordan lives in the United States and has just signed up. */
export function seedGuests(world: World): void {
  const robin = seedGuest(world, {
    id: '5d3f6e1c-2f54-4a0e-9d0f-8f1f6a1f0a01',
    email: 'robin@example.com',
    country: 'CAN',
    details: {
      name: 'Robin Ames',
      dob: '1990-04-12',
      phoneNumber: '+14165550123',
      phoneVerified: true,
      zipcode: 'M5V 2A6',
      promotionalEmails: true,
      defaultReloadAmt: 1000,
      deliveryAddresses: [
        {
          addressLine1: '25 Portland Street',
          addressLine2: '4',
          city: 'Toronto',
          state: 'ON',
          zip: 'M5V 2M9',
          country: 'CAN',
          latitude: 43.6441,
          longitude: -79.3994,
          phoneNumber: '+14165550123',
          streetNumber: '25',
          route: 'Portland Street',
        },
      ],
    },
    favorites: ['101001', '101003'],
  });
  robin.wallet.cards.push(
    { id: 'robin-visa', brand: 'VISA', last4: '4242', expiryMonth: '08', expiryYear: '31' },
    { id: 'robin-mastercard', brand: 'MC', last4: '4444', expiryMonth: '11', expiryYear: '30' },
  );
  // The fixed id stands after the spread, so it is the one that stays.
  robin.wallet.kelmCards.push({ ...newKelmCard(2500, 'CAD'), id: 'robin-kelm-card' });
  // Has to be the id of a card in the wallet, here the first one pushed above.
  robin.details.defaultAccountIdentifier = 'robin-visa';
  robin.loyaltyCard.points = 1240;

  seedGuest(world, {
    id: '5d3f6e1c-2f54-4a0e-9d0f-8f1f6a1f0a02',
    email: 'camille@example.com',
    country: 'CAN',
    details: { name: 'Camille Roy', phoneNumber: '+15145550142', zipcode: 'H3B 1H2' },
    favorites: ['102001'],
  });
  seedGuest(world, {
    id: '5d3f6e1c-2f54-4a0e-9d0f-8f1f6a1f0a03',
    email: 'jordan@example.com',
    country: 'USA',
    details: { name: 'Jordan Hale', phoneNumber: '+17165550161', zipcode: '14202', emailVerified: false },
  });
}
