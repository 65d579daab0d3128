/*
 * Plays whole journeys against a running backend, sending the app's generated operations over
 * HTTP. `phone` stands for a device with or without a token: its `read` gives the data of an
 * answer and its `refusal` the details of the first error. The tests move the world's clock
 * instead of waiting, which is how tills, couriers and expiring codes get their turn. Besides the
 * answers they look into `backend.world`, to see balances and points, and to make things fail.
 */
import { after, before, beforeEach, describe, it } from 'node:test';
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { expect } from 'expect';
import { print } from 'graphql';
import * as Methods from '../../src/api/gateway/generated/payments.ts';
import * as Promotions from '../../src/api/gateway/generated/promotions.ts';
import * as Orders from '../../src/api/main/generated/orders.ts';
import * as Accounts from '../../src/api/main/generated/paymentAccounts.ts';
import * as Restaurants from '../../src/api/main/generated/restaurants.ts';
import type { CommitOrderInput, PriceOrderInput } from '../../src/api/main/generated/schema.ts';
import * as SignIn from '../../src/api/main/generated/signIn.ts';
import * as User from '../../src/api/main/generated/user.ts';
import * as Verification from '../../src/api/main/generated/verification.ts';
import { doughnutForPoints } from '../examples/town.ts';
import { vaultedMethod } from '../examples/vaultedCard.ts';
import { postJson } from '../servers/postJson.ts';
import { type Backend, startBackend } from '../start.ts';
import { findGuestByEmail } from '../world/guests.ts';
import { claimAtTill } from './loyalty/counter.ts';

let backend: Backend;
// One backend serves all the tests, so whatever a test leaves behind has to be undone by the reset
// below.
before(async () => {
  backend = await startBackend();
});
// Orders, points and request counts of one test must not reach the next. The hour is set after the
// reset, so it holds whatever the reset does to the clock; at nine, breakfast can be ordered.
beforeEach(() => {
  backend.world.reset();
  backend.world.clock.setHour(9);
});
after(() => backend.stop());

const ROBIN = 'robin@example.com';
const SECOND = 1000;
const MINUTE = 60 * SECOND;

interface Challenge {
  email: string;
  sessionId: string;
  code: string;
}

/**
 * The last step of signing in, which trades a challenge for the id token that the servers take as
 * bearer. It serves the shortcut below as well as the challenges that the API returns.
 */
const enter = ({ email, sessionId, code }: Challenge) =>
  backend.world.userPools.host.answerChallenge(sessionId, email, code).idToken;

/**
 * Takes the session and the token straight from the user pool. Tests about other things thus need
 * no message from the outbox and use up none of the allowed code requests.
 */
function signInAs(email: string) {
  const { host } = backend.world.userPools;
  return enter({ email, sessionId: host.startChallenge(email), code: host.issueSignInToken(email) });
}

/** A guest's phone, or a visitor's without a token. */
const phone = (token?: string, server: 'main' | 'gateway' = 'main') => {
  // Returns the data and the errors side by side, since a GraphQL answer carries both in its body.
  // The two functions below decide which of them the test wanted.
  const ask = async <Data, Variables>(document: TypedDocumentNode<Data, Variables>, variables: Variables) => {
    const query = { query: print(document), variables };
    const headers = token ? { authorization: `Bearer ${token}` } : undefined;
    const answer = await postJson(`${backend.addresses[server]}/graphql`, query, headers);
    return (await answer.json()) as { data: Data; errors?: { message: string; extensions: object }[] };
  };
  return {
    // Throws on any error, so a journey stops at the step that failed. A bare `read` without an
    // `expect` is therefore a check in itself.
    read: async <Data, Variables>(document: TypedDocumentNode<Data, Variables>, variables: Variables) => {
      const { data, errors } = await ask(document, variables);
      if (errors) throw new Error(JSON.stringify(errors));
      return data;
    },
    // Gives undefined when the request went through, so `toBeUndefined` on a refusal means
    // success. Codes and statuses are compared rather than the wording of messages.
    refusal: async <Data, Variables>(document: TypedDocumentNode<Data, Variables>, variables: Variables) =>
      (await ask(document, variables)).errors?.[0]?.extensions,
  };
};
type Phone = ReturnType<typeof phone>;

