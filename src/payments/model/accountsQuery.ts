import type { ApolloCache, ApolloClient } from '@apollo/client';
import { UserAccountsDocument, type UserAccountsQuery } from '@/api/main/generated/paymentAccounts';
import type { IsoCountryCode } from '@/api/main/generated/schema';
import { readNow } from '@/api/refreshAfterMutation';
import { getBalanceFromPaymentMethods, getMethodId } from './paymentMethod';
import type { CardBalance } from './sentReload';

/** The query for the guest's accounts, which is asked again after every change to them. */
export const accountsQuery = (feCountryCode: string) => ({
  query: UserAccountsDocument,
  variables: { feCountryCode: feCountryCode as IsoCountryCode },
});

/** As the servers have them now. The list of methods follows. */
export async function readAccounts(client: ApolloClient, feCountryCode: string) {
  const data = await readNow(client, accountsQuery(feCountryCode));
  return data?.userAccounts.accounts ?? [];
}

export type Accounts = UserAccountsQuery['userAccounts']['accounts'];

/** As the lists show them; nothing while they haven't been read. */
export const getKnownAccounts = (client: ApolloClient, feCountryCode: string): Accounts | undefined =>
  client.readQuery(accountsQuery(feCountryCode))?.userAccounts.accounts;

/** The KelmCard's id in the list of methods. The answers that move money name it by its id at the vault. */
export const getKnownKelmCardId = (client: ApolloClient, feCountryCode: string) =>
  getMethodId(getKnownAccounts(client, feCountryCode)?.find(({ prepaid }) => prepaid));

/** Changes the list by what a mutation has answered, so that it's right although reading it again may fail. */
export const changeKnownAccounts = (
  cache: ApolloCache,
  feCountryCode: string,
  change: (accounts: Accounts) => Accounts,
) =>
  cache.updateQuery(
    accountsQuery(feCountryCode),
    (known) =>
      known && {
        userAccounts: { ...known.userAccounts, accounts: change(known.userAccounts.accounts) },
      },
  );

/** For `changeKnownAccounts`, with the KelmCard as a reload or a merge answers it. */
export const withBalance =
  ({ fdAccountId, currentBalance }: CardBalance) =>
  (accounts: Accounts): Accounts =>
    accounts.map((account) =>
      account.prepaid && account.fdAccountId === fdAccountId
        ? { ...account, prepaid: { ...account.prepaid, currentBalance } }
        : account,
    );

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
