/*
 * Sorts prize keys by looking for them among the values of the constant groups, not among the
 * member names, and reads the amount out of points keys. A null or undefined key belongs to no
 * group.
 */
import { GiftCards, MajorPrizes, MinorPrizes, OfferPrizes, UnluckyPrizes } from './constants';

type Key = string | null | undefined;

const isAmong = (group: Readonly<Record<string, string>>, key: Key) =>
  Object.values(group).includes(key ?? '');

/** Every prize that can be claimed, but for points. */
export const namedPrizeKeys = [MajorPrizes, MinorPrizes, OfferPrizes, GiftCards].flatMap((group) =>
  Object.values(group),
);

export const isOfferPrize = (key: Key) => isAmong(OfferPrizes, key);

export const isKelmCardPrize = (key: Key) => key === GiftCards.WIN_25_KELMSCARD;

/**
 * One hyphen can serve both tests, so `win-points` passes although it names no amount.
 */
export const isLoyaltyPointsPrize = (key: Key) => Boolean(key?.startsWith('win-') && key.endsWith('-points'));

/**
 * Gives 50 for `win-50-points`, 0 when the pattern doesn't match, and NaN when the middle part is
 * no number, as in `win-many-points`.
 */
export const getLoyaltyPointsfromKey = (key: string) => Number(/win-(.*)-points/.exec(key)?.[1] ?? 0);

/**
 * A card added to `GiftCards` needs its amount here too, or its claim details carry an undefined
 * value.
 */
const giftCardCents: Partial<Record<string, number>> = { [GiftCards.WIN_25_KELMSCARD]: 2500 };

export function getClaimPrizeDetails(key: Key) {
  const isMajorPrize = isAmong(MajorPrizes, key);
  const isKelmDallowbyGiftCard = isAmong(GiftCards, key);
  return {
    isMajorPrize,
    isKelmDallowbyGiftCard,
    isUnluckyPrize: isAmong(UnluckyPrizes, key),
    giftCardValueCents: isKelmDallowbyGiftCard ? giftCardCents[key ?? ''] : 0,
    contactIfWonPrizes: isMajorPrize,
  };
}
