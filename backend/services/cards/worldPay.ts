/*
 * Gives a token for a card whose request is signed with the merchant's secret, and later tells the
 * card's last digits to whoever spends the token. The world's books hold the nonces already used
 * and the tokens not yet spent.
 */
import { createHash, randomUUID } from 'node:crypto';
import { disturbed } from '../../servers/disturbed.ts';
import { json, type Route } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';

/** Each merchant's signing secret. */
const MERCHANTS = new Map([['kelm-local', 'local']]);

interface TokenRequest {
  cardDetails?: { cardNumber?: string; expirationDate?: string };
  outputTokenProviderProfileIds?: string[];
}

function isSigned(headers: Headers, body: string) {
  const merchant = headers.get('apiMerchantIdentifier') ?? '';
  const secret = MERCHANTS.get(merchant);
  const parts = [
    merchant,
    secret,
    headers.get('nonce'),
    headers.get('timestamp'),
    'api/tokens',
    'POST',
    body,
  ];
  // The signature is the SHA-256, in hexadecimal, of the Base64 form of all parts, joined by `|`,
  // in capitals and without white space. It covers the body as it was sent, so the body has to be
  // read as text and parsed only afterwards.
  const text = Buffer.from(parts.join('|').toUpperCase().replace(/\s/g, ''), 'latin1').toString('base64');
  return secret !== undefined && headers.get('signature') === createHash('sha256').update(text).digest('hex');
}

async function issueToken({ books }: World, request: Request) {
  const { nonces, tokens } = books.payments.worldPay;
  const body = await request.text();
  const nonce = request.headers.get('nonce');
  if (!nonce || nonces.has(nonce) || !isSigned(request.headers, body)) {
    return json({ message: 'Not signed, or sent before' }, 401);
  }
  // The nonce is noted only once the signature holds, so an unsigned request can't use it up. A
  // signed request with an unreadable card does, and a second try needs a new nonce.
  nonces.add(nonce);
  const { cardDetails, outputTokenProviderProfileIds: [profileId] = [] }: TokenRequest = JSON.parse(body);
  const { cardNumber = '', expirationDate = '' } = cardDetails ?? {};
  if (!/^\d{13,16}$/.test(cardNumber) || !/^\d\d\/\d\d$/.test(expirationDate) || !profileId) {
    // The refusal is told by the `statusCode` in the body, where '100' stands for success.
    return json({ statusCode: '301', message: 'The card can’t be read' });
  }
  const value = randomUUID();
  tokens.set(value, { last4: cardNumber.slice(-4) });
  return json({ statusCode: '100', tokens: [{ profileId, value }] });
}

/** What WorldPay knows of the card that a token stands for. It tells once. */
export function spendLowValueToken({ books }: World, token: string) {
  const { tokens } = books.payments.worldPay;
  const card = tokens.get(token);
  tokens.delete(token);
  return card;
}

/** WorldPay's token service: it checks the request's signature, and gives a low-value token for the card. */
export const worldPayRoutes = (world: World): Route[] => [
  {
    path: '/worldpay/api/tokens',
    handle: disturbed(world, 'worldPay', (request) => issueToken(world, request)),
  },
];
