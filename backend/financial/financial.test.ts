/*
 * Checks the rules that hold across the financial server: who may ask, how the ledger limits
 * money, how repeated requests are recognised, and how the sign-in pool and sign-up steps work
 * together. Most checks go through the endpoint tables with `ask`, the pool is called by its own
 * actions, and `world()` reaches the state behind both. Tests reuse the same guests and the same
 * request id, so each one counts on starting from a freshly seeded bank.
 */
import { describe, it } from 'node:test';
import { expect } from 'expect';
import { accountTable } from '../../src/vq-fs-app/api/table/banking/accounts.ts';
import { cardTable, type ReissueRequest } from '../../src/vq-fs-app/api/table/banking/cards.ts';
import { agreementTable } from '../../src/vq-fs-app/api/table/customer/agreement.ts';
import { consentTable } from '../../src/vq-fs-app/api/table/customer/consent.ts';
import { customerTable } from '../../src/vq-fs-app/api/table/customer/customer.ts';
import { notificationTable } from '../../src/vq-fs-app/api/table/customer/notification.ts';
import { profileTable } from '../../src/vq-fs-app/api/table/customer/profile.ts';
import { PHONE_TAKEN, userTable } from '../../src/vq-fs-app/api/table/customer/user.ts';
import { requestTable } from '../../src/vq-fs-app/api/table/endpoint.ts';
import { postJson } from '../servers/postJson.ts';
import { openAccount } from './accounts/accounts.ts';
import { bankOf } from './frame/bank.ts';
import { OUTSIDE } from './frame/ledger.ts';
import { notify } from './members/notifications.ts';
import { SIGN_UP_CONSENTS } from './members/profiles.ts';
import { MONEY_GUESTS, SEEDED_PASSWORD } from './members/seededGuests.ts';
import { seededUser } from './members/seedMembers.ts';
import { setUpBank, tokensOf } from './testBank.ts';

const { ask, world } = setUpBank();

const address = {
  buildingNumber: '8',
  street: 'Rue Peel',
  city: 'Montréal',
  province: 'QC',
  postalCode: 'H3C 0L8',
};
/**
 * Takes the first message in the outbox, which the tests rely on being the one just sent. Read it
 * before asking for another code.
 */
const lastCode = () => world().outbox.messages[0].code;

describe('who may ask', () => {
  it('wants both tokens, of one person', async () => {
    const camille = tokensOf(world(), MONEY_GUESTS.camille);
    // The headers given here replace the good ones that `ask` sends, and an empty string takes a
    // token away. A host token can't stand in for the financial one, hence 401. In the last case
    // both tokens are genuine but belong to two people, hence 403.
    const cases: [Record<string, string>, number][] = [
      [{}, 200],
      [{ 'vq-auth-token': '' }, 401],
      [{ authorization: '' }, 401],
      [{ authorization: `Bearer ${tokensOf(world(), MONEY_GUESTS.robin).hostToken}` }, 401],
      [{ authorization: `Bearer ${camille.fsToken}` }, 403],
    ];
    for (const [headers, status] of cases) {
      expect((await ask('robin', accountTable.getAccountsNoFilter, { headers })).status).toBe(status);
    }
  });

  it('refuses a frozen customer with the flag', async () => {
    expect(await ask('frankie', userTable.getUser)).toMatchObject({
      status: 403,
      data: { isAllowedFlag: false, customerFlag: 'FROZEN' },
    });
  });

  it("shows nobody another customer's things", async () => {
    const id = notify(seededUser(world(), 'robin'), { source: 'send', message: 'Hello' });
    // One set of parameters serves all the requests below, and each path takes the names it needs.
    const params = {
      id,
      accountType: 'deposit',
      accountId: 'robin-everyday',
      cardId: 'robin-everyday-card',
      purpose: 'image',
    };
    // The image token is issued to Robin. Camille presents the same token below and still gets
    // 404, so holding it isn't enough.
    const { token } = (await ask('robin', cardTable.getCardToken, { params })).data;
    for (const [guest, status] of [
      ['robin', 200],
      ['camille', 404],
    ] as const) {
      const answers = await Promise.all([
        ask(guest, accountTable.getDepositAccount, { params }),
        ask(guest, cardTable.getCards, { params }),
        ask(guest, cardTable.getCardToken, { params }),
        ask(guest, cardTable.getCardImage, { body: { token, build: 'DEVELOPMENT' } }),
        ask(guest, notificationTable.getNotification, { params }),
      ]);
      expect(answers.map((answer) => answer.status)).toEqual(Array(5).fill(status));
    }
  });
});

