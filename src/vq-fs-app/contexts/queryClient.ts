import { QueryClient } from '@tanstack/react-query';
import { addWipeTask } from '../session/wipe';

export const QueryKeys = {
  User: 'User',
  ProductSelection: 'ProductSelection',
  CreditApplication: 'CreditApplication',
  Kyc: 'Kyc',
  Customer: 'Customer',
  Consent: 'Consent',
  Account: 'Account',
} as const;
export type QueryKeys = (typeof QueryKeys)[keyof typeof QueryKeys];

/**
 * Each query sets its own `staleTime`. Requests aren't repeated, and fail at once without a connection, so that no
 * screen waits for ever.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: false, networkMode: 'always', gcTime: Number.POSITIVE_INFINITY },
    mutations: { networkMode: 'always' },
  },
});

addWipeTask(() => queryClient.clear());
