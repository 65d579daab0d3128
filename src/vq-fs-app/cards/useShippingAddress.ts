import { useCallback, useState } from 'react';
import { accepted } from '@/vq-fs-app/api/answers';
import type { KycAddress } from '@/vq-fs-app/application/model/kycAddress';
import { getKYCApplication } from '@/vq-fs-app/application/model/kycApi';

/** Cards are mailed to the address of the holder's application. */
export function useShippingAddress() {
  const [address, setAddress] = useState<Partial<KycAddress>>();
  const [isLoading, setIsLoading] = useState(false);
  const fetchAddress = useCallback(() => {
    setIsLoading(true);
    return accepted(getKYCApplication())
      .then(setAddress)
      .finally(() => setIsLoading(false));
  }, []);
  return { address, isLoading, fetchAddress };
}