/**
 * The base of the orders below. Other tests rely on its values: a reward is applied to the line id
 * `coffee`, and the store `101001` is the one that goes offline.
 */
const breakfast: PriceOrderInput = {
  storeId: '101001',
  serviceMode: 'TAKEOUT',
  cartEntries: [
    { lineId: 'coffee', sanityId: 'house-coffee-medium', type: 'Item', name: 'Coffee', quantity: 1 },
    { lineId: 'muffin', sanityId: 'maple-bacon-muffin', type: 'Item', name: 'Muffin', quantity: 2, price: 1 },
  ],
};

/**
 * The fields of `input` replace those of `breakfast` whole, so new cart entries would not be
 * merged with the old. The clock moves on by a second before the id is returned, so a commit never
 * falls in the same moment as its price.
 */
async function price(robin: Phone, input: Partial<PriceOrderInput> = {}, delivery?: object) {
  const variables = { input: { ...breakfast, ...input }, delivery } as Orders.PriceOrderMutationVariables;
  const { priceOrder } = await robin.read(Orders.PriceOrderDocument, variables);
  backend.world.clock.advance(SECOND);
  return priceOrder.orxOrderId;
}

/**
 * Pays by Visa unless told otherwise. Tests that watch a balance pass `robin-kelm-card` instead.
 */
const commit = (orxOrderId: string, input: Partial<CommitOrderInput> = {}) => ({
  input: { orxOrderId, fdAccountId: 'robin-visa', ...input },
});

const readOrder = async (robin: Phone, orxOrderId: string) =>
  (await robin.read(Orders.GetOrderDocument, { orxOrderId })).order;

