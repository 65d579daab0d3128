import { useEffect } from 'react';
import { useCreditAccount } from '../accounts/accountSelectors';
import { useSubAccountTypeContext } from '../contexts/subAccountTypeContext';

/** Puts the type of the open credit card into the context. The home screen does so too, but a link may skip it. */
export function useSharedSubAccountType() {
  const subAccountType = useCreditAccount()?.subAccountType;
  const { setSubAccountType } = useSubAccountTypeContext();
  useEffect(() => {
    if (subAccountType) setSubAccountType(subAccountType);
  }, [subAccountType, setSubAccountType]);
}
