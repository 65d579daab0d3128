import { UserAccountsDocument } from '@/api/main/generated/paymentAccounts';
import type { IsoCountryCode } from '@/api/main/generated/schema';

/** The query for the guest's accounts, which is asked again after every change to them. */
export const accountsQuery = (feCountryCode: string) => ({
  query: UserAccountsDocument,
  variables: { feCountryCode: feCountryCode as IsoCountryCode },
});
