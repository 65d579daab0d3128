import { HttpError, requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

const FLUSH_AFTER_MS = 1000;
const KEPT_AT_MOST = 500;

/** A refused batch isn't sent again, unless the service was only busy. */
const isRefusal = (error: unknown) =>
  error instanceof HttpError && error.status < 500 && error.status !== 429;

/**
 * Delivers records to an outside service in small batches, in order and without anybody waiting.
 * Without an address it keeps nothing and says so once; what a dead connection holds up goes out later.
 */
export function createCollector(name: string, getAddress: () => string | undefined) {
  let queue: unknown[] = [];
  let scheduled = false;

  const schedule = () => {
    if (!scheduled) setTimeout(flush, FLUSH_AFTER_MS);
    scheduled = true;
  };

  async function flush() {
    scheduled = false;
    const address = getAddress();
    const batch = queue;
    queue = [];
    if (!address || batch.length === 0) return;
    try {
      await requestJson(address, { body: batch });
    } catch (error) {
      // The next record takes these along.
      if (!isRefusal(error)) queue = [...batch, ...queue].slice(-KEPT_AT_MOST);
    }
  }

  return {
    send(record: unknown) {
      if (getAddress()) {
        queue.push(record);
        schedule();
      } else {
        reportMissingAddress(name, 'its records stay here');
      }
    },
    flush,
  };
}
