/*
 * Draws the collector that belongs to the payment integration, looked up in one table. The checks
 * run in a fixed order: loading first, then a missing integration, then an integration without a
 * collector. While loading, a missing integration is therefore not yet treated as an error. The
 * reload for the blank screen comes from the payment context, the rest from props.
 */
import { BlankScreen } from '@/ui/screens/BlankScreen';
import type { PaymentCollectorProps } from '../collectors/collectorProps';
import { FirstDataPaymentCollector } from '../collectors/FirstDataPaymentCollector';
import { OrbitalPaymentCollector } from '../collectors/OrbitalPaymentCollector';
import { Loading } from '../components/Loading';
import { PaymentIntegrationType } from '../model/integrationType';
import { usePaymentContext } from '../paymentContext';
import { type IntegrationMapping, NotServed } from './EntryPoint';

const collectors: IntegrationMapping<PaymentCollectorProps> = {
  [PaymentIntegrationType.FIRSTDATA]: FirstDataPaymentCollector,
  [PaymentIntegrationType.ORBITAL]: OrbitalPaymentCollector,
};

/**
 * Reads the same table as the drawing below, so a new entry in `collectors` changes both answers
 * together.
 */
export const hasCollector = (integration: PaymentIntegrationType) => integration in collectors;

interface PaymentEntryPointProps extends Omit<PaymentCollectorProps, 'ref'> {
  /** Both come from this layer's context. */
  loading: boolean;
  paymentIntegration: PaymentIntegrationType | undefined;
  paymentCollectorRef: PaymentCollectorProps['ref'];
}

/** The payment step of the checkout. It must stand inside this layer's `PaymentProvider`, and `CartProvider`. */
export function PaymentEntryPoint({
  loading,
  paymentIntegration,
  paymentCollectorRef,
  hidePaymentMethod,
  isProcessingPlaceOrder = false,
}: PaymentEntryPointProps) {
  const { reloadIntegration } = usePaymentContext();
  if (loading) return <Loading />;
  if (!paymentIntegration) {
    return (
      <BlankScreen context={{ reason: 'paymentIntegration is not defined' }} onReload={reloadIntegration} />
    );
  }
  const Collector = collectors[paymentIntegration];
  // `WORLDPAY`, for example, is an integration but has no entry here, so it ends at `NotServed`.
  if (!Collector) return <NotServed />;
  return <Collector ref={paymentCollectorRef} {...{ hidePaymentMethod, isProcessingPlaceOrder }} />;
}
