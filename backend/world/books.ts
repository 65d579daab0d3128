import type { AddPaymentMethodInput, FrontendIntegration } from '../../src/api/gateway/generated/schema.ts';
import type { DeliveryStatus, OrxOrderStatus } from '../../src/api/main/generated/schema.ts';
import { seedPlasticCards } from './loyaltyCards.ts';
import { type KelmCard, type StoredCard, seedGiftCards } from './wallets.ts';

export interface OrderSelection {
  loyaltyId: string;
  expires: Date;
  /** When the restaurant takes it over. */
  claimed: Date;
}

/** A new card whose issuer wants to see the guest first. */
export interface PendingCard {
  guestId: string;
  card: StoredCard;
  needsChallenge: boolean;
}

export type MethodBillingAddress = AddPaymentMethodInput['billingAddress'];

/** What the main API and the gateway write down beside guests and orders. */
export interface Books {
  /** The payment screens that the app is told to show. */
  paymentIntegration: FrontendIntegration;
  giftCards: KelmCard[];
  plasticLoyaltyCards: Map<string, number>;
  /** By key. */
  orderSelections: Map<string, OrderSelection>;
  /** By transaction. */
  pendingCards: Map<string, PendingCard>;
  /** The latest sign-in session of each e-mail address and phone number. */
  signIns: Map<string, string>;
  /** Sign-in tokens that went out by e-mail: whoever has one owns the address. */
  mailedTokens: Set<string>;
  /** When codes were asked for, by recipient. */
  codeRequests: Map<string, number[]>;
  /** Times of the latest support cases, by their text. */
  supportCases: Map<string, number>;
  /** How the next orders go wrong, one status an order. */
  orderFailures: (OrxOrderStatus | DeliveryStatus)[];
}

export const emptyBooks = (): Books => ({
  paymentIntegration: 'FIRSTDATA',
  giftCards: seedGiftCards(),
  plasticLoyaltyCards: seedPlasticCards(),
  orderSelections: new Map(),
  pendingCards: new Map(),
  signIns: new Map(),
  mailedTokens: new Set(),
  codeRequests: new Map(),
  supportCases: new Map(),
  orderFailures: [],
});
