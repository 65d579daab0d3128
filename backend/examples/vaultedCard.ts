import { randomUUID } from 'node:crypto';
import type { World } from '../world/world.ts';

/** What the app sends for a card that it has just taken to the vault. */
export function vaultedCard({ books }: World, last4 = '1111') {
  const [fdNonce, fdAccessToken] = [randomUUID(), randomUUID()];
  books.payments.vault.nonces.set(fdNonce, { last4, accessToken: fdAccessToken });
  return { fdNonce, fdAccessToken, ccLast4: last4 };
}

/** The gateway's input for such a card. */
export function vaultedMethod(world: World, last4 = '1111', cardBrand = 'visa') {
  const { fdNonce: token, fdAccessToken: accessToken } = vaultedCard(world, last4);
  const card = { token, accessToken, cardBrand, last4, expiryMonth: '01', expiryYear: '40' };
  return { currency: 'CAD', billingAddress: {}, paymentMethods: JSON.stringify({ FIRSTDATA: card }) };
}
