/*
 * Checks that of two restarts in a row only the second empties the device storage.
 */
import { reloadAppAsync } from 'expo';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { reloadApp } from './reloadApp';

// With the restart mocked, the mark that the first call leaves in the cache is still there for the
// second.
jest.mock('expo', () => ({ ...jest.requireActual('expo'), reloadAppAsync: jest.fn() }));

it('keeps what is stored at a first restart, and goes without it at a second', async () => {
  WebLocalStorage.setItem(StorageKeys.SERVICE_MODE, 'TAKEOUT');
  await reloadApp();
  expect(WebLocalStorage.getItem(StorageKeys.SERVICE_MODE)).toBe('TAKEOUT');
  await reloadApp();
  expect(WebLocalStorage.getItem(StorageKeys.SERVICE_MODE)).toBeFalsy();
  expect(reloadAppAsync).toHaveBeenCalledTimes(2);
});
