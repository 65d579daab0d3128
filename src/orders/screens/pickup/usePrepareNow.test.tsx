/*
 * Checks what usePrepareNow reports once the request to start the kitchen has been refused. The
 * request is made to fail in each row, so the result depends on the order that the hook reads
 * afterwards. The fake client has refetchQueries as its one method, which gives that order or
 * fails.
 */
import type { ApolloClient } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import { ServiceMode } from '@/core/constants/ordering';
import { usePrepareNow } from './usePrepareNow';

const createdAt = new Date().toISOString();

// The order was created just now, so a fireOrderIn of 0 means that the kitchen has started and 600
// that it starts in ten minutes. Without an order the read itself fails, and the refusal stands.
it.each([
  ['was told on the guest’s other phone', { createdAt, fireOrderIn: 0 }, 'hasPrepareNowBeenPressed'],
  ['hasn’t been told yet', { createdAt, fireOrderIn: 600 }, 'showErrorMessage'],
  ['can’t be asked about', undefined, 'showErrorMessage'],
] as const)('after a refusal, reads whether the kitchen has started: it %s', async (_, order, shown) => {
  const refetchQueries = async () => (order ? [{ data: { order } }] : Promise.reject(new Error('Lost')));
  const client = { refetchQueries } as unknown as ApolloClient;
  const fireOrderInXSeconds = () => Promise.reject(new Error('The order has been started'));
  const { result } = await renderHook(
    () =>
      usePrepareNow({
        fireOrderInDelay: 600,
        createdAtTimeString: createdAt,
        serviceMode: ServiceMode.TAKEOUT,
        orxOrderId: 'order',
        fireOrderInXSeconds,
      }),
    { wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider> },
  );
  // The promise of onClick settles after the last state is set, so awaiting it covers the refusal
  // and the read.
  await act(() => result.current.onClick());
  const { hasPrepareNowBeenPressed, showErrorMessage, loading } = result.current;
  // The computed key overrides one of the three, so each row also checks that the other two are
  // false.
  expect({ hasPrepareNowBeenPressed, showErrorMessage, loading }).toEqual({
    hasPrepareNowBeenPressed: false,
    showErrorMessage: false,
    loading: false,
    [shown]: true,
  });
});
