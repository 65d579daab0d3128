import { HttpError, requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

const FLUSH_AFTER_MS = 1000;
const KEPT_AT_MOST = 500;

/** A refused batch isn't sent again, unless the service was only busy. */
const isRefusal = (error: unknown) =>
  error instanceof HttpError && error.status < 500 && error.status !== 429;

/**
 * Sends records to an outside service in small batches and in order, in the background. After a lost connection they
 * are sent later. Without an address nothing is kept, which is logged once.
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
      // These go out with the next record.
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
