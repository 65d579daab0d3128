import { isRefusal } from '@/core/errors/graphQLErrors';
import { pause, withTimeLimit } from '@/core/utils/general';

// For requests that move money. Without an answer, such a request may have been carried out, or may yet be.

const ANSWER_TIMEOUT_MS = 30_000;
/** A request that hasn't reached the servers by then never will. */
export const IN_TRANSIT_MS = 60_000;

/** What has cost a request its answer may last a moment longer. */
const READ_AGAIN_AFTER_MS = [500, 2000];

export const mayStillArrive = (sentAt: number) => Math.abs(Date.now() - sentAt) < IN_TRANSIT_MS;

/** Fails when the servers don't answer in time. */
export const inTime = <Answer>(request: Promise<Answer>) =>
  withTimeLimit(request, ANSWER_TIMEOUT_MS, 'The servers have not answered');

async function readRepeatedly<State>(read: () => Promise<State>): Promise<State> {
  for (const waitMs of READ_AGAIN_AFTER_MS) {
    try {
      return await read();
    } catch {
      await pause(waitMs);
    }
  }
  return read();
}

/** Reads what a failed request has changed. Rejects only when the servers stay out of reach. */
export const readPatiently = <State>(read: () => Promise<State>) => inTime(readRepeatedly(read));

/**
 * For a failed request: reads what it has changed if only its answer got lost. After a refusal, or when that can't be
 * read either, the failure goes on.
 */
export const readAfterLostAnswer = <State>(failure: unknown, read: () => Promise<State>): Promise<State> =>
  isRefusal(failure) ? Promise.reject(failure) : readPatiently(read).catch(() => Promise.reject(failure));
