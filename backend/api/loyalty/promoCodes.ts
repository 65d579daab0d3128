/*
 * Looks up a typed promo code among the coupons and remembers on the guest which codes were
 * redeemed. Redeeming goes through the same check first, so both give the same answers, but only
 * redeeming changes the guest.
 */
import type { PromoCodeReason } from '../../../src/api/gateway/generated/schema.ts';
import { coupons } from '../../content/loyalty/offers.ts';
import type { Guest } from '../../world/guests.ts';
import { hasEnded } from './heldOffers.ts';

/**
 * Lookup and storage both use this form, so " abc " and "ABC" count as one code.
 */
const plain = (code: string) => code.trim().toUpperCase();

export interface PromoCodeCheck {
  /** The offer that the code opens. */
  offerId?: string;
  reason?: PromoCodeReason;
}

/** Codes are read without regard to case. A guest redeems each once. */
export function checkPromoCode(guest: Guest, code: string): PromoCodeCheck {
  // Only the typed side is normalised: a coupon's promoCode has to be stored trimmed and in
  // capitals to be found.
  const offer = coupons.find(({ promoCode }) => promoCode === plain(code));
  if (!offer) return { reason: 'INVALID_CODE' };
  // Comes before the redeemed check, so a code that is both ended and used is reported as expired.
  if (hasEnded(offer)) return { reason: 'EXPIRED_CODE' };
  if (guest.promoCodes.has(plain(code))) return { reason: 'REDEEMED_CODE' };
  return { offerId: offer.id };
}

export function redeemPromoCode(guest: Guest, code: string): PromoCodeCheck {
  const check = checkPromoCode(guest, code);
  // The check was made before this, so the first redemption still returns its offerId; the next
  // one gets REDEEMED_CODE.
  if (!check.reason) guest.promoCodes.add(plain(code));
  return check;
}
