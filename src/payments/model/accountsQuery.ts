import type { ApolloClient } from '@apollo/client';
import { UserAccountsDocument } from '@/api/main/generated/paymentAccounts';
import type { IsoCountryCode } from '@/api/main/generated/schema';

/** The query for the guest's accounts, which is asked again after every change to them. */
export const accountsQuery = (feCountryCode: string) => ({
  query: UserAccountsDocument,
  variables: { feCountryCode: feCountryCode as IsoCountryCode },
});

/** In cents, as the servers have it now. The list of methods follows. */
export async function readKelmCardBalance(client: ApolloClient, feCountryCode: string) {
  const { data } = await client.query({ ...accountsQuery(feCountryCode), fetchPolicy: 'network-only' });
  return data?.userAccounts.accounts.find(({ prepaid }) => prepaid)?.prepaid?.currentBalance ?? 0;
}
