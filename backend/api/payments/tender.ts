/*
 * Works out what an order is to be paid with and whether that is refused. readTender turns the
 * varied payment input into one Tender, confirmTender can then replace a typed card's digits with
 * those its processor read, and findRefusal judges the result against the sale. An undefined
 * tender stands for unusable details all along and ends as PAYMENTS_DETAILS_ERROR. Nothing here
 * changes a balance, but confirmTender uses up a nonce.
 */
import type { CommitOrderInput, ServiceMode } from '../../../src/api/main/generated/schema.ts';
import { spendNonce } from '../../services/cards/cardVault.ts';
import { type StoredCard, toOwnId, type Wallet } from '../../world/wallets.ts';
import type { World } from '../../world/world.ts';
import { askProcessor } from './processors.ts';

/** What a guest wants to pay with. */
export type Tender =
  | { kind: 'cash' }
  | { kind: 'phoneWallet'; cardType: 'APPLE_PAY' | 'GOOGLE_PAY' }
  | { kind: 'stored'; id: string }
  | { kind: 'typed'; cardType: string; last4: string };

/** The codes with which a payment is refused. */
export type PaymentRefusal =
  | 'PAYMENT_NOT_SUPPORTED'
  | 'PAYMENTS_AVS_ERROR'
  | 'PAYMENTS_DECLINED_ERROR'
  | 'PAYMENTS_DETAILS_ERROR'
  | 'PAYMENTS_ERROR'
  | 'PREPAID_METHOD_NOT_SUPPORTED_BY_STORE';

/** Cards that are always refused, by their last four digits. */
const TEST_CARDS: Record<string, PaymentRefusal> = {
  '0002': 'PAYMENTS_DECLINED_ERROR',
  '0010': 'PAYMENTS_AVS_ERROR',
  '0028': 'PAYMENTS_DETAILS_ERROR',
  '0036': 'PAYMENTS_ERROR',
};

/**
 * Digits that aren't listed give undefined, which means no refusal.
 */
export const refusalOfCard = (last4: string): PaymentRefusal | undefined => TEST_CARDS[last4];

export function hasExpired({ expiryMonth, expiryYear }: StoredCard, now: Date): boolean {
  // Date counts months from zero, so the card's own month number already points to the month
  // after: 06/26 gives 1 July 2026, and 12/26 rolls over to 1 January 2027. The card is good
  // through its last day.
  const firstDayAfter = new Date(2000 + Number(expiryYear), Number(expiryMonth), 1);
  return now >= firstDayAfter;
}

/** The payment part differs by processor; each names a stored account or carries a card that was typed once. */
export function readTender(input: CommitOrderInput): Tender | undefined {
  const { payment, creditType } = input;
  const processor = payment?.firstDataInput ?? payment?.orbitalInput ?? payment?.adyenInput;
  // With || an empty id falls through to the next source, which ?? would not allow.
  const id =
    processor?.accountIdentifier || payment?.vrPaymentInput?.storedPaymentMethodId || input.fdAccountId;
  if (payment?.cashPayment || id === 'CASH') return { kind: 'cash' };
  // Phone wallets go before the id, because an order can carry GOOGLE_PAY as its fdAccountId,
  // which would otherwise be looked up as a stored card.
  if (input.applePayDetails || payment?.applePayDetails)
    return { kind: 'phoneWallet', cardType: 'APPLE_PAY' };
  if (input.googlePayDetails || payment?.googlePayDetails) {
    return { kind: 'phoneWallet', cardType: 'GOOGLE_PAY' };
  }
  if (id) return { kind: 'stored', id: toOwnId(id) };
  const isTyped =
    input.fdNonce || payment?.firstDataInput?.fdNonce || payment?.orbitalInput || payment?.adyenInput;
  // A vrPaymentInput that names no stored method still counts as a typed card.
  if (!isTyped && !payment?.vrPaymentInput) return undefined;
  const last4 = input.ccLast4 ?? payment?.ccMetadata?.ccLast4 ?? '';
  return { kind: 'typed', cardType: creditType ?? 'CREDIT', last4 };
}

/** The tender with a typed card's last digits as its processor read them; nothing when that doesn't know the card. */
export function confirmTender(world: World, tender: Tender | undefined, input: CommitOrderInput) {
  // Nonce and access token are taken from the same object, so a pair is never mixed from two
  // places.
  const { fdNonce, fdAccessToken } = input.fdNonce ? input : (input.payment?.firstDataInput ?? {});
  const orbitalInput = input.payment?.orbitalInput;
  // Other kinds of tender, and typed cards with neither nonce nor Orbital input, pass through
  // unconfirmed.
  if (tender?.kind !== 'typed' || !(fdNonce || orbitalInput)) return tender;
  // Object turns a missing payload into an empty object, so the fields can be read without a
  // check.
  const card = fdNonce
    ? spendNonce(world, fdNonce, fdAccessToken)
    : askProcessor(world, 'ORBITAL', Object(orbitalInput?.encryptedPayload));
  // If the order named no digits, the processor's are taken; if it did, they have to agree.
  return card && (!tender.last4 || tender.last4 === card.last4)
    ? { ...tender, last4: card.last4 }
    : undefined;
}

export interface Sale {
  wallet: Wallet;
  totalCents: number;
  serviceMode: ServiceMode;
  takesKelmCards: boolean;
  now: Date;
}

/** Why the payment can't be taken, if so. */
export function findRefusal(tender: Tender | undefined, sale: Sale): PaymentRefusal | undefined {
  if (!tender) return 'PAYMENTS_DETAILS_ERROR';
  if (tender.kind === 'cash') return sale.serviceMode === 'DELIVERY' ? 'PAYMENT_NOT_SUPPORTED' : undefined;
  if (tender.kind === 'phoneWallet') return undefined;
  if (tender.kind === 'typed') return refusalOfCard(tender.last4);
  const kelmCard = sale.wallet.kelmCards.find(({ id }) => id === tender.id);
  if (kelmCard) {
    if (!sale.takesKelmCards) return 'PREPAID_METHOD_NOT_SUPPORTED_BY_STORE';
    // A balance equal to the total is enough: 1000 pays for 1000 but not for 1001.
    return kelmCard.balance < sale.totalCents ? 'PAYMENTS_DECLINED_ERROR' : undefined;
  }
  const card = sale.wallet.cards.find(({ id }) => id === tender.id);
  // A card that isn't in this wallet is answered like an expired one.
  if (!card || hasExpired(card, sale.now)) return 'PAYMENTS_DETAILS_ERROR';
  return refusalOfCard(card.last4);
}
