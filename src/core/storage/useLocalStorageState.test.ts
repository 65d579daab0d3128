/*
 * Checks where the hook's state comes from at mount, and what its setter and reset do to the
 * screen and to storage. Each `use()` mounts a new hook, so a second call shows what was really
 * stored.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLocalStorageState } from './useLocalStorageState';
import WebLocalStorage, { StorageKeys } from './webLocalStorage';

const key = StorageKeys.IN_RESTAURANT_REDEMPTION;
const use = async (options: Partial<Parameters<typeof useLocalStorageState<number[]>>[0]> = {}) => {
  const { result } = await renderHook(() =>
    useLocalStorageState<number[]>({ key, defaultReturnValue: [], ...options }),
  );
  return result;
};

beforeEach(() => WebLocalStorage.clearAll());

it('starts from the stored value, else from the default', async () => {
  expect((await use()).current[0]).toEqual([]);
  // The text decodes to 0, which is falsy, so the default wins.
  WebLocalStorage.setItem(key, '0');
  expect((await use()).current[0]).toEqual([]);
  WebLocalStorage.setItem(key, '[1]');
  expect((await use()).current[0]).toEqual([1]);
});

it('builds on the latest value and keeps it; null changes only the screen', async () => {
  const state = await use();
  await act(() => {
    // Both calls come before a redraw: the second sees [1] through the ref, where the drawn state
    // would still be [].
    state.current[1]((list) => [...list, 1]);
    state.current[1]((list) => [...list, 2]);
  });
  expect(state.current[0]).toEqual([1, 2]);
  // `write` skips null, so [1, 2] stays stored for the next mount.
  await act(() => state.current[1](null as never));
  expect(state.current[0]).toBeNull();
  expect((await use()).current[0]).toEqual([1, 2]);
  await act(() => state.current[2]());
  expect(state.current[0]).toEqual([]);
  expect(WebLocalStorage.getItem(key)).toBeNull();
});

it('lets the caller replace or drop what was stored', async () => {
  WebLocalStorage.setItem(key, '[1]');
  const replaced = await use({
    updateLocalStorageOnMount: (list) => ({ shouldUpdate: true, newState: [...list!, 2] }),
  });
  expect(replaced.current[0]).toEqual([1, 2]);
  // Starts from the [1, 2] that the mount before has stored. Without `newState` the entry is
  // removed.
  const dropped = await use({ updateLocalStorageOnMount: () => ({ shouldUpdate: true }) });
  expect(dropped.current[0]).toEqual([]);
  expect(WebLocalStorage.getItem(key)).toBeNull();
});
