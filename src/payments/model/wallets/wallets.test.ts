/*
 * Exercises paying with Apple Pay and Google Pay against one fake wallet module, along with the
 * choice of merchant and the texts for a failed reload. Apple Pay answers through events: a test
 * starts a payment, fires the stored listeners by hand and then awaits the outcome. Google Pay
 * answers through the promise of the sheet itself, as a JSON text. Both wallets share the listener
 * map and the sheet mock, so the sheet mock is reset after each test.
 */
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { FormatMessage } from '@/core/locale/messageId';
import type { ApplePayAuthorization } from '@/platform/wallets/walletTypes';
import { describeReloadFailure } from '../reload';
import { getApplePayCartPayload } from './applePayCart';
import { getAppleMerchantId, getGooglePaymentsConfigs } from './walletConfig';
import { prepaidCardMapInput } from './walletDetails';
import { payWithApplePay, payWithGooglePay } from './walletSheets';

/**
 * Jest lifts the mock factory above the imports and lets it use outside variables only when their
 * names start with mock. Both are first read when a wallet is used, by which time they exist.
 */
const mockListeners = new Map<string, (event?: object) => void>();
const mockShowSheet = jest.fn();
jest.mock('@/platform/wallets/walletModules', () => {
  const listen = (name: string) => (listener: () => void) => {
    mockListeners.set(name, listener);
    // Removal deletes the entry, so an empty map later proves that a payment has taken both of its
    // listeners down.
    return { remove: () => mockListeners.delete(name) };
  };
  const wallet = {
    // The arrow function delays reading mockShowSheet until a sheet is requested. Passing the mock
    // directly would read it as soon as the wallet object is built.
    makePaymentRequest: (request: object) => mockShowSheet(request),
    addPaymentAuthorizationListener: listen('authorized'),
    addPaymentAuthorizationClosedListener: listen('closed'),
  };
  return { getApplePayModule: () => wallet, getGooglePayModule: () => wallet };
});

/**
 * Messages come out as their ids, so the expectations don't depend on any translation.
 */
const format: FormatMessage = ({ id }) => id;
/**
 * The total is in cents. The sheets are expected to get it in dollars: 1999 becomes 19.99.
 */
const request = { countryCode: 'US', currencyCode: 'USD', total: 1999, itemLabel: 'Reload' };

// A reset also drops the resolved and rejected values that a test has set, so one test's answer
// can't reach the next.
afterEach(() => mockShowSheet.mockReset());

