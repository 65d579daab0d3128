import { protectedStore } from './protectedStore';

const ENTRY = 'identity';
let memory: Record<string, string | null> = {};

/**
 * Who is signed in, kept apart from the key-value store and its mirror.
 * `getItem` answers at once, but knows what an earlier run left only after `sync` has resolved.
 */
export const identityStore = {
  async sync() {
    const stored = await protectedStore.get(ENTRY);
    memory = { ...(stored ? JSON.parse(stored) : {}), ...memory };
  },
  getItem: (name: string): string | null => memory[name] ?? null,
  async setItem(name: string, value: string | null) {
    const entries = { ...memory, [name]: value };
    memory = entries;
    try {
      await protectedStore.set(ENTRY, JSON.stringify(entries));
    } catch (error) {
      // What is still stored may name a guest who has left.
      if (memory === entries) await protectedStore.remove(ENTRY);
      throw error;
    }
  },
};
