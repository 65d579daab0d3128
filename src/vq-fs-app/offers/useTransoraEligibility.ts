/*
 * Asks whether the user is eligible and keeps the answer in state. It starts as false, and a
 * failed check is logged and leaves the last answer standing. The caller has to run `check`.
 */
import { useCallback, useState } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getUserEligibility } from '../api/customer/offers';

export function useTransoraEligibility() {
  const [isEligible, setIsEligible] = useState(false);
  const check = useCallback(
    () =>
      accepted(getUserEligibility()).then(
        ({ isUserEligible }) => setIsEligible(isUserEligible),
        logFsFailure('Unable to check the eligibility for the Transora offer'),
      ),
    [],
  );
  return [isEligible, check] as const;
}
