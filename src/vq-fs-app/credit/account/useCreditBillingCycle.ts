import { useState } from 'react';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getCreditAccountBillingLatest } from '../../api/banking/billing';
import type { BillingCycle } from '../../api/table/banking/billing';

export function useCreditBillingCycle() {
  const accountId = useCreditAccount()?.id;
  const [latestBillingCycle, setLatestBillingCycle] = useState<BillingCycle>();
  const [isLoading, setIsLoading] = useState(false);

  /** After a failure the earlier record stays. */
  async function fetchLatestBillingCycle() {
    if (!accountId) return;
    setIsLoading(true);
    await accepted(getCreditAccountBillingLatest(accountId)).then(
      setLatestBillingCycle,
      logFsFailure('The billing cycle could not be loaded', 'warn'),
    );
    setIsLoading(false);
  }

  return { fetchLatestBillingCycle, latestBillingCycle, isLoading };
}
