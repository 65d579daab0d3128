/*
 * Drives the application process through the endpoints: identity photos, submission, decision,
 * disclosure and the opening of an account. The helpers send requests as one of two guests: taylor
 * starts without confirmed details, while camille comes with a customer record and answers.
 * Because waiting states move on when they are read, the number and order of reads are part of
 * what the tests check. Switches set an outcome before the steps that depend on it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import {
  type AccountType,
  accountTable,
  cad,
  type SubAccountType,
} from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import { applicationTable } from '../../../src/vq-fs-app/api/table/customer/applications.ts';
import { consentTable } from '../../../src/vq-fs-app/api/table/customer/consent.ts';
import { customerTable } from '../../../src/vq-fs-app/api/table/customer/customer.ts';
import { kycTable } from '../../../src/vq-fs-app/api/table/customer/kyc.ts';
import { issueCard } from '../accounts/cards.ts';
import { setFinancialSwitches } from '../financial.ts';
import { bankOf } from '../frame/bank.ts';
import { seededUser } from '../members/seedMembers.ts';
import { setUpBank } from '../testBank.ts';
import { captureRoute } from './identity.ts';
import { startSecuredFunding } from './underwriting.ts';

/**
 * `world` is called anew at each use, and the tests count on a fresh one: the second expects
 * taylor's identity check to start, though the first has already cleared it.
 */
const { ask, world } = setUpBank();

type Guest = 'taylor' | 'camille';

/**
 * These fields must match the town plan, because the address search test compares its result with
 * them.
 */
const home = {
  buildingNumber: '12',
  street: 'King Street West',
  city: 'Toronto',
  province: 'ON',
  postalCode: 'M5V 2M9',
};

const becomeCustomer = () =>
  ask('taylor', customerTable.postCustomer, {
    body: { firstName: 'Taylor', lastName: 'Singh', dob: '1990-05-04', currentAddress: home },
  });

async function sendPhotos(token?: string) {
  // A token passed in replaces the real one, which is how the forged case is made.
  const bearer = token ?? (await ask('taylor', kycTable.getKYCToken)).data.token;
  // The photos need only be non-empty, as the route doesn't examine their content.
  const body = { document: { docType: 'PASSPORT', countryCode: 'CAN', photo: 'AA' }, face: { photo: 'AA' } };
  const headers = { authorization: `Bearer ${bearer}` };
  // The route's handler is called directly, so a refusal arrives as a rejected promise with a
  // status, not as a response.
  return captureRoute(world()).handle(
    new Request('http://here/', { method: 'POST', headers, body: JSON.stringify(body) }),
  );
}

/** The status and decision at each of so many reads. */
async function read(guest: Guest, type: AccountType, times: number) {
  const row =
    type === 'credit' ? applicationTable.getCreditApplication : applicationTable.getDepositApplication;
  const seen = [];
  while (seen.length < times) {
    const { status, decision } = (await ask(guest, row)).data!;
    // Once there is a decision it hides the status, so a list may run from IN_PROGRESS to
    // APPROVED.
    seen.push(decision ?? status);
  }
  return seen;
}

const submit = (guest: Guest, accountType: AccountType) =>
  ask(guest, applicationTable.submitApplication, { params: { accountType } });

const createCard = (subAccountType: SubAccountType) =>
  ask('camille', applicationTable.createCreditAccountApplication, { body: { subAccountType } });

const acceptDisclosure = () =>
  ask('camille', consentTable.postConsent, {
    body: { consents: [{ name: 'CREDIT_DISCLOSURE_AGREEMENT', type: 'EXPLICIT', action: 'GRANT' }] },
  });

const accountOf = async (guest: Guest, type: AccountType) =>
  (await ask(guest, accountTable.getAccountsNoFilter)).data.find((account) => account.type === type);

test('an everyday account is opened only for a customer whose identity has cleared', async () => {
  await ask('taylor', applicationTable.createDepositAccountApplication);
  // This is refused because taylor has no customer record yet; the same call goes through after
  // `becomeCustomer`.
  assert.equal((await submit('taylor', 'deposit')).status, 409);
  await becomeCustomer();
  await submit('taylor', 'deposit');
  assert.deepEqual(await read('taylor', 'deposit', 3), [
    'IN_PROGRESS',
    'DOCUMENTS_REQUESTED',
    'DOCUMENTS_REQUESTED',
  ]);
  assert.equal((await ask('taylor', kycTable.postKYCCheck)).status, 409);
  await assert.rejects(sendPhotos('forged'), { status: 401 });
  assert.equal(await accountOf('taylor', 'deposit'), undefined);

  await sendPhotos();
  await ask('taylor', kycTable.postKYCCheck);
  // The first read leaves the check running and the second clears it, and the approval follows
  // within that same read.
  assert.deepEqual(await read('taylor', 'deposit', 2), ['DOCUMENTS_REQUESTED', 'APPROVED']);
  assert.equal((await accountOf('taylor', 'deposit'))?.status, 'OPEN');

  // The bank's newest account is the one just opened for taylor, and giving it a card completes
  // the application. The status is then read directly, because `read` would return the decision.
  issueCard(world(), bankOf(world()).accounts.at(-1)!);
  assert.equal((await ask('taylor', applicationTable.getDepositApplication)).data?.status, 'COMPLETED');
});

