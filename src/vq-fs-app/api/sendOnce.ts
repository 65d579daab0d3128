import { randomUUID } from 'expo-crypto';
import { accepted, type FsAnswer, isClientError, statusOf } from './answers';
import { call } from './call';
import { requestTable } from './table/endpoint';

/**
 * Make one for each payment that the guest confirms. After an `OutcomeUnknownError`, send the same id again; after
 * any other failure, use a new one.
 */
export const newRequestId = () => randomUUID();

/** The money may or may not have moved, and the server can't be asked just now. */
export class OutcomeUnknownError extends Error {
  override name = 'OutcomeUnknownError';
}

const mayHaveArrived = (error: unknown) => isClientError(error) && (statusOf(error) ?? 500) >= 500;

/**
 * Sends a request that must be carried out at most once. If the answer is lost, it asks the server what became of the
 * request. It also asks if a repeated request is refused, because the first one may have succeeded.
 */
export async function sendOnce<T>(
  requestId: string,
  send: (requestId: string) => FsAnswer<T>,
  isRepeat = false,
): Promise<T> {
  try {
    return await accepted(send(requestId));
  } catch (error) {
    if (!isRepeat && !mayHaveArrived(error)) throw error;
    const outcome = await accepted(call(requestTable.resolveRequest, { params: { requestId } })).catch(
      (cause: unknown) => {
        throw new OutcomeUnknownError('The outcome of the request is unknown', { cause });
      },
    );
    if (outcome.carriedOut) return outcome.answer as T;
    throw error;
  }
}
