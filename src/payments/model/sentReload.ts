import { IN_TRANSIT_MS, inTime, mayStillArrive } from '@/api/unanswered';
import { isRefusal } from '@/core/errors/graphQLErrors';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { pause } from '@/core/utils/general';

// The servers can't tell a repeated reload from a new one. So none is sent while another may still be on its way.

const POLL_MS = 2000;

const readSentAt = () => WebLocalStorage.getItem<number>(StorageKeys.RELOAD_SENT_AT);

/** However long ago that was, the balance on the screen may not show it. */
export const hasUnansweredReload = () => readSentAt() !== null;

function isReloadInTransit() {
  const sentAt = readSentAt();
  return sentAt !== null && mayStillArrive(sentAt);
}

export const forgetSentReload = () => void WebLocalStorage.removeItem(StorageKeys.RELOAD_SENT_AT);

/** Keeps the reload in mind until it is answered, also over a restart. */
export async function trackReload<Answer>(send: () => Promise<Answer>) {
  WebLocalStorage.setItem(StorageKeys.RELOAD_SENT_AT, Date.now());
  const answer = await inTime(send()).catch((error: unknown) => {
    if (isRefusal(error)) forgetSentReload();
    throw error;
  });
  forgetSentReload();
  return answer;
}

/** Calls back once a reload that is in transit has had its time to arrive. Returns what calls that off. */
export function afterTransit(callBack: () => void) {
  const sentAt = readSentAt();
  if (sentAt === null || !mayStillArrive(sentAt)) return undefined;
  const timer = setTimeout(() => hasUnansweredReload() && callBack(), sentAt + IN_TRANSIT_MS - Date.now());
  return () => clearTimeout(timer);
}

/** The card's balance, as soon as it is the `wanted` one or no unanswered reload can raise it any more. */
export async function readSettledBalance(readBalance: () => Promise<number>, wanted: number) {
  for (;;) {
    const isFinal = !isReloadInTransit();
    const balance = await inTime(readBalance());
    if (isFinal || balance >= wanted) return balance;
    await pause(POLL_MS);
  }
}
