import { randomUUID } from 'node:crypto';
import type { World } from '../world/world.ts';

/** What the app sends for a card that it has just taken to the vault. */
export function vaultedCard({ books }: World, last4 = '1111') {
  const [fdNonce, fdAccessToken] = [randomUUID(), randomUUID()];
  books.payments.vault.nonces.set(fdNonce, { last4, accessToken: fdAccessToken });
  return { fdNonce, fdAccessToken, ccLast4: last4 };
}
