import { ApolloClient, ApolloLink } from '@apollo/client';
import { of } from 'rxjs';
import { getConfiguredCache } from '@/api/cache/configuredCache';
import { accountsQuery } from './accountsQuery';
import { recoverMerge } from './lostMerge';

const ownNumber = '6006000000000013';
const otherNumber = '6006000000000021';

const accountsWith = (currentBalance?: number) => {
  const prepaid = {
    alias: '0013',
    currentBalance,
    cardNumber: ownNumber,
    expiryMonth: null,
    expiryYear: null,
    feFormattedCurrentBalance: '',
    shuffledCardNumber: '',
  };
  const ids = { accountIdentifier: 'own', fdAccountId: 'own', chaseProfileId: null };
  const accounts = currentBalance === undefined ? [] : [{ ...ids, credit: null, paypal: null, prepaid }];
  return { userAccounts: { count: accounts.length, accounts, paymentProcessor: 'FIRSTDATA' } } as never;
};

const lost = new Error('Lost');

// The KelmCard holds $35.00 when the accounts are read after the merge, which moved $10.00 if it arrived.
it.each([
  ['has moved, when it has risen and the other card is empty', accountsWith(2500), 0, 3500],
  ['has moved, for a guest who had no KelmCard', accountsWith(), 1000, 3500],
  ['hasn’t moved, when only the balance has risen', accountsWith(2500), 1000, lost],
  ['hasn’t moved, when it is as it was', accountsWith(3500), 0, lost],
  ['may not have moved, when it wasn’t known before', undefined, 1000, lost],
])('says that the money of an unanswered merge %s', async (_, before, otherBalance, outcome) => {
  const link = new ApolloLink(({ operationName }) =>
    of({
      data:
        operationName === 'UserAccounts'
          ? accountsWith(3500)
          : { prepaidsBalance: { currentBalance: otherBalance } },
    }),
  );
  const client = new ApolloClient({ link, cache: getConfiguredCache() });
  if (before) client.writeQuery({ ...accountsQuery('CA'), data: before });
  const told = await recoverMerge(client, 'CA', otherNumber)(lost).catch((error) => error);
  expect(told.currentBalance ?? told).toBe(outcome);
});