describe('the ledger', () => {
  const spend = { to: OUTSIDE.merchants, kind: 'spend', description: 'Coffee' };

  it('keeps an account within its money or its limit, counting what is pending', () => {
    const bank = bankOf(world());
    // With a limit of 1000, the 600 spent shows in the balance at once. The pending 300 leaves the
    // balance at -600 but lowers what is available to 1000 - 600 - 300 = 100.
    const { id: from } = openAccount(bank, seededUser(world(), 'taylor'), 'credit', {
      creditLimitCents: 1000,
    });
    bank.ledger.move({ ...spend, from, cents: 600 });
    bank.ledger.move({ ...spend, from, cents: 300, isPending: true });
    expect([bank.ledger.balanceOf(from), bank.ledger.availableIn(from)]).toEqual([-600, 100]);
    // 101 is one cent more than what is left. The others fail because an amount must be a positive
    // whole number of cents.
    for (const cents of [101, 0, -5, 0.5, Number.NaN]) {
      expect(() => bank.ledger.move({ ...spend, from, cents })).toThrow();
    }
    expect(() => bank.ledger.move({ ...spend, from, to: 'nowhere', cents: 1 })).toThrow('no such account');
  });

  it('adds up to nothing after all seeds', () => {
    const { accounts, ledger } = bankOf(world());
    // Each move takes from one account what it gives to another, so the sum is zero only when the
    // outside accounts are counted as well.
    const ids = [...accounts.map(({ id }) => id), ...Object.values(OUTSIDE)];
    expect(ids.reduce((sum, id) => sum + ledger.balanceOf(id), 0)).toBe(0);
  });
});

describe('request ids', () => {
  const body: ReissueRequest = {
    replaceReason: 'LOST',
    replaceNotes: '',
    lostAt: '',
    rush: false,
    shippingAddress: address,
  };
  // The request id is fixed, so every call is a copy of the first unless `changes` alters its
  // body.
  const reissue = (changes = {}) =>
    ask('robin', cardTable.reissueCard, {
      params: { cardId: 'robin-credit-card' },
      body: { ...body, ...changes },
      requestId: 'one',
    });
  const resolve = async (guest: 'robin' | 'camille' = 'robin') =>
    (await ask(guest, requestTable.resolveRequest, { params: { requestId: 'one' } })).data;
  const statuses = () =>
    bankOf(world()).cards.flatMap(({ accountId, status }) => (accountId === 'robin-credit' ? status : []));

  it('carries a request out once, and answers each copy alike', async () => {
    const [first, second] = await Promise.all([reissue(), reissue()]);
    expect(second).toEqual(first);
    // One reissue turns the single active card into these three entries. Had the copy been carried
    // out as well, the list would be longer.
    expect(statuses()).toEqual(['DEACTIVATED', 'ACTIVATED', 'PENDING_ACTIVATION']);
    // The id is already tied to the first body, so the same id with a different body is a conflict
    // and not a copy.
    expect((await reissue({ rush: true })).status).toBe(409);
  });

  it('tells its sender, and nobody else, what became of a lost answer', async () => {
    // The reissue is carried out but its answer is dropped, so the sender sees only a 504 and has
    // to ask what happened.
    world().disturbances.failNext({ server: 'financial', code: 'LOST_ANSWER' });
    expect((await reissue()).status).toBe(504);
    // Request ids belong to their sender: for Camille the same id was never used, and the answer
    // tells her nothing about Robin's.
    expect(await resolve('camille')).toEqual({ carriedOut: false });
    expect(await resolve()).toMatchObject({ carriedOut: true, answer: { status: 'PENDING_ACTIVATION' } });
  });

  it('refuses a request that arrives after it was given up', async () => {
    // Asking about an id that hasn't arrived also gives it up. A late request under it then gets
    // 409 and the card stays as it was, so the sender can rely on the first answer.
    expect(await resolve()).toEqual({ carriedOut: false });
    expect((await reissue()).status).toBe(409);
    expect(statuses()).toEqual(['ACTIVATED']);
  });
});

