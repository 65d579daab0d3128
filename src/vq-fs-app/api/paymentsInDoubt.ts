import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { now } from '@/core/time/clock';
import { deviceStore } from '@/platform/storage/deviceStore';
import { logFsFailure } from '../analytics/logFsFailure';
import { Cache } from '../storage/cache';

// The request ids of payments whose outcome is unknown. They are stored on the phone, because the guest may try again
// after a logout or a restart.

export const PAYMENT_IN_DOUBT = '@paymentInDoubt';

/** After this long, an equal payment is taken to be another one. */
const REPEAT_WITHIN_MS = 60 * 60 * 1000;

/** Hashed, so that the storage contains no amounts, messages or recipients. */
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
