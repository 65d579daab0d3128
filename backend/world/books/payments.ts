import type { FrontendIntegration } from '../../../src/api/gateway/generated/schema.ts';
import { type StoredCard, seedGiftCards } from '../wallets.ts';

/** A new card whose issuer wants to see the guest first. */
export interface PendingCard {
  guestId: string;
  card: StoredCard;
  needsChallenge: boolean;
}

export const paymentBook = () => ({
  /** The payment screens that the app is told to show. */
  integration: 'FIRSTDATA' as FrontendIntegration,
  giftCards: seedGiftCards(),
  /** By transaction. */
  pendingCards: new Map<string, PendingCard>(),
});
