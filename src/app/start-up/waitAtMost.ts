import { defaultLogger } from '@/core/logging/defaultLogger';

/** Waits for what the app can start without: no longer than the limit, and not when it fails. Both are logged. */
export function waitAtMost(name: string, work: Promise<unknown>, limitMs: number): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(() => {
      defaultLogger.warn({ message: `${name}: the app starts without waiting any longer` });
      resolve();
    }, limitMs);
    work
      .catch((error) => defaultLogger.error({ error, message: `${name}: failed while the app was starting` }))
      .finally(() => {
        clearTimeout(timer);
        resolve();
      });
  });
}
