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
  /** The points that were left after each treat, by guest and request id. */
  sentGifts: new Map<string, number>(),
  vault: {
    /** Any other name asks for OAEP with SHA-512. */
    algorithm: 'RSA/NONE/PKCS1Padding',
    /** When each access token ends. */
    visits: new Map<string, number>(),
    nonces: new Map<string, { last4: string; accessToken: string }>(),
  },
  worldPay: {
    /** Those of the requests so far: none may come twice. */
    nonces: new Set<string>(),
    tokens: new Map<string, { last4: string }>(),
  },
  /** By transaction. */
  pendingCards: new Map<string, PendingCard>(),
});
