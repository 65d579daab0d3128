/*
 * Chooses what the guest sees at the payment step from the state of the payment context. Without a
 * processor it shows either the payment methods gate or a blank screen that logs the problem. With
 * one, a table gives the page component, which is wrapped in its own gate. The newer frontend
 * receives the same props as that page and holds it as its fallback, so both work from one order
 * and one verdict on its price.
 */
import { type ComponentType, useEffect } from 'react';
import type { PaymentProcessor } from '@/api/main/generated/schema';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { FreshMethodsGate, PaymentMethodsGate } from '@/payments/components/PaymentMethodsGate';
import { useIsNewPaymentsFrontend } from '@/payments/hooks/useIsNewPaymentsFrontend';
import { usePaymentContext } from '@/payments/paymentContext';
import { BlankScreen } from '@/ui/screens/BlankScreen';
import { useCartContext } from '../cartContext';
import { Payment, type PaymentProps } from './components/Payment';
import { UnavailableLines } from './components/UnavailableLines';
import { IntegratedPayment } from './integration/IntegratedPayment';

const NO_PROCESSOR = 'Cart order payment processor not defined';

const VrPayment = () => <BlankScreen context={{ reason: 'VRPayment is not handled' }} />;

const pagesByProcessor: Record<PaymentProcessor, ComponentType<PaymentProps>> = {
  ADYEN: Payment,
  FIRSTDATA: Payment,
  CHASE: Payment,
  ORBITAL: Payment,
  WORLDPAY: Payment,
  VRPAYMENT: VrPayment,
};

function NoProcessor({ error }: { error: unknown }) {
  const { getPaymentMethods } = usePaymentContext();
  // Keyed on the error, so a plain re-render doesn't log the same failure again, while a new
  // pricing error does.
  useEffect(() => defaultLogger.error({ error, message: NO_PROCESSOR }), [error]);
  return <BlankScreen context={{ reason: NO_PROCESSOR }} onReload={getPaymentMethods} />;
}

/** The cart's payment screen, as the store's processor needs it. */
export function CartOrderPayment() {
  const { unavailableCartEntries, serverOrder, priceOrderSuccess, priceMutationError } = useCartContext();
  const { paymentProcessor, loading, hasGetPaymentMethodsError } = usePaymentContext();
  const isIntegrated = useIsNewPaymentsFrontend();
  if (!paymentProcessor) {
    // A processor that is missing while methods load, or after they failed to load, is left to the
    // gate. Only when neither holds is it treated as undefined.
    return loading || hasGetPaymentMethodsError ? (
      <PaymentMethodsGate />
    ) : (
      <NoProcessor error={priceMutationError} />
    );
  }
  const PaymentPage = pagesByProcessor[paymentProcessor];
  // All three must hold: a successful pricing with one unavailable entry still gives false, and so
  // does one with a pricing error beside it.
  const pricedAndAvailable = priceOrderSuccess && unavailableCartEntries.length === 0 && !priceMutationError;
  const props = { serverOrder, pricedAndAvailable };
  const page = (
    <FreshMethodsGate>
      <PaymentPage {...props} />
    </FreshMethodsGate>
  );
  return (
    <>
      {isIntegrated ? <IntegratedPayment {...props} fallback={page} /> : page}
      <UnavailableLines />
    </>
  );
}
