import type { IsoCountryCode, LoyaltyCardTransaction } from '../../src/api/main/generated/schema.ts';
import { randomDigits } from './numbers.ts';

export interface LoyaltyCard {
  /** Twelve digits. */
  cardId: string;
  /** Sixteen digits. The first four tell the country. */
  barcode: string;
  points: number;
  scanAndPay: boolean;
  /** Orders are rounded up to the next dollar for charity. */
  donationUpcharge: boolean;
  /** Newest first. */
  transactions: LoyaltyCardTransaction[];
}

export const newLoyaltyCard = (country: IsoCountryCode, points = 0): LoyaltyCard => ({
  cardId: randomDigits(12),
  barcode: `${country === 'USA' ? '0464' : '0463'}${randomDigits(12)}`,
  points,
  scanAndPay: false,
  donationUpcharge: false,
  transactions: [],
});

/** Plastic cards that a guest can link to the one in the app: points by number, null once linked. */
export const seedPlasticCards = (): Map<string, number | null> =>
  new Map([
    ['473000000015', 350],
    ['473000000023', 0],
  ]);
