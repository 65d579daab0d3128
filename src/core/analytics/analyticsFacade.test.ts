/*
 * Runs the real facade with just two things replaced: the collector, whose records land in
 * `mockSent`, and `requestJson`, whose calls stand for the identity requests. Each test calls the
 * facade as a screen would and then reads those two lists, or the purchase logger. A facade brings
 * its own memory, but the current user is kept outside it, so the setup signs out before each
 * test. Calls that wait for the user need `settle()` before their results can be read, while
 * commerce calls can be checked at once.
 */
import { HttpError, requestJson } from '@/platform/services/http';
import { settings } from '../config/settings';
import { StorageKeys } from '../storage/storageKeys';
import WebLocalStorage from '../storage/webLocalStorage';
import { createAnalyticsFacade, createAnalyticsMemory } from './analyticsFacade';
import { CustomEventNames, EventTypes, LOG_EVENT_CUSTOM_ATTRIBUTES_MAX_COUNT } from './eventVocabulary';

/**
 * One record as the collector received it, plus the service it was sent to. The index signature
 * lets through details that belong to some kinds only, such as `action`, `products` or `userId`.
 */
interface Sent {
  service: string;
  kind: string;
  name?: string;
  key?: string;
  value?: unknown;
  attributes?: Record<string, unknown>;
  [detail: string]: unknown;
}

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory refer to outer variables
 * whose names start with `mock`, so the prefix has to stay. The array is touched only inside
 * `send`, which runs after it has been created.
 */
const mockSent: Sent[] = [];
jest.mock('@/platform/services/collector', () => ({
  // Analytics and marketing share one list, so a test can check the order across both. `service`
  // is spread last, so it wins over a field of that name in the record.
  createCollector: (service: string) => ({
    send: (record: Sent) => mockSent.push({ ...record, service }),
  }),
}));
// Everything but `requestJson` stays real, so the `HttpError` that a test throws is the same class
// that the code under test imports.
jest.mock('@/platform/services/http', () => ({
  ...jest.requireActual('@/platform/services/http'),
  requestJson: jest.fn(),
}));

settings.services = { analytics: 'http://analytics' };
const askService = jest.mocked(requestJson);
const purchaseLogger = { event: jest.fn() };
/**
 * New memory for each facade, so universal attributes, campaign and a pending sign-up do not leak
 * from one test into the next.
 */
const createFacade = () =>
  createAnalyticsFacade({
    memory: createAnalyticsMemory(),
    flags: { enableOffersRefresh: true },
    locale: 'fr-CA',
    logger: purchaseLogger,
  });
let facade = createFacade();

/** Lets everything that waits for an answer run. */
const settle = async () => {
  // Each turn lets one round of waiting promise callbacks run; 50 just has to exceed the longest
  // chain of awaits. Timers do not move here, so a second try that waits on a timer stays pending
  // until `jest.runAllTimers()`.
  for (let turn = 0; turn < 50; turn++) await Promise.resolve();
};
const ofKind = (kind: string) =>
  mockSent.filter((record) => record.service === 'analytics' && record.kind === kind);
/**
 * A request body is a list of operations, so the bodies of all calls are flattened into one list
 * of pairs in the order of sending.
 */
const getIdentityCalls = () =>
  askService.mock.calls
    .flatMap(([, request]) => request?.body as { operation: string; identities: object }[])
    .map(({ operation, identities }) => [operation, identities]);

const ann = { email: 'ann@example.com', customerid: 'us-east-1:ann' };

// `mockReset` also drops answers set by an earlier test, such as a lasting rejection, which
// `mockClear` would keep. The sign-out must settle before the lists are emptied, or its request
// would be counted in the test that follows.
beforeEach(async () => {
  jest.useFakeTimers();
  askService.mockReset();
  facade = createFacade();
  facade.logout();
  await settle();
  askService.mockClear();
  mockSent.splice(0);
});
afterEach(() => jest.useRealTimers());

