/*
 * Gives a guest the upsize offer, lists it for the app and matches it against a priced order. The
 * only state is the offer's id in the guest's given set. The app gets the engine id from the list
 * and sends it back in appliedOffers, where findSwap turns it into the swap that cart pricing
 * uses.
 */
import type { PriceOrderInput } from '../../../src/api/main/generated/schema.ts';
import { engineIdOf, upsizeOffer } from '../../content/loyalty/offers.ts';
import type { LoyaltyOffer } from '../../schema/generated/gateway.ts';
import type { Guest } from '../../world/guests.ts';
import type { Swap } from '../orders/cartLines.ts';

/**
 * Given is a set, so giving the offer again changes nothing.
 */
export const giveUpsize = ({ loyalty }: Guest) => void loyalty.given.add(upsizeOffer.id);

export const upsizesOf = (guest: Guest | undefined) =>
  guest?.loyalty.given.has(upsizeOffer.id) ? [upsizeOffer] : [];

export const listUpsizes = (guest: Guest | undefined): LoyaltyOffer[] =>
  upsizesOf(guest).map((row) => ({
    id: engineIdOf(row),
    sanityId: row.id,
    loyaltyId: guest?.id,
    type: 'GLOBAL',
    redemptionType: 'STANDARD',
    isStackable: true,
    benefits: row.swaps.map((swap) => ({ type: 'SWAP', value: { type: 'UPSIZE', ...swap } })),
    errors: [],
  }));

/** The swap that the app asks for, if an offer of the guest's allows it. */
export function findSwap(
  guest: Guest,
  { appliedOffers }: PriceOrderInput,
): (Swap & { offerId: string }) | undefined {
  for (const row of upsizesOf(guest)) {
    const asked = appliedOffers?.find(({ id }) => id === engineIdOf(row))?.swap;
    // The requested pair must equal one that the offer lists, so the app can't choose its own.
    // With no request, from is undefined and nothing matches.
    const allowed = row.swaps.find(({ from, to }) => from === asked?.from && to === asked.to);
    if (allowed && asked?.cartId) return { ...allowed, lineId: asked.cartId, offerId: row.id };
  }
  return undefined;
}
