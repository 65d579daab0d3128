import * as SecureStore from 'expo-secure-store';
import { protectedStore } from './protectedStore';

jest.mock('expo-secure-store', () => ({ setItemAsync: jest.fn(), deleteItemAsync: jest.fn() }));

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
