/*
 * Draws the payment page around the integration layer's form and takes a press on its button to
 * the commit. The provider supplies the payment integration, and the page goes to the fallback if
 * there is no collector for it. Otherwise the form is reached through a ref: the press calls
 * `preparePayment` on it, and `useCommitOrder` gets the same function. The store's confirmation is
 * drawn inside the page and shares the page's commit state.
 */
import { type ReactNode, useRef, useState } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { Page } from '@/payments/components/layout';
import type { PaymentCollectorHandle } from '@/payments/integration/collectors/collectorProps';
import { hasCollector, PaymentEntryPoint } from '@/payments/integration/entry-points/PaymentEntryPoint';
// biome-ignore lint/style/noRestrictedImports: the newer layer's provider stands around this page alone
import { PaymentProvider } from '@/payments/integration/PaymentProvider';
import { usePaymentContext } from '@/payments/integration/paymentContext';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box } from '@/universal-components';
import { useGetPaymentErrors } from '../../accessors/useGetPaymentErrors';
import { useCartContext } from '../../cartContext';
import { CheckoutErrorsModal } from '../../components/errors/CheckoutErrorsModal';
import { logCartContinueOrder, logCartPlaceOrder } from '../../model/cartClicks';
import type { CheckoutError } from '../../model/checkoutErrors';
import { NoPrice } from '../components/NoPrice';
import type { PaymentProps } from '../components/Payment';
import { PlaceOrderButton } from '../components/PlaceOrderButton';
import { useAmountsDue } from '../hooks/useAmountsDue';
import { useClosedModeMessage } from '../hooks/useClosedModeMessage';
import { useCommitOrder } from '../hooks/useCommitOrder';
import { StoreConfirmation } from '../StoreConfirmationModal';

/** The page itself draws the confirmation's error dialog, which is still open when the confirmation has closed. */
const NoDialog = () => <></>;

function PaymentStep({ serverOrder, pricedAndAvailable }: PaymentProps) {
  const analytics = useMParticleContext();
  const { isPricing } = useCartContext();
  const getClosedModeMessage = useClosedModeMessage();
  const { confirmStoreOnCheckout } = useUIContext();
  const { isTipUnpriced } = useAmountsDue(serverOrder);
  const { getErrorMessages, getLoyaltyPaymentErrorMessages } = useGetPaymentErrors();
  const { loading, paymentIntegration, reloadAmount } = usePaymentContext();
  const collector = useRef<PaymentCollectorHandle>(null);
  // The ref is read at the call, because `useCommitOrder` gets this function before the form has
  // mounted. Without a collector the result is undefined, which the press treats as not ready.
  const preparePayment = useStableCallback(() => collector.current?.preparePayment());
  const order = useCommitOrder(preparePayment);
  // The whole object is also spread into `StoreConfirmation`, so page and confirmation follow the
  // same commit. A second call of the hook there would have state of its own.
  const { commitOrder, isCommiting, ErrorDialog: CommitErrorDialog } = order;
  const [isConfirming, setIsConfirming] = useState(false);
  const [checkoutErrors, setCheckoutErrors] = useState<CheckoutError[]>([]);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Payment Page',
  });
  // A running commit counts as having a price, so form and reload amount stay in place if the
  // price goes away meanwhile. With no price but pricing under way, the form stays, the button is
  // disabled and shows a reload of 0. With neither, `NoPrice` appears.
  const hasPrice = pricedAndAvailable || isCommiting;

  function onPlaceOrderClick() {
    // A new tip is priced and committed in one go.
    const confirmsStore = confirmStoreOnCheckout && !isTipUnpriced;
    // Counts each press that is meant for the confirmation, even if a check below stops it.
    if (confirmsStore) logCartContinueOrder(analytics);
    const message = getClosedModeMessage();
    if (message) return openErrorDialog({ message });
    // Only price and loyalty are checked here. The payment method and a typed card are left to the
    // collector.
    const errors = [
      ...getErrorMessages({ pricedAndAvailableError: !pricedAndAvailable }),
      ...getLoyaltyPaymentErrorMessages(),
    ];
    if (errors.length > 0) return setCheckoutErrors(errors);
    // Comes after the other checks, so the form is asked only for an order that could go ahead. A
    // falsy result ends the press.
    if (!preparePayment()) return;
    // The confirmation opens over the page and not as a route of its own. The collector thus stays
    // mounted, and the commit can still reach what was typed.
    if (confirmsStore) return setIsConfirming(true);
    // Reached only without a confirmation, right before the commit.
    logCartPlaceOrder(analytics);
    void commitOrder();
  }

  // Runs when the guest dismisses the confirmation and when a commit started from it has resolved.
  const stopConfirming = () => setIsConfirming(false);
  return (
    <Box flex={1} testID="order-payment">
      <KeyboardAwareScrollView>
        {/* Hidden and not taken away, so that a typed card outlasts a failed price. */}
        <Page display={hasPrice || isPricing ? 'flex' : 'none'}>
          <PaymentEntryPoint
            loading={loading}
            paymentIntegration={paymentIntegration}
            paymentCollectorRef={collector}
            isProcessingPlaceOrder={isCommiting}
          />
        </Page>
        {!hasPrice && !isPricing && (
          <Page>
            <NoPrice />
          </Page>
        )}
      </KeyboardAwareScrollView>
      <Page flexGrow={0}>
        <PlaceOrderButton
          confirmation
          reloadAmount={hasPrice ? reloadAmount : 0}
          disabled={isCommiting || isPricing || !paymentIntegration}
          isLoading={isCommiting}
          onPress={onPlaceOrderClick}
        />
      </Page>
      {checkoutErrors.length > 0 && (
        <CheckoutErrorsModal checkoutErrors={checkoutErrors} closeModal={() => setCheckoutErrors([])} />
      )}
      <ErrorDialog />
      {isConfirming && (
        <StoreConfirmation
          {...order}
          ErrorDialog={NoDialog}
          commitOrder={() => commitOrder().then(stopConfirming)}
          reloadAmount={reloadAmount}
          onDismiss={stopConfirming}
        />
      )}
      <CommitErrorDialog />
    </Box>
  );
}

type IntegratedPaymentProps = PaymentProps & {
  /** The main layer's page, for a processor that this one has no payment step for. */
  fallback: ReactNode;
};

/**
 * Chooses between the two pages inside the provider, as the integration is known only there.
 */
function StepOrFallback({ fallback, ...props }: IntegratedPaymentProps) {
  const { paymentIntegration } = usePaymentContext();
  // While the integration is still unknown, the payment step is shown with its button disabled.
  // The fallback appears only for a known one without a collector, so it doesn't flash up during
  // loading.
  return paymentIntegration && !hasCollector(paymentIntegration) ? fallback : <PaymentStep {...props} />;
}

/** The payment page with the integration layer. Its payments run in the same attempts as any other. */
export const IntegratedPayment = (props: IntegratedPaymentProps) => (
  <PaymentProvider>
    <StepOrFallback {...props} />
  </PaymentProvider>
);
