/*
 * Describes the requests around payment cards: listing them, fetching their image, setting their
 * controls and replacing them. Reading the image takes two steps, since the token from
 * `getCardToken` goes into the body of `getCardImage`.
 */
import type { PostalAddress } from '../customer/customer.ts';
import { get, post, put } from '../endpoint.ts';

export const CardProduct = { CREDIT: 'CREDIT', PREPAID: 'PREPAID' } as const;
export type CardProduct = (typeof CardProduct)[keyof typeof CardProduct];

export const CardStatus = {
  ACTIVATED: 'ACTIVATED',
  PENDING_ACTIVATION: 'PENDING_ACTIVATION',
  DEACTIVATED: 'DEACTIVATED',
} as const;
export type CardStatus = (typeof CardStatus)[keyof typeof CardStatus];

export const ReplaceReason = { LOST: 'LOST', FRAUD: 'FRAUD', DAMAGED: 'DAMAGED' } as const;
export type ReplaceReason = (typeof ReplaceReason)[keyof typeof ReplaceReason];

/**
 * The `Record` type demands a text for each reason, so a reason added to `ReplaceReason` won't
 * compile until it has a note here.
 */
export const ReplaceNotes: Record<ReplaceReason, string> = {
  LOST: 'The holder has lost the card.',
  FRAUD: 'The card was stolen from its holder.',
  DAMAGED: 'The card is damaged.',
};

export interface Card {
  id: string;
  accountId: string;
  cardProduct: CardProduct;
  status: CardStatus;
  /**
   * Kept apart from `status`: a card can be `ACTIVATED` and frozen at once, so check both.
   */
  isFrozen: boolean;
  isDigital: boolean;
  last4: string;
}

export type CardTokenPurpose = 'image' | 'activation' | 'pin';

/**
 * No field is optional. To freeze a card, the caller must also send the three `allow` settings,
 * and so has to know their present values.
 */
export interface CardControls {
  isFrozen: boolean;
  allowOnlinePayments: boolean;
  allowInStorePayments: boolean;
  allowATMWithdrawals: boolean;
}

export interface ReissueRequest {
  replaceReason: ReplaceReason;
  replaceNotes: string;
  /**
   * Required for each reason, even `DAMAGED`.
   */
  lostAt: string;
  rush: boolean;
  shippingAddress: Partial<PostalAddress>;
}

export const cardTable = {
  getCards: get('/accounts/:accountType/:accountId/cards').answers<Card[]>(),
  getCardToken: get('/card/:cardId/token/:purpose').answers<{ token: string }>(),
  /** A PNG. The token travels in the body, since addresses end up in logs. */
  getCardImage: post('/card/image').takes<{ token: string; build: string }>().answers<ArrayBuffer>(),
  freezeCard: put('/card/:cardId/controls').takes<CardControls>().answers<Card>(),
  /** Answers with the new card. */
  reissueCard: post('/card/:cardId/reissue').takes<ReissueRequest>().answers<Card>(),
};

/**
 * These tokens are requested for an account, whereas `getCardToken` needs the id of a card.
 */
export const cardFormTable = {
  getCardCreationToken: get('/accounts/:accountType/:accountId/card-form-token/:purpose').answers<{
    token: string;
  }>(),
};
