import { logFsFailure } from '../../analytics/logFsFailure';
import { freezeCard } from '../../api/banking/cards';
import { newRequestId, sendOnce } from '../../api/sendOnce';
import type { Card } from '../../api/table/banking/cards';

interface Queue {
  /** Never rejects. */
  latest: Promise<unknown>;
  /** As the server last confirmed it. */
  isFrozen: boolean;
  anyFailed: boolean;
}

/** By the card's id, and not by visit: the guest may leave the switch and return before the first answer. */
const queues = new Map<string, Queue>();

/** Meanwhile the server may still give the card as it was before the press. */
export const isBeingFrozen = ({ id }: Card) => queues.has(id);

function send(id: string, isFrozen: boolean) {
  const isAllowed = !isFrozen;
  const controls = {
    isFrozen,
    allowOnlinePayments: isAllowed,
    allowInStorePayments: isAllowed,
    allowATMWithdrawals: isAllowed,
  };
  // Under an id of its own, so that a request that is given up as lost can't freeze or unfreeze the card later.
  return sendOnce(newRequestId(), (requestId) => freezeCard(id, controls, requestId));
}

/**
 * Freezes or unfreezes a card after any earlier request for it, so that the last press decides. Only the last press
 * gets an outcome; its `error` is there if that press failed.
 */
export async function freezeInTurn({ id, isFrozen: wasFrozen }: Card, isFrozen: boolean) {
  const queue = queues.get(id) ?? { latest: Promise.resolve(), isFrozen: wasFrozen, anyFailed: false };
  queues.set(id, queue);
  let failure: { error: unknown } | undefined;
  const request = queue.latest
    .then(() => send(id, isFrozen))
    .then(
      () => {
        queue.isFrozen = isFrozen;
      },
      (error: unknown) => {
        logFsFailure('Unable to change the card’s controls')(error);
        queue.anyFailed = true;
        failure = { error };
      },
    );
  queue.latest = request;
  await request;
  if (queue.latest !== request) return undefined;
  queues.delete(id);
  return { isFrozen: queue.isFrozen, anyFailed: queue.anyFailed, ...failure };
}
