/*
 * Checks which error a caller gets when storing a card or paying for an order fails. `failureOf`
 * draws one hook over a real Apollo client and cache, with a link in place of the servers.
 * Mutations get the answer under test and other operations get empty lists. The tests then compare
 * the error and, in one case, the names of the operations sent.
 */
import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { of } from 'rxjs';
import { getConfiguredCache } from '@/api/cache/configuredCache';
import { testCreditCardFormValues } from '../model/cardForm';
import { PaymentError } from '../model/paymentError';
import { useOrbitalAddPaymentMethod } from './addPaymentMethod';
import { useFirstDataOneTimePaymentMethod, useFirstDataVaultedPayment } from './cardPayments';

/**
 * The message is the same throughout, so an expected 'No' shows that the server's own text came
 * through.
 */
const refusal = (extensions: object) => ({ errors: [{ message: 'No', extensions }] });

/** Runs the operation against servers that give this answer to everything. Gives its failure, and what was asked. */
async function failureOf<Hook>(
  useHook: () => Hook,
  answer: object,
  operate: (hook: Hook) => Promise<unknown>,
) {
  // Filled by the link in the order of sending, so a test can also prove that something was not
  // sent.
  const asked: unknown[] = [];
  const link = new ApolloLink(({ operationName, operationType }) => {
    asked.push(operationName);
    // The stored methods stay empty, so the search for a card after a failed send finds none and
    // the failure remains.
    return of(
      operationType === 'mutation' ? answer : { data: { storedPaymentMethods: [], userAccounts: null } },
    );
  });
  const client = new ApolloClient({ link, cache: getConfiguredCache() });
  const { result } = await renderHook(useHook, {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  });
  // The catch turns the rejection into a value that `act` can hand back. If the operation
  // succeeded, its result would stand in `error` and fail the expectations.
  return { error: await act(() => operate(result.current).catch((error) => error)), asked };
}

// The first two rows differ in the type of the status: the number 429 counts as too many attempts,
// the text '429' doesn't. In the third row the option hides the refusal behind a plain error. The
// last row sets the same option, but its answer is no client error, so the `PaymentError` comes
// through.
it.each([
  [
    refusal({ code: 'X', statusCode: 429 }),
    false,
    { message: 'No', failureMessageKey: 'tooManyAddAccountAttempts' },
  ],
  [refusal({ statusCode: '429' }), false, { failureMessageKey: 'paymentAddingError' }],
  [refusal({ statusCode: 429 }), true, { message: 'Add Account Failure' }],
  [
    {
      data: {
        addPaymentMethod: { __typename: 'ThreeDsFrictionless', transactionId: '1', iFrameContent: '' },
      },
    },
    true,
    { message: 'Error: Adding Payment Method Failure', failureMessageKey: 'paymentAddingError' },
  ],
])('tells why an Orbital card was not stored (%#)', async (answer, skipErrorDialogOnError, expected) => {
  // An empty object is enough for `paymentMethods`: it parses, and the card to look for is simply
  // undefined.
  const input = { currency: 'CAD', paymentMethods: '{}', billingAddress: {} };
  const { error } = await failureOf(useOrbitalAddPaymentMethod, answer, (hook) =>
    hook.addPaymentMethod({ input, options: { skipErrorDialogOnError } }),
  );
  // Compares the listed fields alone, so the second row leaves the message open.
  expect(error).toMatchObject(expected);
});

it('commits nothing when the card gets no token', async () => {
  const { error, asked } = await failureOf(
    () => useFirstDataOneTimePaymentMethod('order'),
    refusal({}),
    (hook) =>
      hook.requestOneTimePayment({ creditCardFormValues: testCreditCardFormValues(), orderInformation: {} }),
  );
  expect(error).toMatchObject({ message: 'Missing encryption details' });
  // The whole list is compared, so a commit sent after the failed token request would break this
  // test.
  expect(asked).toEqual(['GetEncryptionDetails']);
});

it('names the text for a refused commit', async () => {
  const { error } = await failureOf(
    () => useFirstDataVaultedPayment('order'),
    refusal({ code: 'PAYMENTS_DECLINED_ERROR' }),
    (hook) =>
      hook.requestVaultedPayment({ accountIdentifier: 'visa', cardBrand: 'VISA', orderInformation: {} }),
  );
  // The hook throws a `CommitError`, which has to pass as a `PaymentError` for callers that test
  // for that class.
  expect(error).toBeInstanceOf(PaymentError);
  expect(error).toMatchObject({ message: 'No', failureMessageKey: 'paymentDeclined' });
});
