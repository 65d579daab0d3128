import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's key-value store. Everything in it is text, and every operation is asynchronous. */
export const deviceStore = {
  getAllKeys: () => AsyncStorage.getAllKeys(),
  /** Alone, while `getMany` fails for everybody who asks in the same moment if one entry can't be read. */
  get: (name: string) => AsyncStorage.getItem(name),
  getMany: (names: readonly string[]) => AsyncStorage.multiGet(names),
  set: (name: string, text: string) => AsyncStorage.setItem(name, text),
  remove: (name: string) => AsyncStorage.removeItem(name),
  removeMany: (names: readonly string[]) => AsyncStorage.multiRemove(names),
  clear: () => AsyncStorage.clear(),
};
