/*
 * Checks on one running backend, shared by both tests, that edits of content last until the world
 * is reset, and that a payment card can be removed by its vault id as well as its own. The second
 * test expects Robin first in the guest list after the reset in the first.
 */
import { after, before, it } from 'node:test';
import { expect } from 'expect';
import { removeMethod } from '../api/payments/wallet.ts';
import { getDataset } from '../content/datasets.ts';
import { postJson } from '../servers/postJson.ts';
import { type Backend, startBackend } from '../start.ts';
import { toVaultId } from './wallets.ts';

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
after(() => backend.stop());

it('takes what editors change until the next reset', async () => {
  const { world, addresses } = backend;
  const find = async (id: string) => (await getDataset('kelm_ca', '', world)).find(id);
  const edit = (changes: object | null) =>
    postJson(`${addresses.services}/control/edit`, { id: 'store-101001', changes });
  await edit({ name: 'Corner Shop' });
  await edit({ phoneNumber: null });
  expect(await find('store-101001')).toMatchObject({ name: 'Corner Shop', phoneNumber: null });
  // Null in place of all changes takes the document away, while a null field above leaves the rest
  // of it.
  await edit(null);
  expect(await find('store-101001')).toBeUndefined();
  world.reset();
  expect(await find('store-101001')).toMatchObject({ name: 'King & Portland' });
});

it('knows a card by either id', () => {
  const [robin] = backend.world.guests;
  expect([toVaultId('robin-visa'), 'robin-kelm-card'].map((id) => removeMethod(robin, id))).toEqual([
    true,
    true,
  ]);
});
