import type { PromoCodeReason } from '../../../src/api/gateway/generated/schema.ts';
import type { AppliedOfferInput } from '../../../src/api/main/generated/schema.ts';
import type { Guest } from '../../world/guests.ts';

interface PromoCode {
  /** The offer that it opens. */
  offerId: string;
  percent: number;
  hasEnded?: boolean;
}

const promoCodes = new Map<string, PromoCode>([
  ['WELCOME10', { offerId: 'promo-welcome', percent: 10 }],
  ['COFFEE20', { offerId: 'promo-coffee', percent: 20 }],
  ['SUMMER25', { offerId: 'promo-summer', percent: 25, hasEnded: true }],
]);

const plain = (code: string) => code.trim().toUpperCase();

export interface PromoCodeCheck {
  offerId?: string;
  reason?: PromoCodeReason;
}

/** Codes are read without regard to case. A guest redeems each once. */
export function checkPromoCode(guest: Guest, code: string): PromoCodeCheck {
  const promo = promoCodes.get(plain(code));
  if (!promo) return { reason: 'INVALID_CODE' };
  if (promo.hasEnded) return { reason: 'EXPIRED_CODE' };
  if (guest.promoCodes.has(plain(code))) return { reason: 'REDEEMED_CODE' };
  return { offerId: promo.offerId };
}

export function redeemPromoCode(guest: Guest, code: string): PromoCodeCheck {
  const check = checkPromoCode(guest, code);
  if (!check.reason) guest.promoCodes.add(plain(code));
  return check;
}

/** In per cent: the best of the applied offers that the guest has redeemed. */
export function findDiscount(guest: Guest, applied: readonly AppliedOfferInput[]): number {
  const ids = new Set(applied.flatMap(({ id, sanityId }) => [id, sanityId]));
  const redeemed = [...promoCodes].filter(
    ([code, { offerId }]) => guest.promoCodes.has(code) && ids.has(offerId),
  );
  return Math.max(0, ...redeemed.map(([, { percent }]) => percent));
}