describe('the financial pool', () => {
  // The action is named in a header and not in the path. The parsed body is returned whatever the
  // status, so tests can read errors from `__type` and `message`.
  async function pool(action: string, body: object) {
    const answer = await postJson(
      `${world().servicesAddress}/user-pool`,
      { ClientId: 'financialclient', ...body },
      { 'x-amz-target': action },
    );
    return answer.json();
  }
  // The pool wants an id as its user name, not an email. A person has the same id in both pools,
  // so the host pool can supply it.
  const idOf = (email: string) => world().userPools.host.find(email)?.id;
  const signIn = (PASSWORD: string, email: string = MONEY_GUESTS.robin) =>
    pool('InitiateAuth', {
      AuthFlow: 'USER_PASSWORD_AUTH',
      AuthParameters: { USERNAME: idOf(email), PASSWORD },
    });
  // The claims are the second of a token's three dot-separated parts, in base64url. They are only
  // decoded here, without checking the signature.
  const claimsOf = (token: string) => JSON.parse(Buffer.from(token.split('.')[1], 'base64url').toString());

  it('locks after five wrong passwords, until a code has set a new one', async () => {
    for (let tries = 0; tries < 5; tries++)
      expect((await signIn('wrong')).message).toBe('Incorrect username or password.');
    // The sixth try uses the right password and is still refused, which shows that the lock comes
    // before the password check.
    expect((await signIn(SEEDED_PASSWORD)).message).toBe('Password attempts exceeded');

    const Username = idOf(MONEY_GUESTS.robin);
    expect((await pool('ForgotPassword', { Username })).CodeDeliveryDetails.Destination).toBe('+*******0123');
    const confirm = (ConfirmationCode = '') =>
      pool('ConfirmForgotPassword', { Username, ConfirmationCode, Password: 'another-one-3' });
    expect((await confirm('x')).__type).toBe('CodeMismatchException');
    await confirm(lastCode());
    // The reset lifts the lock as well as changing the password: the old one no longer works and
    // the new one signs in.
    expect((await signIn(SEEDED_PASSWORD)).__type).toBe('NotAuthorizedException');
    expect(await signIn('another-one-3')).toHaveProperty('AuthenticationResult.AccessToken');
  });

  it('lets nobody vouch for their own phone number', async () => {
    // The access token is valid and Robin's own, so the refusal concerns the attribute and not the
    // caller.
    const { fsToken: AccessToken } = tokensOf(world(), MONEY_GUESTS.robin);
    const UserAttributes = [{ Name: 'phone_number', Value: '+15145550142' }];
    expect((await pool('UpdateUserAttributes', { AccessToken, UserAttributes })).__type).toBe(
      'NotAuthorizedException',
    );
  });

  it('takes a guest from no account to a finished sign-up', async () => {
    // A token keeps the claims it was issued with, so each look signs in again to get a new one.
    const phoneClaims = async () =>
      claimsOf((await signIn('first-one-1', MONEY_GUESTS.morgan)).AuthenticationResult.IdToken);
    const askForCode = (phone: string) =>
      ask('morgan', userTable.requestVerificationCode, { body: { phone } });
    expect((await ask('morgan', userTable.getUser)).status).toBe(404);
    await ask('morgan', userTable.postSignUpFs, { body: { password: 'first-one-1' } });
    // The second sign-up must not replace the first password, and the sign-ins below still use
    // `first-one-1`.
    expect((await ask('morgan', userTable.postSignUpFs, { body: { password: 'second-one-2' } })).status).toBe(
      409,
    );

    expect((await askForCode('+12125550188')).status).toBe(422);
    expect((await askForCode('+14165550123')).data).toEqual({ message: PHONE_TAKEN });
    // Asking for a code already puts the number on the account, but as unverified. Only the code
    // sent to it makes it verified.
    await askForCode('+14165550199');
    expect(await phoneClaims()).toMatchObject({ phone_number: '+14165550199', phone_number_verified: false });
    const { fsToken: AccessToken } = tokensOf(world(), MONEY_GUESTS.morgan);
    await pool('VerifyUserAttribute', { AccessToken, AttributeName: 'phone_number', Code: lastCode() });
    // A further number is requested but not confirmed, and it must not push out the verified one.
    await askForCode('+14165550198');
    expect(await phoneClaims()).toMatchObject({ phone_number: '+14165550199', phone_number_verified: true });

    expect((await ask('morgan', profileTable.getProfile)).status).toBe(404);
    const { data: created } = await ask('morgan', profileTable.postCreateProfile, {
      body: { language: 'en' },
    });
    // Names are looked for, not values, so these fields must be absent altogether until the
    // agreements are accepted.
    expect(Object.keys(created).filter((name) => /kelmpayId|agreementConsent|Quebec/.test(name))).toEqual([]);
    // A profile exists by now, but changing it is refused until the sign-up consents are given.
    expect((await ask('morgan', profileTable.patchProfile, { body: { alias: 'Robin' } })).status).toBe(409);
    const consents = SIGN_UP_CONSENTS.map((name) => ({ name, type: 'EXPLICIT', action: 'GRANT' }) as const);
    await ask('morgan', consentTable.postConsent, { body: { consents } });
    expect((await ask('morgan', profileTable.getProfile)).data).toMatchObject({
      agreementConsent: true,
      kelmpayId: expect.any(String),
    });
  });
});

it('takes only a whole address, and knows a Quebec customer by it', async () => {
  const move = (currentAddress: object) =>
    ask('robin', customerTable.patchCustomer, { body: { currentAddress } });
  // An empty street makes the whole address invalid. The complete one is accepted, and its
  // province QC sets `isQuebecUser`.
  expect((await move({ ...address, street: '' })).status).toBe(400);
  expect((await move(address)).data).toMatchObject({ isQuebecUser: true, currentAddress: address });
});

it('lists each agreement as a PDF in both languages', async () => {
  const { data } = await ask('robin', agreementTable.getAgreement, {
    query: { types: 'CREDIT_CARDHOLDER_DISCLOSURE' },
  });
  expect(data.list.map(({ language }) => language)).toEqual(['EN', 'FR']);
  // The file must begin with the PDF mark and end with the closing one, apart from trailing white
  // space. The `s` flag lets the dot cross line breaks.
  for (const { agreementUrl } of data.list)
    expect(await (await fetch(agreementUrl)).text()).toMatch(/^%PDF-.*%%EOF\s*$/s);
});
