/*
 * Issues bank cards and answers the app's requests about them. A request reaches a card through
 * its owner's accounts, and those that use or change one also insist that it isn't deactivated.
 * Cards live in the bank's shared list, where a replaced card stays with a changed status. The
 * number, expiry and security code are stripped from the card records and shown in the image,
 * which is fetched with a short token.
 */
import { randomUUID } from 'node:crypto';
import { type Card, cardTable, ReplaceReason } from '../../../src/vq-fs-app/api/table/banking/cards.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { randomDigits } from '../../world/numbers.ts';
import type { World } from '../../world/world.ts';
import { type Bank, type BankAccount, type BankCard, bankOf, type User } from '../frame/bank.ts';
import { found, requireAddress, requireBoolean, requireOneOf } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';
import { issueShortToken, readShortToken } from '../frame/shortTokens.ts';
import { defineSwitch } from '../frame/switches.ts';
import { accountsOf, ownAccount } from './accounts.ts';
import { drawCard } from './cardImage.ts';

export const successor = defineSwitch('successor', 'A lost card’s successor', ['at once', 'later']);

/** A plastic card that waits to be activated, unless `fields` says otherwise. */
export function issueCard(world: World, account: BankAccount, fields: Partial<Card> = {}): BankCard {
  const { last4 = randomDigits(4) } = fields;
  // `fields` comes after the defaults so that it can override them, while `last4` follows
  // `fields`, which keeps the record's last four digits equal to the end of the number.
  const card: BankCard = {
    id: randomUUID(),
    accountId: account.id,
    cardProduct: account.type === 'credit' ? 'CREDIT' : 'PREPAID',
    status: 'PENDING_ACTIVATION',
    isFrozen: false,
    isDigital: false,
    ...fields,
    last4,
    number: `9990 ${randomDigits(4)} ${randomDigits(4)} ${last4}`,
    expiry: `08/${(world.clock.now().getFullYear() + 4) % 100}`,
    securityCode: randomDigits(3),
  };
  bankOf(world).cards.push(card);
  return card;
}

/** The card as the app reads it: its secrets are only ever drawn. */
const cardRecord = ({ number: _, expiry: __, securityCode: ___, ...card }: BankCard): Card => card;

export function ownCard(bank: Bank, user: User, cardId: unknown): BankCard {
  const accountIds = accountsOf(bank, user).map(({ id }) => id);
  return found(
    bank.cards.find(({ id, accountId }) => id === cardId && accountIds.includes(accountId)),
    'card',
  );
}

function ownLiveCard(bank: Bank, user: User, cardId: unknown): BankCard {
  const card = ownCard(bank, user, cardId);
  if (card.status === 'DEACTIVATED') throw new BadRequest('The card has been deactivated.', 409);
  return card;
}

export const cardEndpoints = serve(cardTable, {
  getCards({ bank, user, params }) {
    const { id } = ownAccount(bank, user, params.accountId, params.accountType);
    return bank.cards.filter(({ accountId }) => accountId === id).map(cardRecord);
  },

  getCardToken({ world, bank, user, params }) {
    const purpose = requireOneOf(params.purpose, 'purpose', ['image', 'activation', 'pin']);
    return { token: issueShortToken(world, purpose, ownLiveCard(bank, user, params.cardId).id) };
  },

  async getCardImage({ world, bank, user, body }) {
    // The token yields a card id, so ownership and status are checked again here: a token issued
    // before the card was replaced no longer draws it.
    const card = ownLiveCard(bank, user, readShortToken(world, 'image', body.token));
    const headers = { 'content-type': 'image/png', 'cache-control': 'no-store' };
    return new Response(new Uint8Array(await drawCard(card, user.name)), { headers });
  },

  freezeCard({ bank, user, params, body }) {
    const card = ownLiveCard(bank, user, params.cardId);
    card.isFrozen = requireBoolean(body.isFrozen, 'isFrozen');
    return cardRecord(card);
  },

  reissueCard({ world, bank, user, params, body }) {
    const { accountId } = ownLiveCard(bank, user, params.cardId);
    // Everything the client sent is checked before the first card is changed, so a refused request
    // leaves the old cards working.
    requireOneOf(body.replaceReason, 'replaceReason', Object.values(ReplaceReason));
    requireAddress(body.shippingAddress);
    // This covers the digital and the plastic card of the account alike, not just the one named in
    // the request.
    for (const card of bank.cards) if (card.accountId === accountId) card.status = 'DEACTIVATED';
    // `ownLiveCard` would throw here, because the card has just been deactivated. It is returned
    // in that state, and no successor is issued.
    if (successor.read(world) === 'later') return cardRecord(ownCard(bank, user, params.cardId));
    // The holder pays with a digital card until the plastic one has arrived.
    const account = ownAccount(bank, user, accountId);
    const { last4 } = issueCard(world, account, { status: 'ACTIVATED', isDigital: true });
    // Both new cards end in the same four digits, but the middle ones are drawn afresh: 9990 1234
    // 5678 4321 may be followed by 9990 8765 0011 4321.
    return cardRecord(issueCard(world, account, { last4 }));
  },
});
