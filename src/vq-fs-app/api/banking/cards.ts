/*
 * Reads cards, card tokens and card images, and changes or reissues a card, through rows of two
 * tables.
 */
import { call } from '../call';
import type { AccountType } from '../table/banking/accounts';
import {
  type CardControls,
  type CardTokenPurpose,
  cardFormTable,
  cardTable,
  type ReissueRequest,
} from '../table/banking/cards';

export const getCards = (accountType: AccountType, accountId: string) =>
  call(cardTable.getCards, { params: { accountType, accountId } });

export const getCardToken = (cardId: string, purpose: CardTokenPurpose) =>
  call(cardTable.getCardToken, { params: { cardId, purpose } });

/**
 * The token travels in the body, not in the path. `asBytes` makes the client ask for a buffer,
 * because it rejects an answer that arrives as text.
 */
export const getCardImage = (token: string, build: string) =>
  call(cardTable.getCardImage, { body: { token, build }, asBytes: true });

/**
 * Without a `requestId` no id header is sent, and the server can't match a retry to the first
 * attempt.
 */
export const freezeCard = (cardId: string, body: CardControls, requestId?: string) =>
  call(cardTable.freezeCard, { params: { cardId }, body, requestId });

export const reissueCard = (cardId: string, body: ReissueRequest, requestId?: string) =>
  call(cardTable.reissueCard, { params: { cardId }, body, requestId });

export const getCardCreationToken = (accountType: AccountType, accountId: string, purpose: string) =>
  call(cardFormTable.getCardCreationToken, { params: { accountType, accountId, purpose } });