test('a failed identity check needs new photos', async () => {
  setFinancialSwitches(world(), { identity: 'failed' });
  await sendPhotos();
  await ask('taylor', kycTable.postKYCCheck);
  assert.equal((await ask('taylor', kycTable.getKYCStatus)).data.status, 'IN_PROGRESS');
  // The second read brings the outcome. A failure also discards the photos, hence the 409 that
  // follows.
  assert.equal((await ask('taylor', kycTable.getKYCStatus)).data.status, 'FAILED');
  assert.equal((await ask('taylor', kycTable.postKYCCheck)).status, 409);
  await sendPhotos();
  assert.equal((await ask('taylor', kycTable.postKYCCheck)).status, 204);
});

// A review needs two waits of two reads each, which is why its list has four entries and the
// others end sooner.
for (const [decision, expected] of Object.entries({
  Approved: ['IN_PROGRESS', 'APPROVED'],
  InReview: ['IN_PROGRESS', 'IN_REVIEW', 'IN_REVIEW', 'APPROVED'],
  Declined: ['IN_PROGRESS', 'DECLINED', 'DECLINED'],
})) {
  test(`the decision ${decision} comes after a wait, and opens no credit account yet`, async () => {
    setFinancialSwitches(world(), { decision });
    await createCard('UNSECURED');
    await submit('camille', 'credit');
    assert.deepEqual(await read('camille', 'credit', expected.length), expected);
    assert.equal(await accountOf('camille', 'credit'), undefined);
    // A submitted application blocks a different card under all three of these decisions.
    assert.equal((await createCard('SECURED')).status, 409);
  });
}

for (const [hardCheck, decision, accountStatus] of [
  ['Completed', 'APPROVED', 'PENDING'],
  ['Failed', 'DECLINED', undefined],
]) {
  test(`the hard check withholds the approval, and ends as ${hardCheck}`, async () => {
    setFinancialSwitches(world(), { hardCheck });
    await createCard('UNSECURED');
    await submit('camille', 'credit');
    // Two reads bring the first approval; once the disclosure is accepted, the application falls
    // back to IN_PROGRESS until the hard check ends.
    await read('camille', 'credit', 2);
    await acceptDisclosure();
    assert.deepEqual(await read('camille', 'credit', 2), ['IN_PROGRESS', decision]);
    assert.equal((await accountOf('camille', 'credit'))?.status, accountStatus);
  });
}

test('the secured card that is offered instead opens with the deposit as its limit', async () => {
  setFinancialSwitches(world(), { decision: 'DeclinedRouteToSecured' });
  await createCard('UNSECURED');
  await submit('camille', 'credit');
  assert.deepEqual(await read('camille', 'credit', 2), ['IN_PROGRESS', 'DECLINED_ROUTE_TO_SECURED']);
  await createCard('SECURED');
  await acceptDisclosure();
  // The approval is there at the first read and without a second submission, since the offer
  // counts as a check already passed.
  assert.deepEqual(await read('camille', 'credit', 2), ['APPROVED', 'APPROVED']);
  assert.equal(await accountOf('camille', 'credit'), undefined);

  // The deposit of 50,000 cents, or 500 dollars, becomes the credit limit. Starting again straight
  // after the first time is refused.
  const fund = () => startSecuredFunding(world(), seededUser(world(), 'camille'), 50_000);
  fund();
  assert.throws(fund, { status: 409 });
  await read('camille', 'credit', 2);
  assert.partialDeepStrictEqual(await accountOf('camille', 'credit'), {
    subAccountType: 'SECURED',
    creditLimitCents: 50_000,
    annualInterestRate: 25.99,
  });
});

test('answers are checked, and those about an earlier job are dropped', async () => {
  const save = async (body: object) => (await ask('camille', kycTable.patchKycApplication, { body })).status;
  assert.equal(await save({ firstName: 'Eve' }), 400);
  // Half a cent is refused, and the valid RETIRED beside it isn't saved either: the employer is
  // still there afterwards.
  assert.equal(await save({ employmentStatus: 'RETIRED', yearlyIncome: cad(0.5) }), 400);
  assert.equal((await ask('camille', kycTable.getKYCApplication)).data.employerName, 'Harbour Books');
  assert.equal(await save({ employmentStatus: 'RETIRED' }), 204);
  const { data } = await ask('camille', kycTable.getKYCApplication);
  assert.deepEqual(
    [data.employmentStatus, data.employerName, data.province, data.country],
    ['RETIRED', undefined, 'QC', 'CA'],
  );
});

test('the address search opens a block of apartments and names the province', async () => {
  const find = async (query: Record<string, string>) =>
    (await ask('taylor', kycTable.findAddresses, { query })).data.items;
  // A house number ending in 00 is a block, so this result is a group whose id opens into units.
  const [block] = await find({ text: '100 king toronto' });
  assert.equal(block.description, 'Toronto, ON - 6 Addresses');
  const [unit] = await find({ groupId: block.id });
  const { data } = await ask('taylor', kycTable.retrieveAddress, { params: { id: unit.id } });
  assert.deepEqual(data, {
    ...home,
    buildingNumber: '100',
    unitNumber: '101',
    province: 'Ontario',
    country: 'CA',
  });
  assert.deepEqual(await find({ text: '12 nowhere' }), []);
});
