import type { FrontendIntegration } from '../../src/api/gateway/generated/schema.ts';
import type { DeliveryStatus, OrxOrderStatus } from '../../src/api/main/generated/schema.ts';
import { seedPlasticCards } from './loyaltyCards.ts';
import { type KelmCard, type StoredCard, seedGiftCards } from './wallets.ts';

export interface OrderSelection {
  loyaltyId: string;
  expires: Date;
  /** When the restaurant takes it over. */
  claimed: Date;
}

/** How an order goes wrong: while it is priced (PRICE_ERROR, QUOTE_…) or after its commit. */
export interface OrderFailure {
  status?: OrxOrderStatus;
  deliveryStatus?: DeliveryStatus;
}

/** Those that can be asked for, by name. */
export const ORDER_FAILURES: Readonly<Record<string, OrderFailure>> = {
  PRICE_ERROR: { status: 'PRICE_ERROR' },
  QUOTE_ERROR: { deliveryStatus: 'QUOTE_ERROR' },
  QUOTE_UNAVAILABLE: { deliveryStatus: 'QUOTE_UNAVAILABLE' },
  PAYMENT_ERROR: { status: 'PAYMENT_ERROR' },
  INSERT_ERROR: { status: 'INSERT_ERROR' },
  VALIDATION_ERROR: { status: 'VALIDATION_ERROR' },
  CATERING_DECLINED: { status: 'CATERING_DECLINED' },
  CATERING_ERROR: { status: 'CATERING_ERROR' },
  ORDER_CANCELLED: { deliveryStatus: 'ORDER_CANCELLED' },
  ORDER_ERROR: { deliveryStatus: 'ORDER_ERROR' },
  ORDER_TIMEOUT: { deliveryStatus: 'ORDER_TIMEOUT' },
};

/** A new card whose issuer wants to see the guest first. */
export interface PendingCard {
  guestId: string;
  card: StoredCard;
  needsChallenge: boolean;
}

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
  /** Where each sign-in token went that was e-mailed: whoever has it owns the address. */
  mailedTokens: Map<string, string>;
  /** When codes were asked for, by recipient. */
  codeRequests: Map<string, number[]>;
  /** Times of the latest support cases, by their text. */
  supportCases: Map<string, number>;
  /** What tests and developers have asked for, one an order. */
  orderFailures: OrderFailure[];
}

export const emptyBooks = (): Books => ({
  paymentIntegration: 'FIRSTDATA',
  giftCards: seedGiftCards(),
  plasticLoyaltyCards: seedPlasticCards(),
  orderSelections: new Map(),
  pendingCards: new Map(),
  signIns: new Map(),
  mailedTokens: new Map(),
  codeRequests: new Map(),
  supportCases: new Map(),
  orderFailures: [],
});