describe('an order', () => {
  it('goes from its price to the counter, paid once and worth points', async () => {
    const robin = phone(signInAs(ROBIN));
    const pointsBefore = backend.world.guests[0]?.loyaltyCard.points ?? 0;
    const id = await price(robin);
    expect(await readOrder(robin, id)).toMatchObject({ status: 'PRICE_SUCCESSFUL', delivery: null });

    const variables = commit(id, { fdAccountId: 'robin-kelm-card' });
    const { commitOrder } = await robin.read(Orders.CommitOrderDocument, variables);
    // The same commit is sent again, as a phone might do after a lost answer. It has to be
    // accepted without a second payment.
    await robin.read(Orders.CommitOrderDocument, variables);
    expect(commitOrder.status).toBe('INSERT_REQUESTED');
    const order = await readOrder(robin, id);
    // The card starts with 2500 cents, so one payment leaves 2500 less the total. A second payment
    // would take the total off twice and fail here.
    expect(backend.world.guests[0]?.wallet.kelmCards[0]?.balance).toBe(2500 - (order?.cart.totalCents ?? 0));

    // Two seconds take the order from `INSERT_REQUESTED` to `INSERT_SUCCESSFUL`, and by then the
    // points have been added.
    backend.world.clock.advance(2 * SECOND);
    const inserted = await readOrder(robin, id);
    expect(inserted?.status).toBe('INSERT_SUCCESSFUL');
    // Without a loyalty transaction the sum becomes `NaN`, which equals no number of points, so
    // the test fails instead of comparing with zero points earned.
    expect(backend.world.guests[0]?.loyaltyCard.points).toBe(
      pointsBefore + (inserted?.loyaltyTransaction?.pointsEarned ?? Number.NaN),
    );
  });

  // What counts is the time at which the order is to be made, not the time of the commit: 11:00
  // and 45 minutes gives 11:45, too late for breakfast, while 4:00 and 75 minutes gives 5:15,
  // which is in time.
  for (const [what, hour, minutesLater, status] of [
    ['breakfast in the afternoon', 14, 0, 'VALIDATION_ERROR'],
    ['breakfast for after its end', 11, 45, 'VALIDATION_ERROR'],
    ['breakfast for after its start', 4, 75, 'INSERT_REQUESTED'],
  ] as const) {
    it(`ends in ${status} for ${what}`, async () => {
      const robin = phone(signInAs(ROBIN));
      backend.world.clock.setHour(hour);
      // Pricing succeeds at any of these hours. The commit does the refusing, and does so by the
      // order's status, not by an error, which is why `read` fits here.
      const variables = commit(await price(robin), { fireOrderIn: minutesLater * 60 });
      expect((await robin.read(Orders.CommitOrderDocument, variables)).commitOrder.status).toBe(status);
    });
  }

  it('is delivered to an address in the store’s town, with the tip of the last moment', async () => {
    const robin = phone(signInAs(ROBIN));
    const dropoff = {
      addressLine1: '25 Portland Street',
      city: 'Toronto',
      zip: 'M5V 2M9',
      phoneNumber: '+14165550123',
    };
    const id = await price(robin, { serviceMode: 'DELIVERY' }, { dropoff, tipCents: 100 });
    const priced = await readOrder(robin, id);
    expect(priced?.delivery?.status).toBe('QUOTE_SUCCESSFUL');

    // The tip rises from 100 at the price to 300 at the commit, and `shouldSave` asks for the
    // address to be kept.
    const delivery = { tipCents: 300, dropoff, shouldSave: true };
    await robin.read(Orders.CommitOrderDocument, { ...commit(id), delivery });
    // The new address goes in front of the one the guest already had. `toMatchObject` also
    // compares the length of an array, so an address saved twice would fail.
    expect(backend.world.guests[0]?.details.deliveryAddresses).toMatchObject([
      dropoff,
      { addressLine2: '4' },
    ]);
    // Seven minutes after the commit the courier has the order; nine more, sixteen in all, and it
    // has been dropped off.
    backend.world.clock.advance(7 * MINUTE);
    const onTheWay = await readOrder(robin, id);
    expect(onTheWay?.delivery?.status).toBe('ORDER_PICKED_UP');
    // The total grows by the difference between the tips, 300 − 100 = 200, which shows that the
    // later tip replaces the earlier one and is not added to it.
    expect(onTheWay?.cart.totalCents).toBe((priced?.cart.totalCents ?? 0) + 200);
    backend.world.clock.advance(9 * MINUTE);
    expect((await readOrder(robin, id))?.delivery?.status).toBe('ORDER_DROPPED_OFF');
  });

  it('can be started at once while the kitchen waits, but not later', async () => {
    const robin = phone(signInAs(ROBIN));
    const id = await price(robin);
    // The kitchen is to start in 1800 seconds. After one minute it is still waiting, so the start
    // can be brought forward to now.
    await robin.read(Orders.CommitOrderDocument, commit(id, { fireOrderIn: 1800 }));
    backend.world.clock.advance(MINUTE);
    const now = { orxOrderId: id, timeInSeconds: 0 };

    const { fireOrder } = await robin.read(Orders.FireOrderDocument, now);
    expect(fireOrder).toMatchObject({ status: 'UPDATE_SUCCESSFUL', fireOrderIn: 0 });
    // The same request is refused the second time, because the first has already started the
    // order.
    expect(await robin.refusal(Orders.FireOrderDocument, now)).toMatchObject({ code: 'BAD_USER_INPUT' });
  });

  it('is refused when it follows another too soon, unless the guest means it', async () => {
    const robin = phone(signInAs(ROBIN));
    await robin.read(Orders.CommitOrderDocument, commit(await price(robin)));
    const second = await price(robin);

    // Pricing a second order is allowed at once; only its commit is refused. The refusal leaves
    // the order open, so the same id can be committed below with `skipCoolingPeriod`.
    const refusal = await robin.refusal(Orders.CommitOrderDocument, commit(second));
    expect(refusal).toEqual({ code: 'COMMIT_ORDER_COOLING_PERIOD', statusCode: 409 });
    await robin.read(Orders.CommitOrderDocument, commit(second, { skipCoolingPeriod: true }));
  });

  // Each mishap is a function because it must happen inside its test. At the time this list is
  // built there is no backend yet, and the reset before each test would undo the change.
  const mishaps: [why: string, happen: () => void, status: string][] = [
    ['the store has gone offline', () => backend.world.offlineStores.add('101001'), 'VALIDATION_ERROR'],
    [
      'the till fails',
      () => backend.world.books.orders.failures.push({ status: 'INSERT_ERROR' }),
      'INSERT_ERROR',
    ],
  ];
  for (const [why, happen, status] of mishaps) {
    it(`fails when ${why}`, async () => {
      const robin = phone(signInAs(ROBIN));
      const id = await price(robin);
      // Falls between price and commit, so the order was priced in good order and fails only
      // afterwards. In either case no points may be booked.
      happen();
      await robin.read(Orders.CommitOrderDocument, commit(id));
      backend.world.clock.advance(2 * SECOND);
      expect(await readOrder(robin, id)).toMatchObject({ status, loyaltyTransaction: null });
    });
  }

  it('that fails after its payment gives back the money and the points', async () => {
    const robin = phone(signInAs(ROBIN));
    const [guest] = backend.world.guests;
    // A deep copy, because the card and the points are changed in place. Plain references would be
    // compared with themselves at the end and always be equal.
    const before = structuredClone([guest.wallet.kelmCards, guest.loyaltyCard, guest.loyalty]);
    const id = await price(robin, {
      rewardsApplied: [{ rewardId: 'engine-tier-coffee', cartId: 'coffee', timesApplied: 1 }],
    });
    // `isLate` lets the order fail after it has been paid for. Without it there might be nothing
    // to give back.
    backend.world.books.orders.failures.push({ status: 'INSERT_ERROR', isLate: true });
    await robin.read(Orders.CommitOrderDocument, commit(id, { fdAccountId: 'robin-kelm-card' }));
    // Shows that the points really were taken. Otherwise the comparison at the end would also hold
    // for an order that never touched them.
    expect(guest.loyaltyCard.transactions[0]?.pointsUsed).toBeGreaterThan(0);
    backend.world.clock.advance(2 * SECOND);
    expect(await readOrder(robin, id)).toMatchObject({ status: 'INSERT_ERROR', loyaltyTransaction: null });
    expect([guest.wallet.kelmCards, guest.loyaltyCard, guest.loyalty]).toEqual(before);
  });

  it('is nobody else’s business', async () => {
    const id = await price(phone(signInAs(ROBIN)));
    const variables = { orxOrderId: id };
    const camille = phone(signInAs('camille@example.com'));
    // Another guest gets the same 404 as for an order that does not exist, while a visitor is
    // asked to sign in with a 401.
    expect(await camille.refusal(Orders.GetOrderDocument, variables)).toMatchObject({ statusCode: 404 });
    expect(await phone().refusal(Orders.GetOrderDocument, variables)).toMatchObject({ statusCode: 401 });
  });
});

