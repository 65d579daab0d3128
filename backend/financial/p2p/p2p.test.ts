/*
 * Plays payments between people through the endpoints, as named guests of the bank that setUpBank
 * provides. Most tests check the answers together with the balances behind them, so they cover
 * both what the app is told and where the money went. Robin mostly begins the transfers and
 * Camille answers them. Balances are read at the start and compared with later, so no seeded
 * amount is written down here.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import { NO_LONGER_OPEN, p2pTable, type Transfer } from '../../../src/vq-fs-app/api/table/banking/p2p.ts';
import { photoTable } from '../../../src/vq-fs-app/api/table/customer/profile.ts';
import { DAY_MS } from '../../world/time/durations.ts';
import { bankOf } from '../frame/bank.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { seededUser } from '../members/seedMembers.ts';
import { setUpBank } from '../testBank.ts';

const { ask, world } = setUpBank();

type Guest = 'robin' | 'camille';
const CAMILLE = 'kelmpay-camille';
const CAMILLES_PHONE = '5145550142';

/**
 * Calls world() at each use instead of keeping its result, and counts on account ids made of the
 * guest's name and "-everyday".
 */
const balanceOf = (guest: Guest) => bankOf(world()).ledger.availableIn(`${guest}-everyday`);
const account = (guest: Guest) => ({ accountId: `${guest}-everyday` });
const pendingOf = async (guest: Guest) =>
  (await ask(guest, p2pTable.getPendingTransactions, { params: account(guest) })).data;
const detail = (guest: Guest, transactionId: string) =>
  ask(guest, p2pTable.getTransactionDetail, { params: { transactionId } });
const requestOf = (recipient: string, cents: number) => ({ amount: cad(cents), memo: '', recipient });
/**
 * Without a request id each call is a payment of its own; with the same id twice, the second must
 * move nothing.
 */
const send = (recipient: string, cents: number, requestId?: string) =>
  ask('robin', p2pTable.postTransaction, {
    body: { amount: cad(cents), memo: '', recipients: [recipient] },
    requestId,
  });
/**
 * The type has to repeat the transfer's own kind, or openTransfer refuses the answer.
 */
const answering = ({ transactionId }: Transfer, type: 'Send' | 'Request') => ({
  params: { transactionId },
  body: { type },
});

/**
 * Replaces the whole profile. Her verified number still leads to her, but only as an invitation,
 * because Robin has had no transfer with her yet.
 */
function hideCamille() {
  seededUser(world(), 'camille').profile = { alias: 'camille', discoverable: false };
}

test('cash for a member arrives at once, and once for one request id', async () => {
  const [robin, camille] = [balanceOf('robin'), balanceOf('camille')];
  await send(CAMILLE, 1250, 'first');
  await send(CAMILLE, 1250, 'first');
  assert.deepEqual([balanceOf('robin'), balanceOf('camille')], [robin - 1250, camille + 1250]);
  const recent = await ask('robin', p2pTable.getRecentTransactors);
  assert.equal(recent.data.kelmpayIds[0], CAMILLE);
});

test('what must not be sent moves nothing', async () => {
  const before = balanceOf('robin');
  // In order: below one cent, one cent above the limit of 300,000, more than the account has,
  // Robin's own address, and the id of a member who hides. The last is no phone number or e-mail
  // address, so nobody can be invited by it.
  const refused = [
    send(CAMILLE, 0),
    send(CAMILLE, 300_001),
    send(CAMILLE, before + 1),
    send('robin@example.com', 5),
    send('kelmpay-jules', 5),
  ];
  assert.deepEqual(
    (await Promise.all(refused)).map(({ status }) => status),
    [400, 400, 422, 422, 404],
  );
  assert.equal(balanceOf('robin'), before);
});

test('a request is paid by whoever was asked, and only once', async () => {
  const before = balanceOf('robin');
  await ask('robin', p2pTable.postRequest, { body: requestOf(CAMILLE, 999) });
  const [request] = await pendingOf('camille');
  // Camille is the one who would pay, so she sees the amount below zero.
  assert.deepEqual([request.amount.valueCents, request.requestStatus], [-999, 'opened']);

  const pay = (guest: Guest | 'taylor') =>
    ask(guest, p2pTable.putAcceptRequest, answering(request, 'Request'));
  // The order matters. Robin is a party but not the one asked, Taylor is no party at all, and
  // Camille's second try finds the request settled by her first.
  const statuses = [await pay('robin'), await pay('taylor'), await pay('camille'), await pay('camille')];
  assert.deepEqual(
    statuses.map(({ status }) => status),
    [422, 404, 204, NO_LONGER_OPEN],
  );
  // Robin gains 999 cents once, although four answers were sent.
  assert.equal(balanceOf('robin'), before + 999);

  const params = { transactionId: request.transactionId };
  // Camille paid, so only Robin can say thanks.
  assert.equal((await ask('camille', p2pTable.postThankYou, { params })).status, 422);
  await ask('robin', p2pTable.postThankYou, { params });
  assert.equal((await detail('camille', request.transactionId)).data.thanked, true);
});

