/*
 * Exercises the credit endpoints over requests made as named customers, then compares the answers
 * with the ledger and with objects read straight from the world. A credit account's ledger balance
 * is below zero while money is owed, so the tests negate it to get the debt. Where money moves,
 * the balance is read first and the change is asserted, not a fixed total. Waiting is done by
 * advancing the world's clock by the same constants the endpoints use.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { accountTable, cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import { bankLinkTable, securedFundingTable } from '../../../src/vq-fs-app/api/table/banking/bankLink.ts';
import { billingTable } from '../../../src/vq-fs-app/api/table/banking/billing.ts';
import { cardFormTable, cardTable } from '../../../src/vq-fs-app/api/table/banking/cards.ts';
import {
  type CreditTransaction,
  creditTransactionsTable as table,
} from '../../../src/vq-fs-app/api/table/banking/creditTransactions.ts';
import { statementCreditsTable } from '../../../src/vq-fs-app/api/table/banking/statementCredits.ts';
import { consentTable } from '../../../src/vq-fs-app/api/table/customer/consent.ts';
import { findGuestByEmail } from '../../world/guests.ts';
import { openAccount } from '../accounts/accounts.ts';
import { LINKING_MS } from '../bank-link/bankLinkFlow.ts';
import { bankOf } from '../frame/bank.ts';
import { seededUser } from '../members/seedMembers.ts';
import { setUpBank } from '../testBank.ts';
import { HOLD_MS } from './securedFunding.ts';

const { ask, world } = setUpBank();
const params = { accountId: 'robin-credit', accountType: 'credit' };
const balanceOf = (accountId: string) => bankOf(world()).ledger.balanceOf(accountId);
const statement = async () =>
  (await ask('robin', billingTable.getCreditAccountBillingLatest, { params })).data.statement!;

test('the pages of transactions end, and add up to what is owed', async () => {
  const all: CreditTransaction[] = [];
  // The bound of 20 pages keeps a cursor that never reaches the end from looping forever; the sum
  // below would then fail instead.
  for (let pages = 0; pages < 20; pages += 1) {
    // The last id gathered so far is the cursor, so each page starts just after the one before it.
    const query = { lastProcessedKey: all.at(-1)?.transactionId ?? '' };
    const { transactions } = (await ask('robin', table.getCreditTransactions, { params, query })).data;
    if (transactions.length === 0) break;
    all.push(...transactions);
  }
  // Declined purchases are listed among the pages but moved no money, so they would spoil the sum.
  // Pending ones don't appear here, because the endpoint gives them only when asked for that
  // status.
  const booked = all.filter(({ status }) => status !== 'DECLINED');
  assert.equal(
    booked.reduce((sum, { amount }) => sum + amount.valueCents, 0),
    -balanceOf('robin-credit'),
  );
  assert.equal((await ask('camille', table.getCreditTransactions, { params })).status, 404);
});

test('a payment moves once, settles the minimum, and is never more than is owed', async () => {
  // All three are read before any payment, since the later assertions are differences from them.
  const [held, owed, before] = [balanceOf('robin-everyday'), -balanceOf('robin-credit'), await statement()];
  const pay = (cents: number, requestId?: string, fromAccountId = 'robin-everyday') =>
    ask('robin', table.postDepositToCredit, {
      params,
      body: { fromAccountId, amount: cad(cents) },
      requestId,
    });

  assert.equal((await pay(owed + 1)).status, 422);
  // A negative amount is below what is owed, so it passes the check that answers 422 and is
  // refused with 400 instead.
  assert.equal((await pay(-100)).status, 400);
  assert.equal((await pay(100, undefined, 'camille-everyday')).status, 404);
  // The same request id is sent twice. The balances below may differ by 2000 cents, not 4000,
  // which shows that the repeat moved nothing.
  await pay(2000, 'payment-1');
  await pay(2000, 'payment-1');

  assert.deepEqual([balanceOf('robin-everyday'), -balanceOf('robin-credit')], [held - 2000, owed - 2000]);
  // Spreading the earlier statement asserts that nothing but these two fields changed. The 2000
  // cents come off the remaining balance and cover the whole minimum.
  assert.deepEqual(await statement(), {
    ...before,
    remainingBalance: cad(before.remainingBalance.valueCents - 2000),
    minimumPayment: cad(0),
  });
});

test('a statement is a PDF that only its holder gets the address of', async () => {
  const { list } = (await ask('robin', billingTable.getStatements, { params })).data;
  // This equals STATEMENTS in the seed, so the two numbers must change together.
  assert.equal(list.length, 14);
  const wanted = { params: { accountType: 'credit', statementId: list[0].statementId } };
  const { statementPdf } = (await ask('robin', billingTable.getStatementPdf, wanted)).data;
  assert.match(await (await fetch(statementPdf)).text(), /^%PDF-/);
  // The query string carries what opens the file; the bare path answers as if nothing were there.
  assert.equal((await fetch(statementPdf.split('?')[0])).status, 404);
  assert.equal((await ask('camille', billingTable.getStatementPdf, wanted)).status, 404);
});

test('a statement credit takes the chain’s points, at the bank’s price alone', async () => {
  const owed = -balanceOf('robin-credit');
  const { loyaltyCard } = findGuestByEmail(world(), 'robin@example.com')!;
  // The card is the live object that the endpoint charges, so setting its points fixes the numbers
  // here, and the same reference shows the deduction later.
  loyaltyCard.points = 1240;
  const redeem = (cents: number, rewardPointsToBeDeducted: number) =>
    ask('robin', statementCreditsTable.RedeemStatementCredits, {
      params,
      body: { value: cad(cents), rewardPointsToBeDeducted },
    });

  // A credit of 1000 cents costs 1000 points, so offering 1 point matches no coupon. The next call
  // pays the right price and leaves 1240 - 1000 = 240 points, too few for the 500 that the third
  // one needs.
  assert.equal((await redeem(1000, 1)).status, 422);
  assert.equal((await redeem(1000, 1000)).status, 200);
  assert.equal((await redeem(500, 500)).status, 422);

  assert.equal(-balanceOf('robin-credit'), owed - 1000);
  assert.equal(loyaltyCard.points, 240);
  const { data } = await ask('robin', statementCreditsTable.GetStatementCredits, {
    params,
    body: { currencyCode: 'CAD' },
  });
  // This reason also needs at least 500 cents still owed; with less, the answer would be
  // NO_ELIGIBLE_TRANSACTIONS.
  assert.equal(data.disabledReason, 'NOT_ENOUGH_POINTS');
});

test('the partner’s forms make the first cards once, and activate the mailed one', async () => {
  const account = openAccount(bankOf(world()), seededUser(world(), 'taylor'), 'credit', {
    status: 'PENDING',
  });
  const own = { accountType: 'credit', accountId: account.id };
  const cards = async () => (await ask('taylor', cardTable.getCards, { params: own })).data;
  // Posts to the form's own address rather than through ask, so the token in the query is all that
  // ties the request to a customer.
  async function submit(form: string, token: string, digits: string) {
    const address = `${world().servicesAddress}/v1/forms/card/en-CA/${form}?token=${token}`;
    const response = await fetch(address, { method: 'POST', body: JSON.stringify({ digits }) });
    return ((await response.json()) as { success: boolean }).success;
  }

  const creation = (
    await ask('taylor', cardFormTable.getCardCreationToken, { params: { ...own, purpose: 'credit' } })
  ).data;
  assert.equal(await submit('credit', 'forged', '4826'), false);
  // Submitting the same token twice must not make a second pair of cards; the list of exactly two
  // statuses at the end proves it.
  await submit('credit', creation.token, '4826');
  await submit('credit', creation.token, '4826');
  assert.equal(account.status, 'OPEN');

  // The second card is the mailed one. It is activated by its own last four digits, and the first
  // card ends up deactivated.
  const [, mailed] = await cards();
  const { token } = (
    await ask('taylor', cardTable.getCardToken, { params: { cardId: mailed.id, purpose: 'activation' } })
  ).data;
  assert.equal(await submit('activation', token, 'none'), false);
  assert.equal(await submit('activation', token, mailed.last4), true);
  assert.deepEqual(
    (await cards()).map(({ status }) => status),
    ['DEACTIVATED', 'ACTIVATED'],
  );
});

test('a secured limit rises once an authorized deposit from a linked bank has arrived', async () => {
  const { token } = (await ask('sasha', bankLinkTable.getFundToken, { params })).data;
  // The token was made for another customer, so using it here must fail and must leave it usable
  // by its owner in the next call.
  assert.equal(
    (await ask('robin', bankLinkTable.postLinkExternalBankingPartner, { body: { id: 'L1', token } })).status,
    404,
  );
  await ask('sasha', bankLinkTable.postLinkExternalBankingPartner, { body: { id: 'L1', token } });
  world().clock.advance(LINKING_MS);
  const [{ externalAccountId }] = (await ask('sasha', bankLinkTable.getExternalAccounts)).data;
  const accountId = 'sasha-credit';
  const deposit = async (creditLimitCents: number) =>
    (
      await ask('sasha', securedFundingTable.postSecurityDeposit, {
        body: { accountId, externalAccountId, creditLimitCents },
      })
    ).status;
  const limit = async () =>
    (await ask('sasha', accountTable.getCreditAccount, { params: { accountId } })).data.creditLimitCents;

  // The bank is linked by now, so what is lacking is the consent granted in the next step.
  assert.equal(await deposit(75_000), 422);
  await ask('sasha', consentTable.postConsent, {
    body: { consents: [{ name: 'PRE_AUTHORIZED_DEBIT_AGREEMENT', type: 'EXPLICIT', action: 'GRANT' }] },
  });
  // The calls run in order from a limit of 50,000. Asking for 45,000 is a valid step but gives a
  // difference of -5000, hence 400; 75,000 is accepted; 80,000 meets the deposit still held, hence
  // 409.
  assert.deepEqual([await deposit(45_000), await deposit(75_000), await deposit(80_000)], [400, 204, 409]);
  // Accepting the deposit doesn't raise the limit; only the end of the hold does.
  assert.equal(await limit(), 50_000);
  world().clock.advance(HOLD_MS);
  assert.equal(await limit(), 75_000);
});
