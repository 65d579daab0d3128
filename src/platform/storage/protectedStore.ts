import * as SecureStore from 'expo-secure-store';
import { createTurns } from '../takeTurns';
import { deviceStore } from './deviceStore';

// The protected store takes letters, digits, dots, hyphens and underscores only.
const safeName = (name: string) => name.replace(/[^\w.-]/g, '_');

/** No backup carries an entry to another phone. */
const options = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

/** The iPhone's keychain outlives the app. An entry counts only with this mark, which goes when the app does. */
const markOf = (name: string) => `protected/${name}`;

const inTurn = createTurns();
const discard = (name: string) => SecureStore.deleteItemAsync(safeName(name), options);

async function readOwn(name: string) {
  const [text, [[, mark]]] = await Promise.all([
    SecureStore.getItemAsync(safeName(name), options),
    deviceStore.getMany([markOf(name)]),
  ]);
  return { text, isLeftOver: text !== null && !mark };
}

/** Small secrets, encrypted by the phone. Writes take effect in the order in which they were asked for. */
export const protectedStore = {
  async get(name: string) {
    const { text, isLeftOver } = await readOwn(name);
    if (!isLeftOver) return text;
    // In turn, so that an entry which is being written just now isn't taken for an old one.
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
