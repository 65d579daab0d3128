/*
 * Starts one backend and tests both ways of handing over an encrypted card: the vault, which
 * trades it for a nonce, and the page's script, whose result is opened directly. All tests share
 * one world, so the time that the first one lets pass stays passed for the others.
 */
import { constants, publicEncrypt } from 'node:crypto';
import { after, it } from 'node:test';
import { runInNewContext } from 'node:vm';
import { expect } from 'expect';
import { confirmTender } from '../../api/payments/tender.ts';
import { vaultedCard } from '../../examples/vaultedCard.ts';
import { startBackend } from '../../start.ts';
import { getCardKeys } from '../../world/cardCipher.ts';
import { openVaultVisit, spendNonce } from './cardVault.ts';
import { openPageResult } from './pageEncryption.ts';

const { world, addresses, stop } = await startBackend();
after(stop);

const NUMBER = '4111111111111111';

const seal = (text: string) =>
  publicEncrypt(
    { key: getCardKeys().publicKey, padding: constants.RSA_PKCS1_PADDING },
    Buffer.from(text),
  ).toString('base64');

/**
 * The vault compares the API key with its own, but of the timestamp and the request id it asks
 * only that they are there.
 */
const askForNonce = (accessToken: string, cardNumber: string) =>
  fetch(`${addresses.services}/card-vault/ucom/v1/account-tokens`, {
    method: 'POST',
    headers: {
      authorization: `Bearer ${accessToken}`,
      'api-key': 'local',
      timestamp: '1',
      'client-request-id': '1',
    },
    body: JSON.stringify({ account: { credit: { cardNumber } } }),
  });

it('gives a nonce for an encrypted card, during a visit', async () => {
  const { fdAccessToken } = openVaultVisit(world);
  expect((await askForNonce(fdAccessToken, NUMBER)).status).toBe(400);
  const { token } = (await (await askForNonce(fdAccessToken, seal(NUMBER))).json()) as {
    token: { tokenId: string };
  };
  expect(spendNonce(world, token.tokenId, fdAccessToken)?.last4).toBe('1111');

  // A visit lasts 15 minutes, so 16 are enough to end it.
  world.clock.advance(16 * 60 * 1000);
  expect((await askForNonce(fdAccessToken, seal(NUMBER))).status).toBe(401);
});

it('lets a nonce pay once, with its own token', () => {
  const pays = (card: object) =>
    Boolean(
      confirmTender(world, { kind: 'typed', cardType: 'VISA', last4: '1111' }, { orxOrderId: '', ...card }),
    );
  const card = vaultedCard(world);
  expect([pays(card), pays(card), pays({ ...vaultedCard(world), fdAccessToken: 'other' })]).toEqual([
    true,
    false,
    false,
  ]);
});

it('opens what its page encrypted, unless a part was swapped', async () => {
  const script = await fetch(`${addresses.services}/page-encryption/pie/v1/64/kelm-local/encryption.js`);
  // The script ends by assigning to `window.PIE`, and the value of that assignment is what the
  // call returns. The sandbox must be given all that the script uses beyond the language itself.
  const PIE = runInNewContext(await script.text(), { window: {}, crypto, TextEncoder, btoa });
  const result = { ...PIE.protect(NUMBER, '737', true), subscriberId: 'kelm-local' };
  expect(openPageResult(result)).toEqual({ last4: '1111' });
  // The other number decrypts well, but the integrity check still holds the first one.
  expect(openPageResult({ ...result, cryptCard: seal('5105105105105100') })).toBeUndefined();
});
