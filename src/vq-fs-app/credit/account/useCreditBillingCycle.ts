/*
 * Holds the latest billing cycle of the credit account and gives the function that loads it.
 * Nothing loads by itself: the record is undefined until a caller has run fetchLatestBillingCycle
 * with success.
 */
import { useState } from 'react';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getCreditAccountBillingLatest } from '../../api/banking/billing';
import type { BillingCycle } from '../../api/table/banking/billing';
import { useLatestLoad } from '../../api/useLatestLoad';

export function useCreditBillingCycle() {
  const accountId = useCreditAccount()?.id;
  const [latestBillingCycle, setLatestBillingCycle] = useState<BillingCycle>();
  const { load, isLoading } = useLatestLoad();

  /** After a failure the earlier record stays. */
  async function fetchLatestBillingCycle() {
    // Without a credit account no request is sent, and the record stays as it is.
    if (!accountId) return;
    // The setter is handed to load, and a rejection goes to the failure logger as a warning.
    await load(accepted(getCreditAccountBillingLatest(accountId)), setLatestBillingCycle).catch(
      logFsFailure('The billing cycle could not be loaded', 'warn'),
    );
  }

  return { fetchLatestBillingCycle, latestBillingCycle, isLoading };
}
