import * as SecureStore from 'expo-secure-store';
import { createTurns } from '../takeTurns';
import { deviceStore } from './deviceStore';

// The protected store takes letters, digits, dots, hyphens and underscores only.
const safeName = (name: string) => name.replace(/[^\w.-]/g, '_');

/**
 * Excludes the entries from backups to other phones. They can be read while the phone is locked, because a push may start
 * the app then.
 */
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/**
 * iOS keeps the keychain when the app is removed. So each entry has a mark in the ordinary storage, and doesn't count
 * without it.
 */
const markOf = (name: string) => `protected/${name}`;

const inTurn = createTurns();
const discard = (name: string) => SecureStore.deleteItemAsync(safeName(name), options);

async function readOwn(name: string) {
  const [text, mark] = await Promise.all([
    SecureStore.getItemAsync(safeName(name), options),
    deviceStore.get(markOf(name)),
  ]);
  return { text, isLeftOver: text !== null && !mark };
}

/** Small secrets, encrypted by the phone. Writes take effect in the order in which they were asked for. */
export const protectedStore = {
  async get(name: string) {
    const { text, isLeftOver } = await readOwn(name);
    if (!isLeftOver) return text;
    // Waits for writes in progress, so that a new entry isn't mistaken for a left-over one.
    await inTurn(async () => (await readOwn(name)).isLeftOver && discard(name));
    return null;
  },
  set: (name: string, text: string) =>
    inTurn(async () => {
      await SecureStore.setItemAsync(safeName(name), text, options);
      await deviceStore.set(markOf(name), 'true');
    }),
  remove: (name: string) => inTurn(() => discard(name)),
};
