/*
 * Resolves the gateway's loyalty selections and promo codes. A selection is a list of lines to
 * redeem, kept under a key in the world's orderSelections map with its guest, expiry and claimed
 * flag; one mutation creates it and the query reads it back. The promo code mutations hand over to
 * promoCodes.ts and shape its result for the schema. Mutations first make sure that the guest
 * named in the arguments is the one signed in.
 */
import { randomInt } from 'node:crypto';
import type {
  LoyaltyOrderSelection,
  MutationLoyaltyCreateOrderSelectionByTypeArgs as NewSelection,
} from '../../../src/api/gateway/generated/schema.ts';
import type { GatewayResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest, type ServerContext } from '../../servers/serverContext.ts';
import type { Guest } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import { badInput } from '../errors.ts';
import { costOfList } from './counter.ts';
import { checkPromoCode, type PromoCodeCheck, redeemPromoCode } from './promoCodes.ts';

const VALID_MS = 5 * 60 * 1000;

/** A guest has one code at a time: a new one takes the place of the last. */
function createSelection(
  { books, clock }: World,
  guest: Guest,
  { ostType, inRestaurantOrder: lines }: NewSelection,
) {
  // Both refusals come before the old selection is deleted, so a failed request leaves the guest's
  // current code in place.
  if (lines.length === 0) throw badInput('Nothing to redeem');
  if (!costOfList(guest, lines)) throw apiError('LOYALTY_ERROR', 400, 'Not to be had');
  const selections = books.loyalty.orderSelections;
  // Deleting from a Map while looping over it is well defined in JavaScript, so no copy is needed.
  for (const [old, { loyaltyId }] of selections) if (loyaltyId === guest.id) selections.delete(old);
  // For types other than OTP the guest's id stays the key. For OTP the loop runs at least once,
  // because the key starts as that id, and draws again while the number is taken. The upper bound
  // is exclusive, so codes run from 10000 to 99999 and have five digits.
  let key = guest.id;
  while (ostType === 'OTP' && (key === guest.id || selections.has(key)))
    key = String(randomInt(10_000, 100_000));
  const expires = new Date(clock.now().getTime() + VALID_MS);
  selections.set(key, { loyaltyId: guest.id, lines, expires, isClaimed: false });
  return { key, expirationTime: expires.toISOString() };
}

/** A claimed code can still be read after it has expired, in case the phone was offline when the counter took it. */
function readSelection({ books, clock }: World, guest: Guest, key: string): LoyaltyOrderSelection {
  const selection = books.loyalty.orderSelections.get(key);
  // An unknown key, another guest's key and an expired unclaimed one all get the same 404, so the
  // answer doesn't tell them apart. A code counts as expired from the exact moment of its expiry.
  if (selection?.loyaltyId !== guest.id || (!selection.isClaimed && selection.expires <= clock.now()))
    throw apiError('HashSetNotFoundError', 404, 'Unknown short code');
  const { loyaltyId, expires, isClaimed } = selection;
  return { loyaltyId, expiry: expires.toISOString(), status: isClaimed ? 'CLAIMED' : 'UNCLAIMED' };
}

/** Refuses a request that names another guest than the one who is signed in. */
function requireSelf(context: ServerContext, { cognitoId }: { cognitoId: string }): Guest {
  const guest = requireGuest(context);
  if (guest.id !== cognitoId) throw apiError('UNAUTHENTICATED', 401, 'Unauthorized');
  return guest;
}

/**
 * A reason means failure: it doubles as the message, and isRedeemed stays false even if redeeming
 * was asked for.
 */
const toAnswer = (code: string, { offerId, reason }: PromoCodeCheck, isRedeemed: boolean) => ({
  code,
  reason,
  message: reason,
  isValid: !reason,
  isRedeemed: isRedeemed && !reason,
  offerId,
});

export const redemptionResolvers: GatewayResolvers = {
  Query: {
    // The arguments name no guest to compare here; readSelection matches the selection's owner
    // with the signed-in guest instead.
    loyaltyOrderSelectionByType: (_root, { key }, context) =>
      readSelection(context.world, requireGuest(context), key),
  },
  Mutation: {
    // This input calls the guest's id loyaltyId, so it is passed on under the name that
    // requireSelf reads.
    loyaltyCreateOrderSelectionByType: (_root, args, context) =>
      createSelection(context.world, requireSelf(context, { cognitoId: args.loyaltyId }), args),
    validatePromoCode(_root, args, context) {
      const guest = requireSelf(context, args);
      // A shouldRedeem that is null or left out only checks, and leaves the guest's codes
      // unchanged.
      const look = args.shouldRedeem ? redeemPromoCode : checkPromoCode;
      return toAnswer(args.code, look(guest, args.code), args.shouldRedeem === true);
    },
    redeemPromoCode(_root, args, context) {
      return toAnswer(args.code, redeemPromoCode(requireSelf(context, args), args.code), true);
    },
  },
};
