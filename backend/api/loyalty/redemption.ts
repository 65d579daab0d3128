import { randomInt } from 'node:crypto';
import type { LoyaltyOrderSelection, LoyaltyOstType } from '../../../src/api/gateway/generated/schema.ts';
import type { GatewayResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest, type ServerContext } from '../../servers/serverContext.ts';
import type { Guest } from '../../world/guests.ts';
import type { World } from '../../world/world.ts';
import { badInput } from '../errors.ts';
import { checkPromoCode, type PromoCodeCheck, redeemPromoCode } from './promoCodes.ts';

const VALID_MS = 5 * 60 * 1000;
/** How long it takes somebody at the counter to scan the code. */
const UNTIL_CLAIMED_MS = 15 * 1000;

interface NewSelection {
  ostType: LoyaltyOstType;
  inRestaurantOrder: unknown[];
  loyaltyId: string;
}

function createSelection({ books, clock }: World, { ostType, inRestaurantOrder, loyaltyId }: NewSelection) {
  if (inRestaurantOrder.length === 0) throw badInput('Nothing to redeem');
  const key = ostType === 'LOYALTY_ID' ? loyaltyId : String(randomInt(10_000, 100_000));
  const now = clock.now().getTime();
  const expires = new Date(now + VALID_MS);
  books.loyalty.orderSelections.set(key, { loyaltyId, expires, claimed: new Date(now + UNTIL_CLAIMED_MS) });
  return { key, expirationTime: expires.toISOString() };
}

function readSelection({ books, clock }: World, key: string): LoyaltyOrderSelection {
  const selection = books.loyalty.orderSelections.get(key);
  const now = clock.now();
  if (!selection || selection.expires <= now)
    throw apiError('HashSetNotFoundError', 404, 'Unknown short code');
  const { loyaltyId, expires, claimed } = selection;
  return { loyaltyId, expiry: expires.toISOString(), status: claimed <= now ? 'CLAIMED' : 'UNCLAIMED' };
}

/** A code can only be redeemed for the guest who asks. */
function requireSelf(context: ServerContext, { cognitoId }: { cognitoId: string }): Guest {
  const guest = requireGuest(context);
  if (guest.id !== cognitoId) throw apiError('UNAUTHENTICATED', 401, 'Unauthorized');
  return guest;
}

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
    loyaltyOrderSelectionByType: (_root, { key }, { world }) => readSelection(world, key),
  },
  Mutation: {
    loyaltyCreateOrderSelectionByType: (_root, args, { world }) => createSelection(world, args),
    validatePromoCode(_root, args, context) {
      const guest = requireSelf(context, args);
      const look = args.shouldRedeem ? redeemPromoCode : checkPromoCode;
      return toAnswer(args.code, look(guest, args.code), args.shouldRedeem === true);
    },
    redeemPromoCode(_root, args, context) {
      return toAnswer(args.code, redeemPromoCode(requireSelf(context, args), args.code), true);
    },
  },
};