describe('signing in', () => {
  // The newest message stands first in the outbox. This is a function so that each call looks
  // again, after the latest request.
  const lastMessage = () => backend.world.outbox.messages[0];

  // Neither address is written as in the account: one has a space and capitals, the other brackets
  // and no country code. Both have to lead to the same guest.
  for (const input of [{ email: ' Robin@Example.com' }, { phoneNumber: '(416) 555-0123' }]) {
    it(`takes a code that went to the ${Object.keys(input)}`, async () => {
      const visitor = phone();
      const { createOtp } = await visitor.read(SignIn.CreateOtpDocument, { input });
      const answer = { ...input, ...createOtp };
      const wrong = { input: { ...answer, otpCode: 'x' } };
      // A single wrong code must not end the session, since the same session id is used again for
      // the right one.
      expect(await visitor.refusal(SignIn.ValidateOtpDocument, wrong)).toMatchObject({ statusCode: 400 });

      // Sending again issues a new code under the old session. That is why `answer`, with the
      // session id from the first request, is still valid together with the code of the newest
      // message.
      await visitor.read(SignIn.ResendCurrentLoginOtpDocument, { input });
      const right = { input: { ...answer, otpCode: lastMessage()?.code ?? '' } };
      const { validateOtp } = await visitor.read(SignIn.ValidateOtpDocument, right);
      const { me } = await phone(enter(validateOtp)).read(User.GetMeDocument, {});
      expect(me.details.email).toBe(ROBIN);
    });
  }

  it('tells an unknown address and too many requests by their codes', async () => {
    const visitor = phone();
    const ask = (email: string) => visitor.refusal(SignIn.CreateOtpDocument, { input: { email } });
    expect(await ask('nobody@example.com')).toMatchObject({ code: 'AUTH_EMAIL_NOT_REGISTERED' });
    // The ten requests that are allowed within a minute go through, and the eleventh is refused.
    // The request for the unknown address does not count, as it fails before it is counted.
    for (let request = 0; request < 10; request += 1) expect(await ask(ROBIN)).toBeUndefined();
    expect(await ask(ROBIN)).toMatchObject({ statusCode: 429 });
  });

  it('follows a sign-up, whose address a link verifies', async () => {
    const visitor = phone();
    const input = { email: 'nell@example.com', name: 'Nell Ward', country: 'CAN' as const };
    const { signUp } = await visitor.read(SignIn.SignUpDocument, { input });
    const again = await visitor.refusal(SignIn.SignUpDocument, { input });
    expect(again).toMatchObject({ code: 'AUTH_EMAIL_ALREADY_EXIST' });

    // Opens a link as the app would: the token is exchanged for a challenge, and the challenge for
    // a signed-in phone.
    const open = async (jwt: string) => {
      const link = { input: { email: input.email, jwt } };
      const { validateSignInLink } = await visitor.read(SignIn.ValidateSignInLinkDocument, link);
      return phone(enter(validateSignInLink));
    };
    // The token returned by the sign-up signs the guest in but leaves the address unverified,
    // since it never went through the mailbox.
    const nell = await open(signUp.jwt);
    expect((await nell.read(User.GetMeDocument, {})).me.details.emailVerified).toBe(false);

    await nell.read(Verification.ResendVerificationEmailDocument, { input: {} });
    // The token is taken out of the mailed link. It is this one that turns `emailVerified` to
    // true.
    const mailed = new URL(lastMessage()?.link ?? '').searchParams.get('token') ?? '';
    const verified = await open(mailed);
    expect((await verified.read(User.GetMeDocument, {})).me.details.emailVerified).toBe(true);
  });

  it('keeps one guest from signing in with the session of another', async () => {
    const { createOtp } = await phone().read(SignIn.CreateOtpDocument, { input: { email: ROBIN } });
    const camille = phone(signInAs('camille@example.com'));
    // The second guest asks for a phone code and names the session that was opened for the first
    // guest's sign-in. The code reaches the second guest, but it belongs to a session whose key
    // contains that guest's own id, so it does not fit the sign-in session.
    await camille.read(Verification.SendPhoneVerificationDocument, { input: createOtp });
    const otpCode = lastMessage()?.code ?? '';
    const stolen = { input: { ...createOtp, otpCode } };
    expect(await camille.refusal(SignIn.ValidateOtpDocument, stolen)).toMatchObject({ statusCode: 400 });
  });
});

