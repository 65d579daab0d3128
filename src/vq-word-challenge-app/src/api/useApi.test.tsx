/*
 * Runs `useApi` inside a real store and the real providers, with a host that has no token to give,
 * and checks how the failure reaches the component.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { BuildProvider } from '../contexts/BuildProvider';
import { UserContextProvider } from '../contexts/UserContextProvider';
import { createGameStore } from '../store/store';
import { BuildEnvironmentEnum } from './requests';
import { useApi } from './useApi';

const store = createGameStore();
/**
 * `as never` lets this partial object stand for the full module data.
 */
const moduleData = { isAuthenticated: true, query: async () => undefined } as never;
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <BuildProvider build={BuildEnvironmentEnum.STAGING}>
      <UserContextProvider value={{ moduleData }}>{children}</UserContextProvider>
    </BuildProvider>
  </Provider>
);

it('ends its wait with an error, and sends nothing, when the host gives no token', async () => {
  const send = jest.spyOn(globalThis, 'fetch');
  const { result } = await renderHook(useApi, { wrapper });
  // This resolves despite the failure, because `watch` turns the rejection into `apiRequestError`.
  await act(() => result.current.updateUserInfo());

  expect(result.current).toMatchObject({
    isApiRequestLoading: false,
    apiRequestError: { message: 'Failed to retrieve session token.' },
  });
  // The token is awaited before the request is made, so without one `fetch` isn't reached.
  expect(send).not.toHaveBeenCalled();
});