describe('custom events', () => {
  test('carry who, where and when, whatever the caller says', async () => {
    // A stored user without a sign-in: 'Has User ID' comes from storage and turns 'true', while
    // 'Customer ID' comes from the current user and stays empty.
    WebLocalStorage.setItem(StorageKeys.USER, 'somebody');
    facade.updateUniversalAttributes({ Colour: 'red', Size: 'S' });
    // `code` is not a campaign parameter and must not show up in the attributes below.
    facade.setUTMParamsFromUrl('/offers?utm_source=poster&code=secret');
    // `Size` beats the universal value 'S', but `Locale` and 'Customer ID' lose to the values that
    // the facade sets itself.
    facade.logEvent('Test', EventTypes.Search, {
      Locale: 'mine',
      'Customer ID': 'mine',
      Size: 'L',
      Ok: true,
    });
    await settle();

    expect(ofKind('event')).toHaveLength(1);
    expect(ofKind('event')[0]).toMatchObject({ name: 'Test', type: EventTypes.Search });
    // `toEqual` compares the whole object, so a leaked `code` would fail here. Booleans arrive as
    // texts, both the caller's `Ok` and the flag.
    expect(ofKind('event')[0]?.attributes).toEqual({
      Colour: 'red',
      Size: 'L',
      Ok: 'true',
      enableOffersRefresh: 'true',
      utm_source: 'poster',
      'Customer ID': '',
      'Device Time': expect.any(String),
      'Has User ID': 'true',
      Locale: 'fr-CA',
      Platform: expect.any(String),
      ORXEnv: expect.any(String),
    });
  });

  test('with too many attributes go out in pieces that hold each one once', async () => {
    const attributes = Object.fromEntries(
      Array.from({ length: 2 * LOG_EVENT_CUSTOM_ATTRIBUTES_MAX_COUNT }, (_, index) => [`key${index}`, index]),
    );
    facade.logORXEvent({ name: 'Long', type: EventTypes.Other, attributes });
    await settle();

    const pieces = ofKind('event');
    const keys = pieces.flatMap((piece) => Object.keys(piece.attributes ?? {}));
    // 200 attributes of the caller and 7 added ones make 207, which gives pieces of 100, 100 and
    // 7.
    expect(pieces.map(({ name }) => name)).toEqual(['Long', 'Long', 'Long']);
    // The 7 are the one flag and the six fixed attributes from 'Customer ID' to `ORXEnv`. A new
    // fixed attribute changes this number.
    expect(keys).toHaveLength(2 * LOG_EVENT_CUSTOM_ATTRIBUTES_MAX_COUNT + 7);
    expect(new Set(keys).size).toBe(keys.length);
  });
});

describe('a guest who signs in', () => {
  test('is identified, described to both services and named in later events', async () => {
    const onSignedIn = jest.fn();
    // Must come before the login: it sets `isSignUpPending` in the memory that the identity calls
    // also hold, and the last event expected below belongs to a sign-up that is completed by
    // signing in.
    facade.signUpEvent({ success: true });
    facade.login({ ...ann, name: 'Ann Lee', promotionalEmails: true }, { callback: onSignedIn });
    await settle();

    // Name and consent are not identities, so the login request carries just the e-mail and the
    // customer id.
    expect(getIdentityCalls()).toEqual([['login', ann]]);
    expect(ofKind('event').map(({ name }) => name)).toEqual([
      CustomEventNames.SIGN_UP,
      CustomEventNames.UPDATE_USER_ATTRIBUTES,
      'Sign Up Flow Successful',
    ]);
    expect(ofKind('event').at(-1)?.attributes?.['Customer ID']).toBe(ann.customerid);
    // 'Ann Lee' is cut down to the first name 'Ann', which the two services receive under
    // different keys.
    expect(ofKind('attribute')).toContainEqual(
      expect.objectContaining({ key: '$FirstName', value: 'Ann', userId: ann.customerid }),
    );
    expect(mockSent).toContainEqual(
      expect.objectContaining({ service: 'marketing', key: 'first_name', value: 'Ann' }),
    );
    expect(onSignedIn).toHaveBeenCalledWith(expect.objectContaining({ userId: ann.customerid }));
  });

  test('ends up opted out after withdrawing consent, and hears of no change that is none', async () => {
    facade.login({ ...ann, promotionalEmails: true });
    await settle();
    facade.updateUserAttributes({ promotionalEmails: false });
    await settle();
    // Emptied after the withdrawal, so the checks below see the last update alone. It changes
    // nothing and gives no event, yet the remembered consent is sent again and must still be
    // 'false'.
    mockSent.splice(0);
    facade.updateUserAttributes({ language: undefined });
    await settle();

    expect(ofKind('event')).toEqual([]);
    expect(ofKind('attribute')).toContainEqual(
      expect.objectContaining({ key: 'Email Opt In', value: 'false' }),
    );
  });

  test('is not brought back by a late second try once signed out', async () => {
    // Fails the first request only. The sign-out follows before that failure has been handled, so
    // a second login would come after it.
    askService.mockRejectedValueOnce(new HttpError('http://analytics', 503, undefined));
    facade.login(ann);
    facade.logout();
    await settle();
    // Fires whatever timer the failed login may have left; a third request would mean that the
    // guest was signed in again.
    jest.runAllTimers();
    await settle();
    expect(getIdentityCalls().map(([operation]) => operation)).toEqual(['login', 'logout']);
  });

  test('gets one second try, then hears of the failure', async () => {
    const callback = jest.fn();
    // Lasts for all requests of this test, so the second try fails as well.
    askService.mockRejectedValue(new Error('No connection'));
    facade.login(ann, { callback });
    await settle();
    // After the first failure the caller hears nothing yet, because the second try still waits on
    // its timer.
    expect(callback).not.toHaveBeenCalled();
    jest.runAllTimers();
    await settle();
    expect(getIdentityCalls()).toHaveLength(2);
    // An error that is not an HTTP answer has no status and is reported as -1.
    expect(callback).toHaveBeenCalledWith(expect.objectContaining({ error: { httpCode: -1 } }));
  });
});