describe('the gateway', () => {
  it('answers what the main API answers', async () => {
    const variables = { storeId: '101001' };
    const answers = await Promise.all([
      phone().read(Restaurants.GetRestaurantDocument, variables),
      phone(undefined, 'gateway').read(Restaurants.GetRestaurantDocument, variables),
    ]);
    // Looks at the content of one answer first, so that the comparison after it is known to be
    // about a real restaurant.
    expect(answers[0]).toMatchObject({
      restaurant: { available: true, deliveryHours: { thrOpen: '00:00:00' } },
    });
    expect(answers[1]).toEqual(answers[0]);
  });

  it('adds a card with each of its three answers, and refuses a declined one', async () => {
    const robin = phone(signInAs(ROBIN), 'gateway');
    // The last four digits decide the answer: 1111 is stored at once, 0044 returns content for an
    // iframe, 0051 returns a challenge and 0002 is declined.
    const add = (last4: string) => ({ input: vaultedMethod(backend.world, last4, 'mastercard') });
    const answer = async (last4: string) =>
      (await robin.read(Methods.AddPaymentMethodDocument, add(last4))).addPaymentMethod;

    expect(await answer('1111')).toMatchObject({ storedPaymentMethod: { brand: 'MC', last4: '1111' } });
    expect(await answer('0044')).toMatchObject({ iFrameContent: expect.any(String) });
    const challenge = await answer('0051');
    const { transactionId } = challenge as { transactionId: string };
    const resumed = { input: { transactionId, challengeResponse: 'yes' } };
    // The card with a challenge is stored only by this second call, which refers to the first by
    // its `transactionId`.
    await robin.read(Methods.ResumeAddPaymentMethodDocument, resumed);
    expect(await robin.refusal(Methods.AddPaymentMethodDocument, add('0002'))).toMatchObject({
      code: 'PAYMENTS_DECLINED_ERROR',
    });
    // The input is made while the vault still knows its nonce, and the nonces are cleared before
    // it is sent. The card number is the one that was accepted above, so only the missing nonce
    // can be the reason for the refusal.
    const forged = add('1111');
    backend.world.books.payments.vault.nonces.clear();
    expect(await robin.refusal(Methods.AddPaymentMethodDocument, forged)).toMatchObject({
      code: 'PAYMENTS_DETAILS_ERROR',
    });
    const { storedPaymentMethods } = await robin.read(Methods.StoredPaymentMethodsDocument, {});
    // The guest may have other methods as well, so the list only has to contain these two. Not
    // every kind of method has a `last4`, hence the test with `in`.
    expect(storedPaymentMethods.map((method) => 'last4' in method && method.last4)).toEqual(
      expect.arrayContaining(['1111', '0051']),
    );
  });

  it('takes a promo code once, and the next price knows it', async () => {
    const robin = phone(signInAs(ROBIN), 'gateway');
    const code = { code: 'welcome10', cognitoId: backend.world.guests[0]?.id ?? '' };
    const { redeemPromoCode } = await robin.read(Promotions.PromotionRedeemPromoCodeDocument, code);
    // A used code is not an error: the answer carries `isRedeemed` and a reason, so `read` does
    // not throw.
    const again = await robin.read(Promotions.PromotionRedeemPromoCodeDocument, code);
    expect([redeemPromoCode.isRedeemed, again.redeemPromoCode.reason]).toEqual([true, 'REDEEMED_CODE']);

    // The phone talks to the gateway here, which prices orders as the main API does. The offer id
    // from the redemption is what ties the discount to the order.
    const id = await price(robin, { appliedOffers: [{ id: redeemPromoCode.offerId }] });
    const order = await readOrder(robin, id);
    expect(order?.cart.discounts).toEqual([{ name: 'COMBO_AND_OFFER_DISCOUNTS', value: expect.any(Number) }]);
  });
});

