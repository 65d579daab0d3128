import * as SecureStore from 'expo-secure-store';
import { deviceStore } from './deviceStore';
import { protectedStore } from './protectedStore';

jest.mock('expo-secure-store', () => {
  const keychain = new Map<string, string>();
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 'this device',
    getItemAsync: async (name: string) => keychain.get(name) ?? null,
    setItemAsync: jest.fn(async (name: string, text: string) => void keychain.set(name, text)),
    deleteItemAsync: jest.fn(async (name: string) => void keychain.delete(name)),
  };
});

it('never lets a slow write bring back what was removed after it', async () => {
  const done: string[] = [];
  let finishWrite = () => {};
  jest.mocked(SecureStore.setItemAsync).mockImplementationOnce(async () => {
    await new Promise<void>((resolve) => {
      finishWrite = resolve;
    });
    done.push('written');
  });
  jest.mocked(SecureStore.deleteItemAsync).mockImplementationOnce(async () => void done.push('removed'));

  void protectedStore.set('card', '4111');
  const removal = protectedStore.remove('card');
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

  await deviceStore.clear();
  expect(await protectedStore.get('token')).toBeNull();
  expect(await SecureStore.getItemAsync('token')).toBeNull();
});
