/*
 * Holds the loyalty records: seeded plastic cards, and order selections that each carry a loyalty
 * id, an expiry and whether they were claimed.
 */
import type { LoyaltyInRestaurantOrderLineItem } from '../../../src/api/gateway/generated/schema.ts';
import { seedPlasticCards } from '../loyaltyCards.ts';

export interface OrderSelection {
  loyaltyId: string;
  expires: Date;
  lines: readonly LoyaltyInRestaurantOrderLineItem[];
  isClaimed: boolean;
}

export const loyaltyBook = () => ({
  plasticCards: seedPlasticCards(),
  /** By key. */
  orderSelections: new Map<string, OrderSelection>(),
});
