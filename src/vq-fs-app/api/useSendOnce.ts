import { useState } from 'react';
import { now } from '@/core/time/clock';
import { useToast } from '../components/controls/useToast';
import type { FsAnswer } from './answers';
import { findIdInDoubt, forgetIdInDoubt, keyOfPayment, noteIdInDoubt } from './paymentsInDoubt';
import { newRequestId, OutcomeUnknownError, sendOnce } from './sendOnce';

type Send<T> = (requestId: string) => FsAnswer<T>;

/**
 * A guest who has gone on needs this long to read that a payment was made. Until then, an equal one still counts as
 * the same.
 */
const READ_MS = 2000;

/** On any screen. */
let lastMade = { key: '', requestId: '', at: 0 };

const findIdJustMade = (key: string) =>
  lastMade.key === key && now().getTime() - lastMade.at < READ_MS ? lastMade.requestId : undefined;

export function createOnceSender() {
  const underWay = new Map<string, Promise<unknown>>();
  /** Kept in memory too, in case the device's store is full. */
  const idsInDoubt = new Map<string, string>();

  async function attempt<T>(key: string, send: Send<T>, onRepeat?: () => void) {
    const earlierId = idsInDoubt.get(key) ?? (await findIdInDoubt(key)) ?? findIdJustMade(key);
    const requestId = earlierId ?? newRequestId();
    if (earlierId) onRepeat?.();
    // Stored before the request is sent, since the app may be closed while it waits.
    idsInDoubt.set(key, requestId);
    await noteIdInDoubt(key, requestId);

    const forget = () => {
      idsInDoubt.delete(key);
      return forgetIdInDoubt(key);
    };
    try {
      const answer = await sendOnce(requestId, send, earlierId !== undefined);
      lastMade = { key, requestId, at: now().getTime() };
      await forget();
      return answer;
    } catch (error) {
      if (!(error instanceof OutcomeUnknownError)) await forget();
      throw error;
    }
  }

  return <T>(payment: unknown, send: Send<T>, onRepeat?: () => void) => {
    const key = keyOfPayment(payment);
    const outcome = underWay.get(key) ?? attempt(key, send, onRepeat).finally(() => underWay.delete(key));
    underWay.set(key, outcome);
    return outcome as Promise<T>;
  };
}

/**
 * As `sendOnce`, but it manages the request ids. A second press waits for the payment in progress. If a payment's
 * outcome is unknown, an equal one is sent with the same id, and `onRepeat` is called.
 */
export function useSendOnce() {
  const toast = useToast();
  const [sendOnceOnly] = useState(createOnceSender);
  const send: typeof sendOnceOnly = (...request) => {
    // What is said of an earlier try must not stand beside the outcome of this one.
    toast.closeAll();
    return sendOnceOnly(...request);
  };
  return send;
}
