/*
 * Keeps the latest fund token of an account in state, renewed by a timer that runs only while the
 * screen is in sight.
 */
import { useEffect, useState } from 'react';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getFundToken } from '../api/banking/bankLink';
import { AccountType } from '../api/table/banking/accounts';
import type { FundToken } from '../api/table/banking/bankLink';

const POLL_MS = 20_000;

/** Asks for an account's fund token while the caller's screen is in sight, first after one interval. */
export function useFundTokenPolling(accountType: AccountType = AccountType.credit) {
  const [fundToken, setFundToken] = useState<FundToken>();
  const isInSight = useIsInSight();

  useEffect(() => {
    if (!isInSight) return;
    // Clearing the timer doesn't stop a request under way. This flag drops an answer that arrives
    // after the screen was covered or the account type changed.
    let isPolling = true;
    // A failed request is only logged; the last token stays and the next tick, 20 seconds later,
    // asks again.
    const timer = setInterval(() => {
      accepted(getFundToken(accountType)).then(
        (answer) => isPolling && setFundToken(answer),
        logFsFailure('Unable to get funds token:', 'warn'),
      );
    }, POLL_MS);
    return () => {
      isPolling = false;
      clearInterval(timer);
    };
  }, [isInSight, accountType]);

  return { fundToken };
}
