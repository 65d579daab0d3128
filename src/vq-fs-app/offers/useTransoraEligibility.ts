import { useCallback, useState } from 'react';
import { logFsFailure } from '@/vq-fs-app/analytics/logFsFailure';
import { accepted } from '@/vq-fs-app/api/answers';
import { getUserEligibility } from '@/vq-fs-app/api/customer/offers';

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
