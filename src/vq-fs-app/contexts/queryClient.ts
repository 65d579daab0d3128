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

/** Each caller says how long an answer stays fresh. A request fails at once, also offline, so that every wait ends. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: false, networkMode: 'always', gcTime: Number.POSITIVE_INFINITY },
    mutations: { networkMode: 'always' },
  },
});

addWipeTask(() => queryClient.clear());
