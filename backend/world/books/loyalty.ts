import { seedPlasticCards } from '../loyaltyCards.ts';

export interface OrderSelection {
  loyaltyId: string;
  expires: Date;
  /** When the restaurant takes it over. */
  claimed: Date;
}

export const loyaltyBook = () => ({
  plasticCards: seedPlasticCards(),
  /** By key. */
  orderSelections: new Map<string, OrderSelection>(),
});
