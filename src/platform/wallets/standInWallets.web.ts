/*
 * Imitates the Apple and Google wallets in a browser. Both open the same kind of sheet with three
 * buttons, and the button pressed decides the answer. The Apple object reports through two
 * listener sets shared by the whole module, so a caller must subscribe before it asks for payment.
 * The Google object has no listeners: its promise resolves to the answer as JSON text.
 */
import { showStandInSheet } from '../standInSheet.web';
import type { ApplePayAuthorization, ApplePayModule, GooglePayAnswer, GooglePayModule } from './walletTypes';

type Choice = 'Pay' | 'Refuse' | 'Close';

/**
 * These labels are also the keys of `googleAnswers`, so a new choice needs an answer there too.
 */
const CHOICES: readonly Choice[] = ['Pay', 'Refuse', 'Close'];

const showSheet = (wallet: string, lines: string[]) => showStandInSheet(wallet, lines, CHOICES);

/**
 * The total is a number from Apple's request and a string from Google's. `Number` takes both, so
 * 12.5 and "12.5" each read "12.50".
 */
const describeTotal = (request: { payeeName: string; total: number | string; currencyCode: string }) =>
  `To ${request.payeeName}: ${Number(request.total).toFixed(2)} ${request.currencyCode}`;

const newSecret = () => crypto.randomUUID();

const newAuthorization = (): ApplePayAuthorization => ({
  paymentData: JSON.stringify({
    signature: newSecret(),
    version: 'EC_v1',
    data: newSecret(),
    header: { ephemeralPublicKey: newSecret(), publicKeyHash: newSecret(), transactionId: newSecret() },
  }),
  billingInformation: JSON.stringify({
    street: '25 Portland Street',
    city: 'Toronto',
    state: 'ON',
    administrativeArea: 'ON',
    postalCode: 'M5V 2M9',
    country: 'Canada',
  }),
  paymentType: 'Visa',
  displayName: 'Visa 4242',
});

const authorizationListeners = new Set<(event: { data?: ApplePayAuthorization }) => void>();
const closedListeners = new Set<() => void>();

/**
 * A set holds a function once, so adding the same listener twice gives two subscriptions to one
 * entry, and removing either ends both.
 */
function listen<Listener>(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
}

export const standInApplePay: ApplePayModule = {
  isSupported: () => true,
  canMakePayments: async () => ({ available: true, hasCards: true }),
  async makePaymentRequest(request) {
    const { cartLabels = [], cartPrices = [] } = request;
    // Labels and prices are paired by position, so each label needs a price at the same index.
    const lines = cartLabels.map((label, index) => `${label}: ${cartPrices[index].toFixed(2)}`);
    const choice = await showSheet('Apple Pay', [...lines, describeTotal(request)]);
    // "Pay" sends data, "Refuse" sends an event without data, and "Close" sends no authorization
    // event.
    if (choice !== 'Close') {
      const event = choice === 'Pay' ? { data: newAuthorization() } : {};
      for (const listener of authorizationListeners) listener(event);
    }
    // Runs after all three choices, and after any authorization event, so a listener hears the
    // outcome before the closing.
    for (const listener of closedListeners) listener();
  },
  addPaymentAuthorizationListener: (listener) => listen(authorizationListeners, listener),
  addPaymentAuthorizationClosedListener: (listener) => listen(closedListeners, listener),
};

/**
 * Functions rather than ready objects, so that each payment gets new random ids.
 */
const googleAnswers: Record<Choice, () => GooglePayAnswer> = {
  Close: () => ({}),
  Refuse: () => ({ error: 'The wallet refused the payment' }),
  Pay: () => ({
    paymentMethodData: {
      description: 'Visa 4242',
      info: {
        cardNetwork: 'VISA',
        billingAddress: {
          address1: '25 Portland Street',
          locality: 'Toronto',
          administrativeArea: 'ON',
          postalCode: 'M5V 2M9',
          countryCode: 'CA',
        },
      },
      tokenizationData: {
        token: JSON.stringify({
          signature: newSecret(),
          protocolVersion: 'ECv2',
          signedMessage: newSecret(),
        }),
      },
    },
  }),
};

export const standInGooglePay: GooglePayModule = {
  canMakePayments: async () => 'true',
  async makePaymentRequest(request) {
    const choice = await showSheet('Google Pay', [describeTotal(request)]);
    return JSON.stringify(googleAnswers[choice]());
  },
};
