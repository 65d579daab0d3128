/*
 * Tests the two account actions through a real Apollo client whose link answers in place of the
 * gateway. The mutation gets the answer of the test case, and the queries that follow are noted by
 * name. So the tests can check both what an action reports and that it asks for fresh data.
 */
import { ApolloClient, ApolloLink } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { of } from 'rxjs';
import { getConfiguredCache } from '@/api/cache/configuredCache';
import { addToastListener } from '@/core/events/toastChannel';
import { useDeletePaymentMethod } from './useDeletePaymentMethod';
import { useUpdateDefaultPaymentMethod } from './useUpdateDefaultPaymentMethod';

/** Runs the hook against a gateway that gives this answer to the mutation, and notes what else it is asked. */
async function withAnswer<Result>(
  useActions: () => Result,
  data: Record<string, object>,
  storedPaymentMethods: object[] = [],
) {
  const asked: unknown[] = [];
  const link = new ApolloLink(({ operationName, operationType }) => {
    if (operationType === 'mutation') return of({ data });
    // Only queries get this far, so `asked` never holds the mutation itself.
    asked.push(operationName);
    // One answer carries the fields of several queries, so the link needn't tell them apart.
    return of({
      data: { paymentConfig: null, paymentPreferences: null, storedPaymentMethods, userAccounts: null },
    });
  });
  // A new client and cache for each call keep one case's methods out of the next.
  const client = new ApolloClient({ link, cache: getConfiguredCache() });
  const { result } = await renderHook(useActions, {
    wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
  });
  return { actions: result.current, asked };
}

// The test asks for "visa". An answer of "visa" is a success without a toast; "another" means the
// default didn't change as asked, and gives one toast.
it.each([
  ['visa', 0],
  ['another', 1],
])('takes the default "%s" for an answer with %i toasts', async (defaultPaymentMethodId, toasts) => {
  const onToast = jest.fn();
  const stopListening = addToastListener(onToast);
  const answer = { updateDefaultPaymentMethod: { defaultPaymentMethodId } };
  const { actions, asked } = await withAnswer(useUpdateDefaultPaymentMethod, answer);
  await act(() => actions.updateDefaultPaymentMethod({ id: 'visa' }));
  expect(onToast).toHaveBeenCalledTimes(toasts);
  expect(asked).toContain('paymentPreferences');
  stopListening();
});

const visa = {
  __typename: 'SchemeStoredPaymentMethod',
  id: 'visa',
  type: 'scheme',
  brand: 'visa',
  last4: '4242',
  expiryMonth: '12',
  expiryYear: '45',
  panToken: '',
};

// The last two cases both answer `success: false` and differ only in the list fetched afterwards.
// With the card still in it the result is false; with an empty list the card counts as gone.
it.each([
  ['was removed', true, [], true],
  ['couldn’t be removed', false, [visa], false],
  ['was already removed on another phone', false, [], true],
])('says whether a card is gone that %s', async (_, success, left, isGone) => {
  const answer = { deletePaymentMethod: { success } };
  const { actions, asked } = await withAnswer(useDeletePaymentMethod, answer, left);
  expect(await act(() => actions.deletePaymentMethod({ storedPaymentMethodId: 'visa' }))).toBe(isGone);
  expect(asked).toContain('storedPaymentMethods');
});
