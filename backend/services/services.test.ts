/*
 * Runs the whole backend once for all tests and talks to its services over HTTP, looking into its
 * world directly where a test needs to plant something. The tests share that world, so what one
 * changes is still there for the next until the reset order is sent.
 */
import { after, before, it } from 'node:test';
import { expect } from 'expect';
import { postJson } from '../servers/postJson.ts';
import { type Backend, startBackend } from '../start.ts';

let backend: Backend;
before(async () => {
  backend = await startBackend();
});
after(() => backend.stop());

/**
 * Both helpers take a path that begins with a slash and return the raw response, so a test can
 * look at the status or the body.
 */
const read = (path: string) => fetch(backend.addresses.services + path);
const post = (path: string, body: object, headers?: Record<string, string>) =>
  postJson(backend.addresses.services + path, body, headers);

interface FlagAnswer {
  version: number;
  flags: Record<string, unknown>;
}

it('tells a waiting app that a flag was switched', async () => {
  const ask = async (search = ''): Promise<FlagAnswer> =>
    (await post(`/flags${search}`, { key: 'a guest' })).json();
  // The first answer supplies the version that the second request waits on.
  const { version, flags } = await ask();
  expect(flags['enable-ordering']).toBe(true);
  // Deliberately not awaited here: the switch below is what lets this request finish with the new
  // value.
  const waiting = ask(`?since=${version}`);
  await post('/control/flag', { key: 'enable-ordering', value: false });
  expect((await waiting).flags['enable-ordering']).toBe(false);
});

it('shows codes and messages without letting them act on the page', async () => {
  const { outbox } = backend.world;
  // The text is planted as markup, to see how the outbox page writes it.
  outbox.send({ kind: 'email', to: 'a@b.co', text: '<script>alert(1)</script>', code: '042042' });
  expect(await (await read('/outbox.json')).json()).toMatchObject([{ to: 'a@b.co', code: '042042' }]);
  const page = await (await read('/outbox')).text();
  expect(page).toContain('042042');
  // This forbids a bare script tag anywhere on the page, so the page cannot use one of its own
  // either.
  expect(page).not.toContain('<script>');
});

it('keeps what the app reports, in order, until the world is reset', async () => {
  await post('/collect/analytics', [{ name: 'first' }, { name: 'second' }]);
  // A single object is accepted as well as a list, and both end up in one flat sequence.
  await post('/collect/analytics', { name: 'third' });
  const readAll = async () => (await read('/collect/analytics')).json();
  const all = [{ name: 'first' }, { name: 'second' }, { name: 'third' }];
  expect(await readAll()).toEqual(all);
  await post('/control/reset', {});
  expect(await readAll()).toEqual([]);
});

it('says what is wrong with an order that makes no sense', async () => {
  // A known order with unusable fields is answered with 400, an unknown order with 404.
  expect((await post('/control/store', { number: '1', offline: true })).status).toBe(400);
  expect((await post('/control/failure', { server: 'kitchen' })).status).toBe(400);
  expect((await post('/control/sing', {})).status).toBe(404);
});

it('has content cards whose pictures are there, and a page of them', async () => {
  const cards: { image: string }[] = await (await read('/collect/marketing/content-cards?user=')).json();
  // Each picture is really fetched, so a card's image must be a full address that answers.
  const pictures = await Promise.all(cards.map(({ image }) => fetch(image)));
  expect(pictures.map(({ status }) => status)).toEqual(cards.map(() => 200));
  // This also makes sure that there is a card at all; the comparison of statuses would pass with
  // none.
  expect(cards).toContainEqual(expect.objectContaining({ type: 'Classic', title: 'Cold foam is back' }));
  const page = await (await read('/collect/marketing/content-cards?user=&view=page')).text();
  expect(page).toContain('Cold foam is back');
});
