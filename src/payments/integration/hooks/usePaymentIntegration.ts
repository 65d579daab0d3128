import { useUserPaymentInformationQuery } from '@/api/gateway/generated/payments.hooks';

/** Which processor serves the guest; none when the gateway couldn't say. */
export function usePaymentIntegration() {
  const { data, loading } = useUserPaymentInformationQuery({});
  return { loading, paymentIntegration: data?.paymentConfig?.frontendIntegration || undefined };
}
