import { ApolloClient, ApolloLink } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
import { of, throwError } from 'rxjs';
import { getConfiguredCache } from '@/api/cache/configuredCache';
import { accountsQuery } from './accountsQuery';
import { recoverMerge } from './lostMerge';
import { describeTransferFailure } from './transfer';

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

it('doesn’t pass on a refusal while nobody knows whether an earlier try has arrived', async () => {
  jest.useFakeTimers();
  const client = new ApolloClient({
    link: new ApolloLink(() => throwError(() => lost)),
    cache: getConfiguredCache(),
  });
  client.writeQuery({ ...accountsQuery('CA'), data: accountsWith() });
  const errors = [{ message: 'Already yours', extensions: { code: 'BAD_USER_INPUT' } }];
  const told = recoverMerge(
    client,
    'CA',
    otherNumber,
  )(new CombinedGraphQLErrors({ errors })).catch(describeTransferFailure);
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(await told).toBe('giftCardInDoubt');
});
