import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { now } from '@/core/time/clock';
import { deviceStore } from '@/platform/storage/deviceStore';
import { logFsFailure } from '../analytics/logFsFailure';
import { Cache } from '../storage/cache';

// The request id of each payment whose outcome the guest hasn't learnt. It lies on the device, since they may try
// again after leaving the screen, after a logout or after a restart.

export const PAYMENT_IN_DOUBT = '@paymentInDoubt';

/** After this long, an equal payment is taken to be another one. */
const REPEAT_WITHIN_MS = 60 * 60 * 1000;

/** A digest, so that the device's store holds no amount, message or recipient. */
export const keyOfPayment = (payment: unknown) =>
  PAYMENT_IN_DOUBT + bytesToHex(sha256(utf8ToBytes(JSON.stringify(payment))));

const logStoreFailure = logFsFailure('The note of a payment in doubt was not kept up', 'warn');

export async function findIdInDoubt(key: string) {
  const note = await Cache.getData<{ requestId: string; sentAt: number }>(key).catch(logStoreFailure);
  return note && now().getTime() - note.sentAt < REPEAT_WITHIN_MS ? note.requestId : undefined;
}

export const noteIdInDoubt = (key: string, requestId: string) =>
  Cache.storeData(key, { requestId, sentAt: now().getTime() }).catch(logStoreFailure);

export const forgetIdInDoubt = (key: string) => deviceStore.remove(key).catch(logStoreFailure);