describe('the counter', () => {
  it('claims a short code once, for its owner, and only while it counts', async () => {
    const robin = phone(signInAs(ROBIN), 'gateway');
    const { world } = backend;
    const { id: loyaltyId = '', loyaltyCard } = findGuestByEmail(world, ROBIN) ?? {};
    // One doughnut costs 300 points, as the claim below shows. The quantity is open so that nine
    // can be asked for, which is refused.
    const list = (quantity: number) => ({
      ostType: 'OTP' as const,
      loyaltyId,
      inRestaurantOrder: [{ ...doughnutForPoints, quantity }],
    });
    const create = Promotions.CreateOrderSelectionByTypeDocument;
    const newCode = async () => (await robin.read(create, list(1))).loyaltyCreateOrderSelectionByType.key;
    const lookUp = (key: string, asker = robin) =>
      asker.refusal(Promotions.OrderSelectionByTypeDocument, { ostType: 'OTP', key });
    const camille = phone(signInAs('camille@example.com'), 'gateway');
    const unknown = { code: 'HashSetNotFoundError' };

    // The list names the first guest's loyalty id, so a code for it cannot be made by anyone else.
    expect(await camille.refusal(create, list(1))).toMatchObject({ code: 'UNAUTHENTICATED' });
    expect(await robin.refusal(create, list(9))).toMatchObject({ code: 'LOYALTY_ERROR' });
    const old = await newCode();
    // For another guest the code looks just like one that does not exist.
    expect(await lookUp(old, camille)).toMatchObject(unknown);
    // Five minutes make an unused code too old, both for looking it up and for claiming it at the
    // till.
    world.clock.advance(5 * MINUTE);
    expect(await lookUp(old)).toMatchObject(unknown);
    expect(() => claimAtTill(world, old)).toThrow('too old');

    // The number is read after the first code has expired and before the second is made, so the
    // difference below comes from the second alone.
    const points = loyaltyCard?.points ?? 0;
    const key = await newCode();
    claimAtTill(world, key);
    expect(() => claimAtTill(world, key)).toThrow('used');
    // The second claim threw, so the points have gone down by 300 just once. `loyaltyCard` is the
    // guest's own object, which is why it shows the new number.
    expect(loyaltyCard?.points).toBe(points - 300);
    // A claimed code can still be looked up after ten minutes, although an unclaimed one is gone
    // after five.
    world.clock.advance(10 * MINUTE);
    expect(await lookUp(key)).toBeUndefined();
  });
});

