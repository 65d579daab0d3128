/*
 * Shares the customer record and the progress of the call that loads it. The two are independent
 * states: storing a customer doesn't move `callState` on, so the loading code has to set both.
 */
import { createContext, type PropsWithChildren, useState } from 'react';
import noop from '@/core/utils/noop';
import type { Customer } from '../api/table/customer/customer';

export const CustomerCallState = {
  Initial: 'Initial',
  Busy: 'Busy',
  Done: 'Done',
  Error: 'Error',
} as const;
export type CustomerCallState = (typeof CustomerCallState)[keyof typeof CustomerCallState];

interface CustomerValue {
  /**
   * Undefined until it is set, and again after `setCustomer(undefined)`; `callState` tells whether
   * a call is running or has failed.
   */
  customer?: Customer;
  callState: CustomerCallState;
  setCustomer: (customer: Customer | undefined) => void;
  setCallState: (state: CustomerCallState) => void;
}

export const CustomerContext = createContext<CustomerValue>({
  callState: CustomerCallState.Initial,
  setCustomer: noop,
  setCallState: noop,
});

export function CustomerProvider({ children }: PropsWithChildren) {
  const [customer, setCustomer] = useState<Customer>();
  const [callState, setCallState] = useState<CustomerCallState>(CustomerCallState.Initial);
  return (
    <CustomerContext value={{ customer, callState, setCustomer, setCallState }}>{children}</CustomerContext>
  );
}
