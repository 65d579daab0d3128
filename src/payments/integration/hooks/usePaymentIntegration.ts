import { useUserPaymentInformationQuery } from '@/api/gateway/generated/payments.hooks';
import { logFailure } from '@/core/logging/logFailure';

/** Which processor serves the guest; none when the gateway couldn't say. */
export function usePaymentIntegration() {
  const { data, loading, refetch } = useUserPaymentInformationQuery({});
  return {
    loading,
    paymentIntegration: data?.paymentConfig?.frontendIntegration || undefined,
    reloadIntegration: () => void refetch().catch(logFailure('The payment integration could not be read')),
  };
}
