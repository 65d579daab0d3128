import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { Skeleton, VStack } from '@/universal-components';
import { usePaymentContext } from '../paymentContext';
import { MethodsFailure } from './MethodsFailure';

/** Shows its children once the guest's methods and their processor are known, and offers another try if they can't be. */
export function PaymentMethodsGate({ children }: PropsWithChildren) {
  const { paymentProcessor, hasGetPaymentMethodsError, getPaymentMethods } = usePaymentContext();
  if (paymentProcessor) return children;
  if (hasGetPaymentMethodsError) return <MethodsFailure onRetry={getPaymentMethods} />;
  return (
    <VStack p="4" space="3" testID="payment-methods-loading">
      {[0, 1, 2].map((row) => (
        <Skeleton key={row} height="16" borderRadius={12} />
      ))}
    </VStack>
  );
}

/**
 * The same for a screen that shows the KelmCard's balance. The till changes that behind the app's back, so it is read
 * again whenever the screen comes into sight.
 */
export function FreshMethodsGate({ children }: PropsWithChildren) {
  const { paymentProcessor, refreshPaymentMethods } = usePaymentContext();
  const isInSight = useIsInSight();
  const refresh = useEffectEvent(() => {
    // Without a processor the first load is still running.
    if (paymentProcessor) void refreshPaymentMethods();
  });
  useEffect(() => {
    if (isInSight) refresh();
  }, [isInSight]);
  return <PaymentMethodsGate>{children}</PaymentMethodsGate>;
}
