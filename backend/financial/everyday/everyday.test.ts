/*
 * Exercises the everyday account over its endpoints and checks both the answers and what they
 * leave in the ledger. Requests go through `ask` in a guest's name, while `world()` reaches behind
 * the server to set switches, move the clock, freeze cards and read the outbox. Robin owns the
 * account and cards used throughout, and Camille plays the customer who must be refused. Balances
 * are compared with one taken at the start of the test, so the seeded amount doesn't matter.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  accountTable,
  cad,
  type ExpectedDeposit,
} from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import { fundingTable } from '../../../src/vq-fs-app/api/table/banking/funding.ts';
import { provisioningTable } from '../../../src/vq-fs-app/api/table/banking/provisioning.ts';
import { offerTable } from '../../../src/vq-fs-app/api/table/customer/offers.ts';
import { linkedAccountsOf } from '../bank-link/bankLinkFlow.ts';
import { bankOf } from '../frame/bank.ts';
import { seededUser } from '../members/seedMembers.ts';
import { setUpBank } from '../testBank.ts';
import { SLOW_DEPOSIT_MS } from './deposits.ts';

const { ask, world, address } = setUpBank();

const params = { accountId: 'robin-everyday' };
const balance = () => bankOf(world()).ledger.balanceOf(params.accountId);

/**
 * A deposit needs an external account linked to the caller, so one is pushed straight into Robin's
 * list before each request. The caller stays Robin even when `accountId` names somebody else's
 * account.
 */
function transfer(cents: number, accountId = params.accountId) {
  const linked = { externalAccountId: 'chequing', institutionName: 'Lakeshore Bank', nickname: 'Chequing' };
  linkedAccountsOf(world(), seededUser(world(), 'robin')).push(linked);
  const body = { externalAccountId: 'chequing', amount: cad(cents) };
  return ask('robin', fundingTable.postBankDeposit, { params: { accountId }, body });
}

test('a bank transfer arrives at once, in two days or never, as the switch says', async () => {
  const expected = async () => {
    const { data } = await ask('robin', accountTable.getDepositAccount, { params });
    return data.expectedDeposits?.map(({ amount }: ExpectedDeposit) => amount);
  };
  const before = balance();
  const outcomes = [];
  // The balance is noted after each choice. Only the completed transfer has arrived by then, so
  // all three rows show 1000.
  for (const choice of ['Completed', 'InProgress', 'Failed']) {
    bankOf(world()).switches.set('funding', choice);
    const { status, data } = await transfer(1000);
    outcomes.push([status, data.status, balance() - before]);
  }
  // Of the three transfers only the one in progress is still expected: the first has arrived and
  // the failed one never will.
  assert.deepEqual(await expected(), [cad(1000)]);
  // Once the delay has passed, the slow deposit leaves the expected list and joins the balance,
  // which makes 1000 + 1000 = 2000.
  world().clock.advance(SLOW_DEPOSIT_MS);
  assert.deepEqual(await expected(), []);

  assert.deepEqual(outcomes, [
    [200, 'succeeded', 1000],
    [200, 'processing', 1000],
    [402, undefined, 1000],
  ]);
  assert.equal(balance() - before, 2000);
});

test('a debit card is charged once however often its payment is confirmed', async () => {
  const before = balance();
  const body = { cardId: 'robin-debit', amount: cad(1999) };
  const { data: intent } = await ask('robin', fundingTable.postPaymentIntentRequest, { params, body });
  const confirm = (key: string) =>
    fetch(`${address()}/card-payments/v1/payment_intents/confirm`, {
      method: 'POST',
      headers: { authorization: `Bearer ${key}` },
      body: JSON.stringify(intent),
    });

  // All three go out together, so the two good confirmations may overlap. Both must succeed, yet
  // the balance may rise by 1999 only, not 3998.
  const answers = await Promise.all(['wrong', 'pk_test_local', 'pk_test_local'].map(confirm));

  assert.deepEqual(
    answers.map(({ status }) => status),
    [401, 200, 200],
  );
  assert.equal(balance() - before, 1999);
});

test('no deposit goes over its limit, into another’s account, or comes from a card that isn’t good', async () => {
  const debit = (guest: 'robin' | 'camille', cardId: string) =>
    ask(guest, fundingTable.postPaymentIntentRequest, {
      params: { accountId: `${guest}-everyday` },
      body: { cardId, amount: cad(1000) },
    });
  // In turn: an amount over the bank deposit limit, an account of Camille's, a card that expired
  // last year, and a card that isn't the caller's. Things of another customer answer 404, as if
  // they didn't exist.
  const answers = [
    await transfer(25_001),
    await transfer(1000, 'camille-everyday'),
    await debit('robin', 'robin-old-debit'),
    await debit('camille', 'robin-debit'),
  ];
  assert.deepEqual(
    answers.map(({ status }) => status),
    [422, 404, 422, 404],
  );
});

test('a cardholder gets one Flicklane code however often they claim', async () => {
  const statuses = [];
  // Camille gets 409 because she has no open credit account, while Robin's second claim succeeds
  // without another email.
  for (const guest of ['robin', 'robin', 'camille'] as const) {
    statuses.push((await ask(guest, offerTable.postClaimFlicklaneOffer)).status);
  }
  assert.deepEqual(statuses, [204, 204, 409]);
  assert.equal(world().outbox.messages.filter(({ subject }) => subject?.includes('Flicklane')).length, 1);
});

test('only the holder of a card that isn’t frozen gets a pass for it', async () => {
  const request = {
    params: { cardId: 'robin-credit-card' },
    body: { walletId: 'wallet', deviceId: 'device' },
  };
  const statusFor = async (guest: 'robin' | 'camille') =>
    (await ask(guest, provisioningTable.requestGoogleProvisioning, request)).status;

  assert.deepEqual([await statusFor('robin'), await statusFor('camille')], [200, 404]);
  // Freezing is done directly on the bank's cards, so the next request must read the card's
  // current state.
  for (const card of bankOf(world()).cards) card.isFrozen = true;
  assert.equal(await statusFor('robin'), 409);
});
