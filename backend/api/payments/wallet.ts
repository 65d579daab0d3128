/*
 * Keeps the rules for changing a guest's wallet, shared by the main API's and the gateway's
 * resolvers. checkCard only vets a new card, and the caller adds it; the functions for merging,
 * reloading and buying change cards themselves. Buying goes through reloading, which checks the
 * payment before addBalance raises the balance. Cards are handed around as the very objects in the
 * wallet or among the gift cards, so a change to one is at once visible wherever it is held.
 * Broken rules throw.
 */
import { randomUUID } from 'node:crypto';
import { apiError } from '../../servers/serverContext.ts';
import { currencyOf, type Guest } from '../../world/guests.ts';
import {
  type KelmCard,
  MAX_CREDIT_CARDS,
  MAX_KELM_CARD_BALANCE,
  MAX_KELM_CARDS,
  newKelmCard,
  type StoredCard,
  toOwnId,
} from '../../world/wallets.ts';
import type { World } from '../../world/world.ts';
import { badInput, notFound } from '../errors.ts';
import { readBrand } from './cardBrands.ts';
import { hasExpired, refusalOfCard } from './tender.ts';

/**
 * The brand is still the form's text here; checkCard turns it into a known one and adds the id.
 */
export interface NewCard extends Omit<StoredCard, 'id' | 'brand'> {
  brandName: string;
  /** The stored card that this one replaces. */
  replacedId?: string | null;
}

/** Checks the card as its issuer would; it isn't in the wallet yet. */
export function checkCard(
  { wallet }: Guest,
  { brandName, replacedId, ...card }: NewCard,
  now: Date,
): StoredCard {
  // The card to be replaced is left out of the count but stays in the wallet; removing it is up to
  // the caller.
  const kept = wallet.cards.filter(({ id }) => id !== toOwnId(replacedId ?? ''));
  if (kept.length >= MAX_CREDIT_CARDS) throw apiError('MAX_CREDIT_CARDS', 400);
  if (!/^\d{4}$/.test(card.last4)) throw apiError('PAYMENTS_DETAILS_ERROR', 400, 'Missing card number');
  const checked = { ...card, id: randomUUID(), brand: readBrand(brandName) };
  // An expired card is reported as such even if its digits would be refused for another reason.
  const refusal = hasExpired(checked, now) ? 'PAYMENTS_DETAILS_ERROR' : refusalOfCard(card.last4);
  if (refusal) throw apiError(refusal, 400);
  return checked;
}

/** Takes a card or KelmCard out of the wallet; the defaults that named it are cleared. */
export function removeMethod({ wallet, details }: Guest, givenId: string): boolean {
  const id = toOwnId(givenId);
  const isOther = (method: { id: string }) => method.id !== id;
  const count = wallet.cards.length + wallet.kelmCards.length;
  // The lists are replaced, not changed in place, so a list read from the wallet earlier still
  // holds the removed card.
  wallet.cards = wallet.cards.filter(isOther);
  wallet.kelmCards = wallet.kelmCards.filter(isOther);
  if (details.defaultAccountIdentifier === id) details.defaultAccountIdentifier = undefined;
  if (details.defaultPaymentAccountId === id) details.defaultPaymentAccountId = undefined;
  if (details.defaultScanAndPayAccountIdentifier === id)
    details.defaultScanAndPayAccountIdentifier = undefined;
  // True only if a card has gone; an unknown id leaves the count as it was.
  return wallet.cards.length + wallet.kelmCards.length < count;
}

export function findKelmCard({ wallet }: Guest, id: string): KelmCard {
  const card = wallet.kelmCards.find((each) => each.id === toOwnId(id));
  if (!card) throw notFound('Card');
  return card;
}

/**
 * Drops spaces, dashes and anything else but digits: "6006 12-34" becomes "60061234".
 */
const readNumber = (text: string) => text.replace(/\D/g, '');

/** A plastic card that nobody has spent, or one of the guest's own. */
export function findByNumber({ books }: World, { wallet }: Guest, cardNumber: string): KelmCard {
  const cards = [...books.payments.giftCards, ...wallet.kelmCards];
  const card = cards.find(({ number }) => number === readNumber(cardNumber));
  if (!card) throw apiError('VOUCHER_NOT_FOUND', 404, 'Unknown card');
  return card;
}

/**
 * A balance of exactly the maximum is allowed. On a throw the card is unchanged.
 */
function addBalance(card: KelmCard, cents: number): void {
  if (card.balance + cents > MAX_KELM_CARD_BALANCE) throw badInput('The card would hold too much');
  card.balance += cents;
}

/** Moves the whole balance of a card to another; into a new one when the guest has none. */
export function mergeKelmCards(
  world: World,
  guest: Guest,
  { sourceNumber, pin, target }: { sourceNumber: string; pin?: string | null; target?: KelmCard },
): KelmCard {
  const source = findByNumber(world, guest, sourceNumber);
  // The PIN is compared only when one is given.
  if (pin && pin !== source.pin) throw apiError('VOUCHER_ERROR', 400, 'Wrong PIN');
  // With no target, the source has to be in the guest's own currency.
  if (source.currency !== (target?.currency ?? currencyOf(guest)))
    throw badInput('The cards have two currencies');
  if (source.balance === 0) throw apiError('VOUCHER_USED', 400, 'The card is empty');
  // Without this, a card of 500 would grow to 1000 and then be set to 0 below.
  if (source === target) throw badInput('A card can’t be merged with itself');
  if (!target) {
    // The card moves over whole, keeping its id and number, and leaves the gift cards so that it
    // isn't held in two places.
    world.books.payments.giftCards = world.books.payments.giftCards.filter((card) => card !== source);
    guest.wallet.kelmCards.push(source);
    return source;
  }
  // This throws when the target would hold too much, so it has to come before the source is
  // emptied.
  addBalance(target, source.balance);
  source.balance = 0;
  return target;
}

export interface Reload {
  cents: number;
  /** A stored card; a phone wallet or a card typed once needs none. */
  payingCardId?: string | null;
  paidOtherwise: boolean;
}

/**
 * Only checks that the payment would go through; no card is charged. Amounts have to be whole
 * cents above zero, however they are paid.
 */
function takePayment({ wallet }: Guest, { cents, payingCardId, paidOtherwise }: Reload, now: Date): void {
  if (!Number.isInteger(cents) || cents <= 0) throw badInput('Invalid amount');
  if (paidOtherwise) return;
  const card = wallet.cards.find(({ id }) => id === toOwnId(payingCardId ?? ''));
  const refusal = !card || hasExpired(card, now) ? 'PAYMENTS_DETAILS_ERROR' : refusalOfCard(card.last4);
  if (refusal) throw apiError(refusal, 400);
}

export function reloadKelmCard(world: World, guest: Guest, card: KelmCard, reload: Reload): KelmCard {
  // addBalance checks this too, but only after the payment; here the reload is refused before
  // that.
  if (card.balance + reload.cents > MAX_KELM_CARD_BALANCE) throw badInput('The card would hold too much');
  takePayment(guest, reload, world.clock.now());
  addBalance(card, reload.cents);
  return card;
}

export function buyKelmCard(world: World, guest: Guest, reload: Reload): KelmCard {
  if (guest.wallet.kelmCards.length >= MAX_KELM_CARDS) throw apiError('MAX_GIFT_CARDS', 400);
  // The card starts empty and joins the wallet only after the reload, so a refused payment leaves
  // no empty card behind.
  const card = reloadKelmCard(world, guest, newKelmCard(0, currencyOf(guest)), reload);
  guest.wallet.kelmCards.push(card);
  return card;
}