// The third column holds the expected requests. An identity that is not given keeps its known
// value, so a new customer id goes out together with Ann's e-mail; a card token alone causes no
// request.
test.each([
  ['the same', ann, []],
  ['no e-mail', { customerid: 'new' }, [['modify', { ...ann, customerid: 'new' }]]],
  ['no customer id', { email: 'new@example.com' }, [['modify', { ...ann, email: 'new@example.com' }]]],
  ['only a card', { ccToken: 'card' }, []],
])('updating identities with %s', async (_, identities, calls) => {
  facade.login(ann);
  await settle();
  // Drops the login request, so that just the calls of the update are compared.
  askService.mockClear();
  facade.updateUserIdentities(identities);
  await settle();
  expect(getIdentityCalls()).toEqual(calls);
});

// `price` covers all units, so each costs 600 / 3 = 200 cents. Going from 1 to 3 adds two units at
// 2 dollars; going from 3 to 2 removes one at 2 dollars.
test('a change in a cart line is reported by the units that came or went', () => {
  const line = { _id: 'coffee', name: 'Coffee', quantity: 3, price: 600 };
  facade.updateItemInCart(line, { ...line, quantity: 1, price: 200 });
  facade.updateItemInCart({ ...line, quantity: 2, price: 400 }, line);
  expect(ofKind('commerce').map(({ action, products }) => ({ action, products }))).toMatchObject([
    { action: 1, products: [{ Quantity: 2, Price: 2 }] },
    { action: 2, products: [{ Quantity: 1, Price: 2 }] },
  ]);
});

test('a purchase reaches analytics, marketing and the event logger, without the card that could pay', () => {
  facade.logPurchase(
    [{ _id: 'coffee', name: 'Coffee', quantity: 2, price: 500 }],
    { _id: 'store', name: 'Harbour' },
    'TAKEOUT',
    { orxOrderId: 'order', cart: { subTotalCents: 500, taxCents: 65 } },
    {
      currencyCode: 'CAD',
      quotedFeeCents: 0,
      baseDeliveryFeeCents: 0,
      totalDeliveryOrderFeesCents: 0,
      deliveryFeeCents: 0,
      deliverySurchargeFeeCents: 0,
      deliveryFeeDiscountCents: 0,
      deliveryGeographicalFeeCents: 0,
      deliveryServiceFeeCents: 0,
      deliverySmallCartFeeCents: 0,
      fireOrderInMinutes: 0,
      activeLoyaltyCard: '6006',
    },
  );
  // Pins the order too: analytics comes before marketing, which turns the purchase into two events
  // and a purchase record.
  expect(mockSent.map(({ service, kind }) => `${service} ${kind}`)).toEqual([
    'analytics commerce',
    'marketing event',
    'marketing event',
    'marketing purchase',
  ]);
  // 500 cents for two units give 2.5 each, and the cart's 500 and 65 cents become 5 and 0.65.
  // `path` is empty because no navigation is mounted.
  expect(purchaseLogger.event).toHaveBeenCalledWith('purchase', {
    currency: 'CAD',
    transaction_id: 'order',
    value: 5,
    tax: 0.65,
    items: [{ item_id: 'coffee', item_name: 'Coffee', price: 2.5, quantity: 2 }],
    path: '',
  });
  // Searching the serialized output finds the card number in any field, however deeply nested.
  expect(JSON.stringify([mockSent, purchaseLogger.event.mock.calls])).not.toContain('6006');
});
