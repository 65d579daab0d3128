import type { OfferModuleEntry } from '@/loyalty/offers-module/offerModuleEntry';

/** Of the window's width. */
export const CARD_WIDTH_PERCENTAGE = 0.8;
export const ROW_HEIGHT = 108;

/** The colours that a marketing card may ask for. */
export const THEMES: Partial<Record<string, { backgroundColor: string; textColor: string }>> = {
  lltw: { backgroundColor: 'primary', textColor: 'surface_2' },
};

export const HOUR_IN_MS = 3_600_000;
export const OFFER_EXPIRY_THRESHOLD_IN_HOURS = 48;

export const BIRTHDAY_OFFER_IDS_FALLBACK: Partial<Record<string, string>> = {
  CA: '531646bb-32e7-4239-8e5d-845e17104817',
  US: 'a9c3d131-cca2-40ad-8e4c-6d4fc3da49f1',
};

/** Cards with a low rank come first. Cards without a rank follow in their own order. */
export function sortActionsByRank({ rank: a }: { rank?: number }, { rank: b }: { rank?: number }) {
  if (typeof a !== 'number') return typeof b === 'number' ? 1 : 0;
  return typeof b === 'number' ? a - b : -1;
}

export interface OfferPick {
  offer: OfferModuleEntry;
  type: 'quickActionBirthday' | 'quickActionExpiring' | 'quickActionUnactivated' | 'quickActionActivated';
}

/** Picks another offer than last time, if there is one. */
export function getRandomOffer(
  offers: readonly OfferModuleEntry[],
  type: OfferPick['type'],
  previous?: OfferPick,
): OfferPick | undefined {
  const others = offers.filter(({ data }) => data.tokenId !== previous?.offer.data.tokenId);
  const offer = others[Math.floor(Math.random() * others.length)] ?? offers[0];
  return offer && { offer, type };
}

/** The offers that matter most now: the birthday's, those about to expire, those that wait to be activated, the rest. */
export function chooseOfferGroup(
  offers: readonly OfferModuleEntry[],
  birthdayOfferId: string,
  time: Date,
): { type: OfferPick['type']; offers: readonly OfferModuleEntry[] } {
  const birthday = offers.find(({ data }) => data.sanityId === birthdayOfferId);
  if (birthday) return { type: 'quickActionBirthday', offers: [birthday] };

  const expiring = offers.filter(
    ({ data }) => (data.expiresOn.getTime() - time.getTime()) / HOUR_IN_MS <= OFFER_EXPIRY_THRESHOLD_IN_HOURS,
  );
  if (expiring.length > 0) return { type: 'quickActionExpiring', offers: expiring };

  const unactivated = offers.filter(({ data }) => !data.isActivated);
  return unactivated.length > 0
    ? { type: 'quickActionUnactivated', offers: unactivated }
    : { type: 'quickActionActivated', offers };
}
