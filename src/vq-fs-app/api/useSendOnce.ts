import { useState } from 'react';
import type { FsAnswer } from './answers';
import { newRequestId, OutcomeUnknownError, sendOnce } from './sendOnce';

export function createOnceSender() {
  const idsInDoubt = new Map<string, string>();
  return async <T>(payment: unknown, send: (requestId: string) => FsAnswer<T>) => {
    const key = JSON.stringify(payment);
    const requestId = idsInDoubt.get(key) ?? newRequestId();
    idsInDoubt.set(key, requestId);
    try {
      const answer = await sendOnce(requestId, send);
      idsInDoubt.delete(key);
      return answer;
    } catch (error) {
      if (!(error instanceof OutcomeUnknownError)) idsInDoubt.delete(key);
      throw error;
    }
  };
}

/**
 * `sendOnce` with the ids seen to. While a payment is under way or its outcome is unknown, an equal one goes out
 * under the same id, so that a second press or a second try can't pay twice. Remembers for as long as its caller lives.
 */
export const useSendOnce = () => useState(createOnceSender)[0];
