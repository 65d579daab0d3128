export const SessionStorageKeys = {
  USER_FORM: 'ORX:USER_FORM',
  HAS_SHOWN_STORE_CHANGE_DIALOG: 'ORX:HAS_SHOWN_STORE_CHANGE_DIALOG',
} as const;

type SessionStorageKey = (typeof SessionStorageKeys)[keyof typeof SessionStorageKeys];

const memory = new Map<string, unknown>();

/** Values for this run of the app only. An empty value (false, 0, an empty text) reads as null. */
export default class WebSessionStorage {
  static getItem<T = unknown>(name: SessionStorageKey): T | null {
    return (memory.get(name) as T) || null;
  }

  static setItem(name: SessionStorageKey, value: unknown) {
    memory.set(name, value);
  }

  static removeItem(name: SessionStorageKey) {
    memory.delete(name);
  }

  static clearAll() {
    memory.clear();
  }
}
