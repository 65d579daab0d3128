/*
 * Loads the customer into a context and notes there whether the call is running, done or failed. A
 * held record isn't requested again unless the caller forces it.
 */
import { use, useCallback } from 'react';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getCustomer } from '../api/customer/customer';
import { CustomerCallState, CustomerContext } from '../contexts/customerContext';

export const useCustomerContext = () => use(CustomerContext);

export function useFetchCustomer() {
  const { customer, setCustomer, setCallState } = useCustomerContext();
  // A flag instead of the record keeps `fetchCustomer` the same function when one record replaces
  // another.
  const isHeld = customer !== undefined;

  const fetchCustomer = useCallback(
    (force?: boolean): void => {
      if (isHeld && !force) return;
      setCallState(CustomerCallState.Busy);
      accepted(getCustomer())
        .then((record) => {
          setCustomer(record);
          setCallState(CustomerCallState.Done);
        })
        .catch((error: unknown) => {
          // A record from an earlier call stays held.
          setCallState(CustomerCallState.Error);
          logFsFailure('The customer could not be loaded')(error);
        });
    },
    [isHeld, setCustomer, setCallState],
  );

  return { fetchCustomer };
}
