/*
 * Fetches the scan-and-pay texts by a fixed content id and turns a null answer into undefined.
 */
import { useGetFeatureScanAndPayQuery } from '@/api/content/generated/loyaltyCard.hooks';

export function useFeatureScanAndPay() {
  const { data, loading } = useGetFeatureScanAndPayQuery({
    variables: { featureScanAndPayId: 'feature-scan-and-pay' },
  });
  return { scanAndPayContent: data?.FeatureScanAndPay ?? undefined, loading };
}
