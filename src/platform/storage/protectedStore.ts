import * as SecureStore from 'expo-secure-store';
import { createTurns } from '../takeTurns';

// The protected store takes letters, digits, dots, hyphens and underscores only.
const safeName = (name: string) => name.replace(/[^\w.-]/g, '_');

const inTurn = createTurns();

/** Small secrets, encrypted by the phone. Writes take effect in the order in which they were asked for. */
export const protectedStore = {
  get: (name: string) => SecureStore.getItemAsync(safeName(name)),
  set: (name: string, text: string) => inTurn(() => SecureStore.setItemAsync(safeName(name), text)),
  remove: (name: string) => inTurn(() => SecureStore.deleteItemAsync(safeName(name))),
};
