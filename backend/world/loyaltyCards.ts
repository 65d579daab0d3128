import { randomUUID } from 'node:crypto';
import type { LoyaltyCardTransaction } from '../../src/api/main/generated/schema.ts';
import { randomDigits } from './wallets.ts';

export interface LoyaltyCard {
  cardId: string;
  /** Sixteen digits. */
  barcode: string;
  points: number;
  scanAndPay: boolean;
  /** Orders are rounded up to the next dollar for charity. */
  donationUpcharge: boolean;
  /** Newest first. */
  transactions: LoyaltyCardTransaction[];
}

export const newLoyaltyCard = (points = 0): LoyaltyCard => ({
  cardId: randomUUID(),
  barcode: `8840${randomDigits(12)}`,
  points,
  scanAndPay: false,
  donationUpcharge: false,
  transactions: [],
});

/** Plastic cards, which the guest can join with the one in the app: points by number. */
export const seedPlasticCards = (): Map<string, number> =>
  new Map([
    ['8840000000000015', 350],
    ['8840000000000023', 0],
  ]);
