import * as SecureStore from 'expo-secure-store';

// The protected store takes letters, digits, dots, hyphens and underscores only.
const safeName = (name: string) => name.replace(/[^\w.-]/g, '_');

/** Small secrets, encrypted by the phone. */
export const protectedStore = {
  get: (name: string) => SecureStore.getItemAsync(safeName(name)),
  set: (name: string, text: string) => SecureStore.setItemAsync(safeName(name), text),
  remove: (name: string) => SecureStore.deleteItemAsync(safeName(name)),
};