describe('Apple Pay', () => {
  const pay = (signal?: AbortSignal) => payWithApplePay({ ...request, merchantId: 'merchant' }, signal);
  // Both data fields are JSON texts inside the object, which lets the tests below replace one of
  // them with an empty or broken text.
  const authorization: ApplePayAuthorization = {
    paymentData: JSON.stringify({ signature: 's', version: 'v', data: 'd', header: { transactionId: 't' } }),
    billingInformation: JSON.stringify({
      street: '1 Main',
      city: 'Buffalo',
      state: 'NY',
      postalCode: '14201-1',
      country: 'USA',
    }),
    paymentType: 'Visa',
  };

  it('turns an authorisation into the record that the server takes', async () => {
    const outcome = pay();
    // The listeners must be registered before the payment call returns its promise. The optional
    // call would skip a missing one silently, and the authorisation would never be delivered.
    mockListeners.get('authorized')?.({ data: authorization });
    // The sheet also reports closing after a successful authorisation. That second event must not
    // replace the data with an empty outcome.
    mockListeners.get('closed')?.();
    const { data } = await outcome;
    expect(mockShowSheet).toHaveBeenCalledWith(
      expect.objectContaining({ total: 19.99, payeeName: 'Kelm Dallowby' }),
    );
    // The postal code loses its hyphen in the billing address, 14201-1 becoming 142011, while the
    // formatted line keeps it. The alias is the merchant id from the request.
    expect(data).toMatchObject({
      transactionId: 't',
      decryptAlias: 'merchant',
      formatted: '1 Main, Buffalo, NY, 14201-1, USA',
      billingAddress: { postalCode: '142011', region: 'NY' },
    });
    // toEqual treats a property that is undefined like one that is absent, so this only demands
    // that PaymentMethodData carries no value into the input.
    expect(prepaidCardMapInput({ fundValue: 500, applePayDetails: data })).toEqual({
      fundValue: 500,
      applePayDetails: { ...data, PaymentMethodData: undefined },
    });
  });

  it.each([
    ['Canada', 'M5V 2M9', 'CA'],
    ['États-Unis', '14202', 'US'],
    ['Deutschland', '', 'US'],
  ])(
    'names the country of the card’s address, else the order’s: %s',
    async (country, postalCode, expected) => {
      // No closing event is fired here: the authorisation alone must settle the payment. In the
      // last row, Germany without a postal code falls back to the request's US.
      const outcome = pay();
      const billingInformation = JSON.stringify({ country, postalCode });
      mockListeners.get('authorized')?.({ data: { ...authorization, billingInformation } });
      expect((await outcome).data?.country).toBe(expected);
    },
  );

  it.each([
    [undefined, 'Apple Pay returned no data'],
    [{ ...authorization, paymentData: '' }, 'Did not receive apple pay data'],
    [{ ...authorization, billingInformation: '' }, 'Did not receive Apple Pay billing information'],
    [{ ...authorization, billingInformation: '{' }, 'Invalid information received from Apple Pay: '],
  ])('fails on an incomplete answer (%#)', async (data, message) => {
    const outcome = pay();
    mockListeners.get('authorized')?.({ data });
    // A failure is a resolved outcome with an error, not a rejected promise, so callers have to
    // look at the error field.
    expect(await outcome).toEqual({
      error: expect.objectContaining({ message: expect.stringContaining(message) }),
    });
    expect(mockListeners.size).toBe(0);
  });

  it('ends when the screen goes away, and when the module fails', async () => {
    const screen = new AbortController();
    const outcome = pay(screen.signal);
    // No wallet event arrives in this case; the abort alone has to settle the payment. The empty
    // outcome means neither paid nor failed.
    screen.abort();
    expect(await outcome).toEqual({});
    mockShowSheet.mockRejectedValue('broken');
    expect(await pay()).toEqual({ error: 'broken' });
    // Checked after both runs, so it covers the listeners of the aborted payment and of the
    // rejected one.
    expect(mockListeners.size).toBe(0);
  });

  it('asks for the chosen tip in place of the priced one', () => {
    const order = {
      cartEntries: [
        { quantity: 2, name: 'Latte', price: 900 },
        { quantity: 1, name: 'Treat' },
      ],
      tipAmount: 500,
    };
    // The total adds up as 900 + 117 + 399 - 200 + 300 = 1516. Replacing the priced tip of 300
    // with the chosen 500 gives the 1716 expected below.
    const cart = { subTotalCents: 900, taxCents: 117, totalCents: 1516 };
    const delivery = { feeCents: 399, feeDiscountCents: 200, tipCents: 300 };
    // Labels and prices pair up by position. The total stays in cents while the prices are in
    // dollars. An entry without a price counts as 0, the price of two lattes isn't multiplied
    // again, and the fee is shown before its discount.
    expect(getApplePayCartPayload(order, { cart, delivery }, '', format)).toEqual({
      countryCode: 'US',
      currencyCode: 'USD',
      total: 1716,
      cartLabels: ['2 x Latte', '1 x Treat', 'subtotal', 'Taxes', 'deliveryFee', 'tip'],
      cartPrices: [9, 0, 9, 1.17, 3.99, 5],
    });
    // A discount equal to the fee leaves 0 to pay, and then the fee's line disappears instead of
    // showing 3.99.
    const free = { cart, delivery: { feeCents: 399, feeDiscountCents: 399 } };
    expect(getApplePayCartPayload(order, free, 'CAN', format)?.cartLabels).not.toContain('deliveryFee');
  });
});

