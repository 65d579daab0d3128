import { useCallback, useRef, useState } from 'react';
import { parseStringifiedJSON } from '../utils/encoding';
import { isNil } from '../utils/general';
import type { StorageKey } from './storageKeys';
import WebLocalStorage from './webLocalStorage';

interface LocalStorageStateOptions<T> {
  key: StorageKey;
  defaultReturnValue: T;
  /**
   * Called once with the stored value, which it may replace. With `shouldUpdate` and no `newState`, the value is
   * removed.
   */
  updateLocalStorageOnMount?: (stored: T | undefined) => { shouldUpdate: boolean; newState?: T };
}

type NewState<T> = T | ((previous: T) => T);

// `setItem` encodes the value as JSON too, so it is encoded twice. Other readers of these keys rely on that.
const write = (key: StorageKey, value: unknown) => {
  if (!isNil(value)) WebLocalStorage.setItem(key, JSON.stringify(value));
};

function readInitialState<T>({
  key,
  defaultReturnValue,
  updateLocalStorageOnMount,
}: LocalStorageStateOptions<T>) {
  let value = parseStringifiedJSON<T>({ value: WebLocalStorage.getItem<string>(key) });
  const update = updateLocalStorageOnMount?.(value);
  if (update?.shouldUpdate) {
    value = update.newState;
    if (value) write(key, value);
    else WebLocalStorage.removeItem(key);
  }
  return value || defaultReturnValue;
}

/** One value that outlives the app's run: its state, a setter and a reset to the default. */
export function useLocalStorageState<T>(options: LocalStorageStateOptions<T>) {
  const { key } = options;
  const [defaultValue] = useState(options.defaultReturnValue);
  const [state, setState] = useState(() => readInitialState(options));
  const latest = useRef(state);

  const change = useCallback((value: T) => {
    latest.current = value;
    setState(() => value);
  }, []);

  const set = useCallback(
    (next: NewState<T>) => {
      const value = typeof next === 'function' ? (next as (previous: T) => T)(latest.current) : next;
      write(key, value);
      change(value);
    },
    [key, change],
  );

  const reset = useCallback(() => {
    change(defaultValue);
    WebLocalStorage.removeItem(key);
  }, [key, change, defaultValue]);

  return [state, set, reset] as const;
}
