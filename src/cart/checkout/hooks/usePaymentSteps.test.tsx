/*
 * Checks the country and currency with which `usePaymentSteps` opens the wallets' sheets.
 * `Checkout` runs the hook inside the providers it needs and hands its steps to the test, which
 * opens both wallets against mocked sheets and looks at their arguments. In the US region used
 * throughout, an order expects US dollars and a reload Canadian ones.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { useEffect } from 'react';
import { renderWithProviders } from '#tests/renderWithProviders';
import { localPaymentConfig } from '@/core/config/localPaymentSettings';
import { settings } from '@/core/config/settings';
import { AuthContext } from '@/identity/authContext';
import { TransactionType } from '@/payments/model/wallets/walletConfig';
import { payWithApplePay, payWithGooglePay } from '@/payments/model/wallets/walletSheets';
import { GlobalStateProvider } from '@/state/GlobalStateProvider';
import type { SheetRequest } from '../model/placeOrder';
import { usePaymentSteps } from './usePaymentSteps';

// Each mocked sheet resolves at once to an empty object, so the steps can run without a wallet.
jest.mock('@/payments/model/wallets/walletSheets', () => ({
  payWithApplePay: jest.fn(async () => ({})),
  payWithGooglePay: jest.fn(async () => ({})),
}));

const { PAYMENT, PREPAID } = TransactionType;
/**
 * With an empty link no query reaches a server.
 */
const client = new ApolloClient({ link: ApolloLink.empty(), cache: new InMemoryCache() });

type PaymentSteps = ReturnType<typeof usePaymentSteps>;

/**
 * A hook needs a component to run in. The effect has no dependency list, so it reports after every
 * render and the last call holds the latest steps.
 */
function Checkout({ onReady }: { onReady: (steps: PaymentSteps) => void }) {
  const steps = usePaymentSteps(0);
  useEffect(() => onReady(steps));
  return null;
}

it.each([
  ['an order', 'a Canadian', PAYMENT, 'CAN', 'US', 'USD', 'orders-us'],
  ['a reload', 'a Canadian', PREPAID, 'CAN', 'CA', 'CAD', 'cards-ca'],
  ['a reload', 'a guest without a country', PREPAID, '', 'CA', 'CAD', 'cards-ca'],
])('asks a wallet for the money of the price: %s of %s in Buffalo', async (...testCase) => {
  // The first two entries only fill in the test's title.
  const [, , transactionType, isoCountryCode, countryCode, currencyCode, gatewayMerchantId] = testCase;
  settings.config.google = localPaymentConfig('').google;
  const onReady = jest.fn<void, [PaymentSteps]>();
  await renderWithProviders(
    <ApolloProvider client={client}>
      <GlobalStateProvider>
        <AuthContext value={{ user: { details: { isoCountryCode } } } as never}>
          <Checkout onReady={onReady} />
        </AuthContext>
      </GlobalStateProvider>
    </ApolloProvider>,
    { region: 'US', feCountryCode: 'USA' },
  );
  // Only the total is filled in, hence the cast. It equals the `total` that is asked for below.
  const serverOrder = { cart: { totalCents: 238 } } as SheetRequest['serverOrder'];
  // The steps are read anew for each wallet, so Google Pay gets those of the latest render.
  for (const walletId of ['APPLE_PAY', 'GOOGLE_PAY'])
    await onReady.mock.lastCall?.[0].openWalletSheet({ walletId, transactionType, total: 238, serverOrder });
  const codes = { countryCode, currencyCode };
  expect(payWithApplePay).toHaveBeenLastCalledWith(expect.objectContaining(codes));
  // The merchant is expected for Google Pay alone, and changes with the kind of payment:
  // `orders-us` for an order, `cards-ca` for a reload.
  expect(payWithGooglePay).toHaveBeenLastCalledWith(expect.objectContaining({ ...codes, gatewayMerchantId }));
});
