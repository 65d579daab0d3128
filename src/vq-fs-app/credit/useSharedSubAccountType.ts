import { useEffect } from 'react';
import { useCreditAccount } from '../accounts/accountSelectors';
import { useSubAccountTypeContext } from '../contexts/subAccountTypeContext';

/** Tells the screens that follow whether the open card is a secured one. A link leads here past the home screen. */
export function useSharedSubAccountType() {
  const subAccountType = useCreditAccount()?.subAccountType;
  const { setSubAccountType } = useSubAccountTypeContext();
  useEffect(() => {
    if (subAccountType) setSubAccountType(subAccountType);
  }, [subAccountType, setSubAccountType]);
}