describe('Google Pay', () => {
  function pay(answer: string) {
    mockShowSheet.mockResolvedValue(answer);
    return payWithGooglePay({ ...request, gateway: 'example', gatewayMerchantId: 'us' });
  }

  // CA is a state here and a country code elsewhere, so the country has to come from countryCode
  // and not from the region. The token is JSON within JSON, and its signedMessage becomes the
  // data.
  it('leaves California in the United States', async () => {
    const paymentMethodData = {
      info: { billingAddress: { administrativeArea: 'CA', countryCode: 'US' } },
      tokenizationData: { token: '{"signedMessage":"m"}' },
    };
    const { data } = await pay(JSON.stringify({ paymentMethodData }));
    expect(data).toMatchObject({ country: 'US', data: 'm', billingAddress: { region: 'CA' } });
    // Google Pay gets the total as text, where Apple Pay gets a number.
    expect(mockShowSheet).toHaveBeenCalledWith(expect.objectContaining({ total: '19.99' }));
  });

  it.each([
    ['{}', {}],
    ['{"error":"refused"}', { error: 'refused' }],
    ['not JSON', { error: expect.anything() }],
  ])('pays nothing on the answer %s', async (answer, outcome) => {
    // An answer without payment data or error counts as nothing paid, and text that can't be
    // parsed becomes an error outcome instead of a rejection.
    expect(await pay(answer)).toEqual(outcome);
  });
});

it('names the merchants by purpose, country and migration', () => {
  const googleConfig = {
    prepaidPaymentsGateway: 'old',
    prepaidPaymentsGatewayMerchantId: { ca: 'old-ca', us: 'old-us' },
    migrationPrepaidPaymentsGatewayMerchantId: { ca: 'new-ca' },
  };
  // Object.values flattens the result to the gateway followed by the merchant id, so the
  // expectations rely on that property order.
  const merchantIn = (countryCode: string, migrationEnabled = false) =>
    Object.values(
      getGooglePaymentsConfigs({ transactionType: 'prepaid', countryCode, googleConfig, migrationEnabled }),
    );
  // Migration changes the merchant id for Canada but not the gateway. Britain shares the US
  // merchant, and a country without one gets an empty id.
  expect([merchantIn('CA', true), merchantIn('GB'), merchantIn('DE')]).toEqual([
    ['old', 'new-ca'],
    ['old', 'old-us'],
    ['old', ''],
  ]);
  const apple = { merchantId: 'orders', prepaidMerchantId: 'cards', migrationMerchantId: 'new' };
  // The prepaid merchant wins even when migration is on; migration only changes the merchant for
  // orders.
  expect([getAppleMerchantId(apple, false, true), getAppleMerchantId(apple, true, true)]).toEqual([
    'new',
    'cards',
  ]);
});

// Amounts are in cents, so $10 onto 9001 makes 10001. With the same balance, the error code
// decides between the limit text and the decline text, and a decline by Google Pay has its own
// text.
it.each([
  [9000, 'visa', undefined, 'reloadCardError'],
  [9001, 'visa', 'BAD_USER_INPUT', 'exceedsBalanceLimit.vq'],
  [9001, 'visa', 'PAYMENTS_DECLINED_ERROR', 'paymentDeclined'],
  [0, 'GOOGLE_PAY', 'PAYMENTS_DECLINED_ERROR', 'orderFailureMessageForGooglePay'],
])('explains a failed reload of $10 onto %i by %s (%s)', (prepaidBalance, fdAccountId, code, text) => {
  const error = new CombinedGraphQLErrors({ errors: [{ message: 'No', extensions: { code } }] });
  const { body, message } = describeReloadFailure(
    error,
    { fundValue: 1000, prepaidBalance, fdAccountId },
    format,
  );
  // The dialog shows its body before its message.
  expect(body ?? message).toBe(text);
});
