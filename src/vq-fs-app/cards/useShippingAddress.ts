/*
 * Reads the shipping address on demand; nothing is fetched until fetchAddress is called.
 */
import { useCallback, useState } from 'react';
import { accepted } from '../api/answers';
import type { KycAddress } from '../application/model/kycAddress';
import { getKYCApplication } from '../application/model/kycApi';

/** Cards are mailed to the address of the holder's application. */
export function useShippingAddress() {
  const [address, setAddress] = useState<Partial<KycAddress>>();
  const [isLoading, setIsLoading] = useState(false);
  const fetchAddress = useCallback(() => {
    setIsLoading(true);
    // A rejection passes through finally to the caller, which must handle it. An address from an
    // earlier reading stays in place.
    return accepted(getKYCApplication())
      .then(setAddress)
      .finally(() => setIsLoading(false));
  }, []);
  return { address, isLoading, fetchAddress };
}
