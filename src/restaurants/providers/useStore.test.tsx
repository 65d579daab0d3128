import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { LaunchDarklyFlag, LDContext, useLDContext } from '@/core/flags/flagContext';
import { IntlContext, type LocaleContextValue } from '@/core/locale/intlContext';
import { clearRegionSpecificStorage } from '@/core/locale/localeInference';
import { runSignOutTasks } from '@/core/storage/signOutTasks';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { createObservable } from '@/core/utils/observable';
import { initialStoreState } from '../model/selectedStore';
import { useServiceModeContext } from '../serviceModeContext';
import { ServiceModeProvider } from './ServiceModeProvider';
import { useStore } from './useStore';

const mill = { _id: 'mill', number: '1' };
const quay = { _id: 'quay', number: '2' };
const saved = () => WebLocalStorage.getItem(StorageKeys.STORE);

const useBoth = () => ({ ...useStore(), ...useServiceModeContext() });

async function start({ hasMode = true, isNewShape = true } = {}) {
  WebLocalStorage.clearAll();
  WebLocalStorage.setItem(StorageKeys.STORE, { store: mill });
  if (hasMode) WebLocalStorage.setItem(StorageKeys.SERVICE_MODE, 'TAKEOUT');
  const outside = createObservable({ isNewShape, region: 'CA' });
  const updateUserStore = jest.fn();

  // biome-ignore lint/correctness/noComponentHookFactories: one for each test
  function Wrapper({ children }: PropsWithChildren) {
    const { isNewShape, region } = useSyncExternalStore(outside.subscribe, outside.get);
    const flags = { [LaunchDarklyFlag.ENABLE_STORE_SELECTION_2_0]: isNewShape };
    return (
      <LDContext value={{ ...useLDContext(), flags, updateUserStore }}>
        <IntlContext value={{ region } as LocaleContextValue}>
          <ServiceModeProvider>{children}</ServiceModeProvider>
        </IntlContext>
      </LDContext>
    );
  }
  const { result } = await renderHook(useBoth, { wrapper: Wrapper });
  const change = (changes: object) => act(() => outside.set({ ...outside.get(), ...changes }));
  return { result, change, updateUserStore };
}

it('restores the saved store only with a service mode, and never wipes it by restoring', async () => {
  expect((await start()).result.current.store).toEqual(mill);

  const { result, change } = await start({ hasMode: false });
  expect(result.current.store).toBeNull();
  await change({ isNewShape: false });
  expect(saved()).toEqual({ store: mill });
});

it('keeps the record of an equal store', async () => {
  const { result } = await start();
  const { store } = result.current;
  await act(() => result.current.setStore({ ...mill }));
  expect(result.current.store).toBe(store);
});

it('holds the older shape while the flag is off', async () => {
  const { result } = await start({ isNewShape: false });
  await act(() => result.current.onConfirmStoreChange({ newStore: quay }));
  expect(saved()).toEqual({ store: { ...quay, hasSelection: true } });
  await act(() => result.current.selectUnavailableStore({ number: '3' }));
  expect(result.current.storeProxy).toMatchObject({ _id: null, number: '3' });
  await act(() => result.current.resetStore());
  expect([result.current.store, saved()]).toEqual([initialStoreState, { store: null }]);
});

it('tells the flag service of a store that is being chosen, and takes that back after a refusal', async () => {
  const { result, updateUserStore } = await start();
  await act(() => result.current.updateUserStoreWithCallback(quay, async () => undefined));
  expect(updateUserStore.mock.calls.flat()).toEqual([mill, quay, mill]);
});

it('forgets store and mode at the border, and with the guest', async () => {
  const abroad = await start();
  clearRegionSpecificStorage();
  await abroad.change({ region: 'US' });
  expect(abroad.result.current).toMatchObject({ store: null, serviceMode: null });

  const { result } = await start();
  await act(runSignOutTasks);
  expect(result.current).toMatchObject({ store: null, serviceMode: null });
});
