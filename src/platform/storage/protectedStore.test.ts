/*
 * Checks two promises of the protected store: writes and removals of an entry keep their order,
 * and a secret counts only together with its mark in the ordinary storage.
 */
import * as SecureStore from 'expo-secure-store';
import { deviceStore } from './deviceStore';
import { protectedStore } from './protectedStore';

it('never lets a slow write bring back what was removed after it', async () => {
  const done: string[] = [];
  let finishWrite = () => {};
  jest.spyOn(SecureStore, 'setItemAsync').mockImplementationOnce(async () => {
    await new Promise<void>((resolve) => {
      finishWrite = resolve;
    });
    done.push('written');
  });
  jest.spyOn(SecureStore, 'deleteItemAsync').mockImplementationOnce(async () => void done.push('removed'));

  void protectedStore.set('card', '4111');
  const removal = protectedStore.remove('card');
  // Lets the queued write begin, which puts the real resolver into `finishWrite`. Without this
  // pause the empty function would be called and the write would never end.
  await Promise.resolve();
  finishWrite();
  await removal;
  expect(done).toEqual(['written', 'removed']);
});

it('keeps a secret for this phone and this installation only', async () => {
  await protectedStore.set('token', 'abc');
  expect(await protectedStore.get('token')).toBe('abc');
  expect(SecureStore.setItemAsync).toHaveBeenLastCalledWith('token', 'abc', {
    keychainAccessible: 'this device',
  });

  // Takes away the mark but not the secret, as when iOS keeps the keychain after a removal.
  await deviceStore.clear();
  expect(await protectedStore.get('token')).toBeNull();
  expect(await SecureStore.getItemAsync('token')).toBeNull();
});
