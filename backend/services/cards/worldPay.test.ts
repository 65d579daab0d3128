/*
 * Signs requests as a merchant would and sends them to a running backend, to show that a wrong
 * secret and a repeated nonce are refused. The token that comes back is then spent directly on the
 * backend's world, where it gives its card only the first time.
 */
import { createHash, randomUUID } from 'node:crypto';
import { after, before, it } from 'node:test';
import { expect } from 'expect';
import { type Backend, startBackend } from '../../start.ts';
import { spendLowValueToken } from './worldPay.ts';

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
after(() => backend.stop());

function ask(secret: string, nonce = randomUUID()) {
  const cardDetails = { cardNumber: '4111111111111111', expirationDate: '12/40' };
  const body = JSON.stringify({ cardDetails, outputTokenProviderProfileIds: ['cards'] });
  // This matches the server's text without removing white space, because none of the parts has
  // any. The nonce is in capitals only here; the header carries it as it is.
  const text = btoa(`kelm-local|${secret}|${nonce}|now|api/tokens|POST|${body}`.toUpperCase());
  const signature = createHash('sha256').update(text).digest('hex');
  const headers = { apiMerchantIdentifier: 'kelm-local', nonce, timestamp: 'now', signature };
  return fetch(`${backend.addresses.services}/worldpay/api/tokens`, { method: 'POST', headers, body });
}

it('gives a token for a signed request, once, and tells of its card once', async () => {
  expect((await ask('guessed')).status).toBe(401);
  const nonce = randomUUID();
  const { tokens } = (await (await ask('local', nonce)).json()) as { tokens: { value: string }[] };
  expect((await ask('local', nonce)).status).toBe(401);
  const spend = () => spendLowValueToken(backend.world, tokens[0].value);
  expect([spend(), spend()]).toEqual([{ last4: '1111' }, undefined]);
});
