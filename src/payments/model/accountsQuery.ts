import type { ApolloClient } from '@apollo/client';
import { UserAccountsDocument } from '@/api/main/generated/paymentAccounts';
import type { IsoCountryCode } from '@/api/main/generated/schema';
import { getBalanceFromPaymentMethods } from './paymentMethod';
import type { CardBalance } from './sentReload';

/** The query for the guest's accounts, which is asked again after every change to them. */
export const accountsQuery = (feCountryCode: string) => ({
  query: UserAccountsDocument,
  variables: { feCountryCode: feCountryCode as IsoCountryCode },
});

/** As the servers have them now. The list of methods follows. */
export async function readAccounts(client: ApolloClient, feCountryCode: string) {
  const { data } = await client.query({ ...accountsQuery(feCountryCode), fetchPolicy: 'network-only' });
  return data?.userAccounts.accounts ?? [];
}

/** The guest's KelmCard as it is now. Without one, the balance is 0. */
export async function readKelmCard(client: ApolloClient, feCountryCode: string): Promise<CardBalance> {
  const card = (await readAccounts(client, feCountryCode)).find(({ prepaid }) => prepaid);
  return {
    currentBalance: getBalanceFromPaymentMethods(card),
    fdAccountId: card?.fdAccountId,
    cardNumber: card?.prepaid?.cardNumber,
  };
}

export const readKelmCardBalance = async (client: ApolloClient, feCountryCode: string) =>
  (await readKelmCard(client, feCountryCode)).currentBalance;
