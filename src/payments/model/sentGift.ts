import { randomUUID } from 'expo-crypto';
import type { SendGiftInput } from '@/api/main/generated/schema';
import { inTime } from '@/api/unanswered';
import { isRefusal } from '@/core/errors/graphQLErrors';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';

const { GIFT_IN_DOUBT } = StorageKeys;

/** After this long, the same gift to the same address is a new one. */
const REPEAT_WITHIN_MS = 60 * 60 * 1000;

type Gift = Omit<SendGiftInput, 'requestId'>;

/** Kept on the phone, since the guest may try again after a restart. */
interface GiftInDoubt {
  input: SendGiftInput;
  sentAt: number;
}

function findRequestId({ giftId, email }: Gift) {
  const inDoubt = WebLocalStorage.getItem<GiftInDoubt>(GIFT_IN_DOUBT);
  if (!inDoubt || Date.now() - inDoubt.sentAt > REPEAT_WITHIN_MS) return undefined;
  const { input } = inDoubt;
  return input.giftId === giftId && input.email === email ? input.requestId : undefined;
}

/**
 * The servers send one gift for each request id. So a lost answer is simply asked for again, and a guest who tries
 * again while the outcome is unknown repeats the same request.
 */
export async function sendGiftOnce<Answer>(gift: Gift, send: (input: SendGiftInput) => Promise<Answer>) {
  const input = { ...gift, requestId: findRequestId(gift) ?? randomUUID() };
  WebLocalStorage.setItem(GIFT_IN_DOUBT, { input, sentAt: Date.now() } satisfies GiftInDoubt);
  const attempt = () => inTime(send(input));
  try {
    const answer = await attempt().catch((error) => (isRefusal(error) ? Promise.reject(error) : attempt()));
    WebLocalStorage.removeItem(GIFT_IN_DOUBT);
    return answer;
  } catch (error) {
    if (isRefusal(error)) WebLocalStorage.removeItem(GIFT_IN_DOUBT);
    throw error;
  }
}