describe('a KelmCard', () => {
  const card = 'robin-kelm-card';

  it('takes over a gift card and a reload, up to its limit', async () => {
    const robin = phone(signInAs(ROBIN));
    const merge = { input: { destinationFdAccountId: card, sourceCardNumber: '6006 0000 0000 0013' } };
    const { prepaidsMerge } = await robin.read(Accounts.PrepaidsMergeDocument, merge);
    // The card's 2500 cents and the gift card's 2500 make 5000.
    expect(prepaidsMerge.currentBalance).toBe(5000);

    const reload = (fundValue: number) => ({
      input: { fdAccountId: 'robin-visa', prepaidFdAccountId: card, fundValue },
    });
    const { prepaidsReload } = await robin.read(Accounts.PrepaidsReloadDocument, reload(5000));
    // A reload of 5000 takes the card to exactly 10,000, which is still allowed. One cent more is
    // refused, so this is the limit.
    expect(prepaidsReload.currentBalance).toBe(10_000);
    expect(await robin.refusal(Accounts.PrepaidsReloadDocument, reload(1))).toMatchObject({
      statusCode: 400,
    });
    // The gift card was emptied by the first merge. The refusal names that as the reason, even
    // though the card is now full as well.
    expect(await robin.refusal(Accounts.PrepaidsMergeDocument, merge)).toMatchObject({
      code: 'VOUCHER_USED',
    });
  });
});