test('a split makes all its requests or none', async () => {
  const split = (other: string) =>
    ask('robin', p2pTable.postRequest, { body: [requestOf(CAMILLE, 301), requestOf(other, 300)] });
  // Camille's half is valid and comes first, so this fails if requests are started while the
  // others are still being read.
  assert.equal((await split('nobody')).status, 404);
  assert.deepEqual(await pendingOf('camille'), []);

  await split('7055550190');
  assert.ok((await pendingOf('camille'))[0].splitBillId);
  // Camille is a member and is told in the app, which leaves the stranger's text as the first
  // message in the outbox.
  assert.equal(world().outbox.messages[0].to, '+17055550190');
});

test('cash for a member who hides is held, and gives them away only when they accept it', async () => {
  hideCamille();
  const before = balanceOf('camille');
  const profiles = async () =>
    (await ask('robin', p2pTable.getUsersProfileById, { query: { ids: CAMILLE } })).data;
  await send(CAMILLES_PHONE, 5000);
  const [cash] = await pendingOf('robin');
  // Robin sees only the number that was typed, finds no profile, and Camille has nothing yet.
  assert.deepEqual([cash.receiverId, await profiles(), balanceOf('camille')], [CAMILLES_PHONE, [], before]);

  await ask('camille', p2pTable.putAcceptRequest, answering(cash, 'Send'));
  // Accepting puts the member in place of the number, which makes the two acquaintances and so
  // lets Robin see the profile.
  assert.deepEqual([(await profiles())[0].alias, balanceOf('camille')], ['camille', before + 5000]);
  assert.equal(bankOf(world()).ledger.balanceOf(OUTSIDE.held), 0);
});

test('ignored cash stays open for its sender, and comes back when it expires', async () => {
  hideCamille();
  const before = balanceOf('robin');
  await send(CAMILLES_PHONE, 5000);
  const [cash] = await pendingOf('robin');
  await ask('camille', p2pTable.putIgnoreRequest, answering(cash, 'Send'));
  // The whole record is compared, so a changed status or update time would give away that the cash
  // was ignored.
  assert.deepEqual((await detail('robin', cash.transactionId)).data, cash);
  assert.deepEqual(await pendingOf('camille'), []);

  // Ten days is how long an invitation stays open; the held cash goes back when the clock reaches
  // that time.
  world().clock.advance(10 * DAY_MS);
  assert.equal((await detail('robin', cash.transactionId)).data.status, 'expired');
  assert.equal(balanceOf('robin'), before);
});

test('the pages of the activity chain their running balances back to nothing', async () => {
  // These 25 payments alone need a second page of 20.
  for (let cents = 1; cents <= 25; cents += 1) await send(CAMILLE, cents);
  await send('7055550190', 700);
  // The cancelled cash went out and came back, so its row must leave the running balance as it
  // was.
  await ask('robin', p2pTable.putCancelTransaction, answering((await pendingOf('robin'))[0], 'Send'));
  await send('7055550190', 900);

  const page = async (finalBalance: unknown, key?: string) => {
    const query = { finalBalance: String(finalBalance), ...(key && { lastProcessedKey: key }) };
    return (await ask('robin', p2pTable.getActivities, { params: account('robin'), query })).data;
  };
  const rows = await page(balanceOf('robin'));
  for (let more = rows; more.length > 0; rows.push(...more)) {
    // Asks for the rows after the last but one, so the new page begins with the last row again,
    // whose balance is known. slice(1) drops that repeated row, and the loop ends when nothing
    // else comes.
    more = (await page(rows.at(-1)?.runningBalance, rows.at(-2)?.transactionId)).slice(1);
  }
  // 25 payments, one cancelled and one held transfer make 27, and the seeded rows come on top.
  assert.ok(rows.length > 27);
  assert.equal(new Set(rows.map(({ transactionId }) => transactionId)).size, rows.length);
  // Before the oldest row the account was empty, so the balance after it equals its own amount.
  assert.equal(rows.at(-1)?.runningBalance, rows.at(-1)?.amount.valueCents);

  const others = await ask('camille', p2pTable.getActivities, {
    params: account('robin'),
    query: { finalBalance: '0' },
  });
  assert.equal(others.status, 404);
});

test('members are found by digest or alias, unless they hide', async () => {
  const md5 = (text: string) => [createHash('md5').update(text).digest('hex')];
  const { data } = await ask('robin', p2pTable.postProfiles, {
    body: [
      { referenceId: '0', phone: md5(`+1${CAMILLES_PHONE}`) },
      { referenceId: '1', email: md5('mei@example.com') },
      { referenceId: '2', alias: '@Owen' },
      { referenceId: '3', alias: 'jules' },
      { referenceId: '4', email: ['mei@example.com'] },
    ],
  });
  // The third alias matches without its @ and its capital. Jules hides, and the last entry has a
  // plain address where a digest is needed, so neither is found.
  assert.deepEqual(
    data.map(({ referenceId, alias }) => referenceId + alias),
    ['0camille', '1mei', '2owen'],
  );
});

test('a member’s photo comes with their profile', async () => {
  // 350,000 characters, so the upload has to cope with a large body.
  await ask('camille', photoTable.putProfilePhoto, { body: { base64: btoa('a photo'.repeat(50_000)) } });
  const [{ photoUrl = '' }] = (await ask('robin', p2pTable.getUsersProfileById, { query: { ids: CAMILLE } }))
    .data;
  assert.match(await (await fetch(photoUrl)).text(), /^a photo/);
  // The address works only together with its query.
  assert.equal((await fetch(photoUrl.split('?')[0])).status, 404);
});
