/*
 * Shares one `SubAccountType` among the components below a provider, as React state that starts
 * undefined. The hook reads the nearest provider; outside one it gets no type and the `noop`
 * setter, rather than an error.
 */
import { createContext, type PropsWithChildren, use, useState } from 'react';
import noop from '@/core/utils/noop';
import type { SubAccountType } from '../api/table/banking/accounts';

interface SubAccountTypeValue {
  /** The kind of credit product that the guest is dealing with. */
  subAccountType?: SubAccountType;
  setSubAccountType: (type: SubAccountType | undefined) => void;
}

export const SubAccountTypeContext = createContext<SubAccountTypeValue>({ setSubAccountType: noop });

export const useSubAccountTypeContext = () => use(SubAccountTypeContext);

export function SubAccountTypeProvider({ children }: PropsWithChildren) {
  const [subAccountType, setSubAccountType] = useState<SubAccountType>();
  return (
    <SubAccountTypeContext value={{ subAccountType, setSubAccountType }}>{children}</SubAccountTypeContext>
  );
}
