/*
 * Chooses a component by the guest's payment processor and draws it with the props given. Each
 * caller brings its own mapping, and a processor that the mapping lacks leads to the fallback.
 */
import type { ComponentType, ReactNode } from 'react';
import { BlankScreen } from '@/ui/screens/BlankScreen';
import { Loading } from '../components/Loading';
import { usePaymentIntegration } from '../hooks/usePaymentIntegration';
import type { PaymentIntegrationType } from '../model/integrationType';

export type IntegrationMapping<Props = object> = Readonly<
  Partial<Record<PaymentIntegrationType, ComponentType<Props>>>
>;

interface Fallback {
  /** For an integration that the mapping has no component for. */
  fallback?: ReactNode;
}

/**
 * A null fallback counts as none and gives the blank screen too.
 */
export const NotServed = ({ fallback }: Fallback) =>
  fallback ?? <BlankScreen context={{ reason: 'paymentIntegration is not served' }} />;

/** Asks the gateway which processor serves the guest, and draws that one's component. */
export function EntryPoint<Props extends object>({
  mapping,
  props,
  fallback,
}: Fallback & { mapping: IntegrationMapping<Props>; props: Props }) {
  const { loading, paymentIntegration, reloadIntegration } = usePaymentIntegration();
  if (loading) return <Loading />;
  // No processor is known here, so the fallback isn't used; the guest gets a way to ask again.
  if (!paymentIntegration) {
    return <BlankScreen context={{ reason: 'paymentIntegration is null' }} onReload={reloadIntegration} />;
  }
  const Component = mapping[paymentIntegration];
  return Component ? <Component {...props} /> : <NotServed fallback={fallback} />;
}

export type EntryPointProps = Fallback;
