import { defaultFlags } from '../services/defaultFlags.ts';

/** The flag service's values. The same for everybody, but switchable while the app runs. */
export class Flags {
  /** Another number whenever a value has changed, also after a restart. */
  version = Date.now();
  #switched = new Map<string, unknown>();
  #waiting = new Set<() => void>();

  all = (): Record<string, unknown> => ({
    ...Object.fromEntries(Object.entries(defaultFlags).map(([key, { value }]) => [key, value])),
    ...Object.fromEntries(this.#switched),
  });

  /** By key, which of its values a flag has: 0 for the default, 1 for a switched one. */
  variations = (): Record<string, number> =>
    Object.fromEntries(Object.keys(this.all()).map((key) => [key, this.#switched.has(key) ? 1 : 0]));

  /** No value, or null, brings the default back. */
  switch(key: string, value?: unknown): void {
    if (value === undefined || value === null) this.#switched.delete(key);
    else this.#switched.set(key, value);
    this.#announce();
  }

  /** Settles as soon as the version is another than the given one, at the latest after the given time. */
  changedSince(version: number, ms: number): Promise<void> {
    if (version !== this.version) return Promise.resolve();
    return new Promise((resolve) => {
      const done = () => {
        clearTimeout(timer);
        this.#waiting.delete(done);
        resolve();
      };
      const timer = setTimeout(done, ms);
      this.#waiting.add(done);
    });
  }

  /** Lets go of everybody who waits for a change. */
  release(): void {
    for (const done of this.#waiting) done();
  }

  reset(): void {
    this.#switched.clear();
    this.#announce();
  }

  #announce(): void {
    this.version += 1;
    this.release();
  }
}
