/*
 * Answers a guest's requests about their own account: details, past purchases, phone verification
 * and deletion. Resolvers that touch the account take the guest from the request's context, never
 * from an argument. Verifying a phone takes two calls with the same session id:
 * `sendPhoneVerification` issues a code and `verifyPhoneNumber` checks it. The result is
 * `phoneVerified`, which `updateDetails` clears again when the number changes.
 */
import type {
  CartEntries,
  UpdateUserDetailsInput,
  UserUniquePurchasedItemsArgs,
  VerifyPhoneNumberInput,
} from '../../../src/api/main/generated/schema.ts';
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest } from '../../servers/serverContext.ts';
import type { Guest } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import { codeExpired, countCodeRequest, requireRight } from './codes.ts';
import { mailSignInLink } from './signIn.ts';

/** Order lines with the same key are the same purchased item. */
const sameThing = (entry: CartEntries, withModifiers: boolean): string =>
  [entry.sanityId, ...(withModifiers ? entry.children.map((child) => sameThing(child, true)) : [])].join('+');

/**
 * Goes through the guest's committed orders, leaves out donations and keeps the first entry for
 * each key. Without modifiers, a coffee with milk and one with sugar share the key `coffee` and
 * count once; with them, the keys are `coffee+milk` and `coffee+sugar`, and both stay.
 */
function findPurchasedItems(
  { orders }: World,
  guest: Guest,
  { customInput, ...args }: UserUniquePurchasedItemsArgs,
) {
  const withModifiers = customInput?.shouldUniqueByModifiers === true;
  const items = new Map<string, CartEntries>();
  for (const { guestId, committedAt, cart } of orders) {
    if (guestId !== guest.id || !committedAt) continue;
    for (const entry of cart.reorderCartEntries.filter(({ isDonation }) => !isDonation)) {
      const key = sameThing(entry, withModifiers);
      if (!items.has(key)) items.set(key, entry);
    }
  }
  // The cut comes after duplicates are gone, so they take up no places. Without a number the limit
  // is 10.
  return [...items.values()].slice(0, args.numUniquePurchasedItems ?? 10);
}

/**
 * Fields that the input leaves out keep their value. The two taken out of `others` also keep it
 * when the input holds null, which would otherwise overwrite them.
 */
function updateDetails(guest: Guest, input: UpdateUserDetailsInput): void {
  const { promotionalEmails, isoCountryCode, ...others } = input;
  const { details } = guest;
  // The verification belongs to the number. Sending the same number again, or leaving it out,
  // keeps it; another number clears it until a new code is checked.
  const phoneVerified =
    details.phoneVerified && (input.phoneNumber ?? details.phoneNumber) === details.phoneNumber;
  guest.details = {
    ...details,
    ...others,
    promotionalEmails: promotionalEmails ?? details.promotionalEmails,
    isoCountryCode: isoCountryCode ?? details.isoCountryCode,
    phoneVerified,
  };
}

/**
 * The pool account is found by the e-mail in the guest's details. Guests and orders are put into
 * new arrays, so a reference taken earlier to an old array still holds the deleted ones.
 */
function deleteGuest(world: World, guest: Guest): void {
  const { host } = world.userPools;
  const account = host.find(guest.details.email);
  if (account) host.remove(account);
  world.guests = world.guests.filter((other) => other !== guest);
  world.orders = world.orders.filter(({ guestId }) => guestId !== guest.id);
}

/**
 * The phone chooses `sessionId`, so the guest's id is part of the key. Otherwise one guest could reach another's
 * session.
 */
const phoneSession = (guest: Guest, sessionId: string) => `phone ${guest.id} ${sessionId}`;

/**
 * Both refusals come before `countCodeRequest`, so a missing or taken number uses up none of the
 * allowed requests.
 */
function sendPhoneCode(world: World, guest: Guest, sessionId: string): void {
  const { phoneNumber } = guest.details;
  if (!phoneNumber) throw apiError('MISSING_PHONE_NUMBER', 400);
  // Only a verified number counts as taken, so someone who merely typed it in cannot block its
  // owner. Comparing the `details` objects leaves the guest out of the search.
  const isTaken = world.guests.some(
    ({ details }) =>
      details !== guest.details && details.phoneVerified && details.phoneNumber === phoneNumber,
  );
  if (isTaken) throw apiError('BAD_USER_INPUT', 409, 'Another guest has verified this number');
  countCodeRequest(world, phoneNumber);
  world.oneTimeCodes.issue({ phoneNumber }, phoneSession(guest, sessionId));
}

function checkPhoneCode({ oneTimeCodes }: World, guest: Guest, { sessionId, code }: VerifyPhoneNumberInput) {
  const session = phoneSession(guest, sessionId);
  // The number may have been changed since the code went out.
  if (oneTimeCodes.recipientOf(session)?.phoneNumber !== guest.details.phoneNumber) {
    throw codeExpired();
  }
  // Throws for any outcome but a right code, so the next line is reached only with one.
  requireRight(oneTimeCodes.check(session, code));
  guest.details.phoneVerified = true;
}

export const accountResolvers: MainResolvers = {
  User: {
    cognitoId: ({ id }) => id,
    uniquePurchasedItems: (guest, args, { world }) => findPurchasedItems(world, guest, args),
  },
  Query: {
    me: (_root, _args, context) => requireGuest(context),
    userPhoneFromBraze(_root, { brazeId }, context) {
      const { id, details } = requireGuest(context);
      // Another guest's id gives null and not an error; a visitor has already been refused by
      // `requireGuest`.
      return id === brazeId ? { phone: details.phoneNumber } : null;
    },
    kelmShopUrl: (_root, _args, { world }) => `${world.servicesAddress}/shop`,
  },
  Mutation: {
    updateMe(_root, { details }, context) {
      const guest = requireGuest(context);
      updateDetails(guest, details);
      return guest;
    },
    deleteMe(_root, _args, context) {
      deleteGuest(context.world, requireGuest(context));
      return true;
    },
    // The arguments go into the details as they are, so their names must match the fields there.
    setShowVqLoyaltyOnboarding(_root, args, context) {
      updateDetails(requireGuest(context), args);
      return true;
    },
    resendVerificationEmail(_root, _args, context) {
      mailSignInLink(context.world, requireGuest(context).details.email, 'Verify your e-mail address');
      return true;
    },
    sendPhoneVerification(_root, { input }, context) {
      sendPhoneCode(context.world, requireGuest(context), input.sessionId);
      return true;
    },
    verifyPhoneNumber(_root, { input }, context) {
      checkPhoneCode(context.world, requireGuest(context), input);
      return true;
    },
  },
};
