import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { accepted } from '../api/answers';
import { getCustomer } from '../api/customer/customer';
import { formatAddress, mapKycApplicationDataToKycAddress } from '../application/model/kycAddress';
import { getKYCApplication } from '../application/model/kycApi';

async function readAddress() {
  // Rejects if the guest isn't a customer, who has no address to change.
  await accepted(getCustomer());
  return formatAddress(mapKycApplicationDataToKycAddress(await accepted(getKYCApplication())), true) ?? '';
}

/** Read whenever the screen comes or goes. One failure hides the address for as long as the screen lives. */
export function useResidentialAddress() {
  const isFocused = useIsFocused();
  const [address, setAddress] = useState<string>();
  const [isShown, setIsShown] = useState(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of focus is the reason to read
  useEffect(() => {
    let isLatest = true;
    readAddress().then(
      (text) => isLatest && setAddress(text),
      () => isLatest && setIsShown(false),
    );
    return () => {
      isLatest = false;
    };
  }, [isFocused]);

  return { address, isShown };
}
