/*
 * Checks that hiding the payment methods doesn't stop a payment. The screen runs inside real cart
 * and payment providers against miniature servers, and the test pays through the collector's
 * handle, as a parent screen would.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { createRef } from 'react';
import { type Servers, startMiniatureServers } from '#tests/miniatureServers';
import { renderWithOrdering, resetOrdering } from '#tests/renderWithOrdering';
import { CartProvider } from '@/cart/CartProvider';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import type { PaymentCollectorHandle } from '../collectors/collectorProps';
import { PaymentProvider } from '../PaymentProvider';
import { PaymentEntryPoint } from './PaymentEntryPoint';

/**
 * Filled once the collector mounts, so reads of it go through optional chaining.
 */
const collector = createRef<PaymentCollectorHandle>();
let servers: Servers;

const TotalsOnly = () => (
  <CartProvider>
    <PaymentProvider>
      <PaymentEntryPoint
        loading={false}
        paymentIntegration="FIRSTDATA"
        paymentCollectorRef={collector}
        hidePaymentMethod
      />
    </PaymentProvider>
  </CartProvider>
);

// The servers must be up before ordering is reset against them.
beforeAll(async () => {
  servers = await startMiniatureServers();
  await resetOrdering(servers);
});
afterAll(() => servers.stop());

it('pays with the default method when the methods are hidden', async () => {
  const app = await renderWithOrdering({ servers, screens: { [routes.cart]: TotalsOnly } });
  await app.addToCart('item-maple-dip');
  await app.open(routes.cart);
  await screen.findByTestId('grand-total');
  // The handle may be missing or have nothing to pay with at first, so this polls until a payment
  // can be prepared.
  await waitFor(() => expect(collector.current?.preparePayment()).toBeDefined());
  expect(screen.queryByTestId('payment-method-dropdown')).toBeNull();

  const pay = collector.current?.preparePayment();
  // Stands in for the caller's side of an attempt: no extra order information, states ignored, and
  // a guest who stays.
  await act(async () => pay?.({ orderInformation: {}, enter: noop, isStillWanted: () => true }));
  // Exactly one order may be sent, and it must name the default card although nobody chose it.
  expect(app.sent('CommitOrder')).toMatchObject([
    { input: { payment: { firstDataInput: { accountIdentifier: 'robin-visa' } } } },
  ]);
});
