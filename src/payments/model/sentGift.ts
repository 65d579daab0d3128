import { randomUUID } from 'expo-crypto';
import type { SendGiftInput } from '@/api/main/generated/schema';
import { inTime } from '@/api/unanswered';
import { isRefusal } from '@/core/errors/graphQLErrors';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';

const { GIFTS_IN_DOUBT, LAST_SENT_GIFT } = StorageKeys;

/** After this long, the same gift to the same address is a new one. */
const REPEAT_WITHIN_MS = 60 * 60 * 1000;

/** A guest who has gone on needs this long to read that it was sent. Until then, the same gift isn't a new one. */
const READ_MS = 2000;

/** For this long the page names the last gift, or a guest who left before the answer might send it again. */
const REMEMBER_FOR_MS = 24 * 60 * 60 * 1000;

type Gift = Omit<SendGiftInput, 'requestId'>;

type SentGift = Gift & { sentAt: number };

export function readLastGift(cardId: string) {
  const last = WebLocalStorage.getItem<SentGift>(LAST_SENT_GIFT);
  return last?.cardId === cardId && Date.now() - last.sentAt < REMEMBER_FOR_MS ? last : undefined;
}

interface GiftInDoubt {
  input: SendGiftInput;
  until: number;
}

/** They are kept on the phone, since the guest may try again after a restart. */
const readDoubts = () =>
  (WebLocalStorage.getItem<GiftInDoubt[]>(GIFTS_IN_DOUBT) ?? []).filter(({ until }) => Date.now() < until);

/**
 * The servers send one gift for each request id. So a lost answer is simply asked for again, and a guest who tries
 * again while the outcome is unknown repeats the same request.
 */
export async function sendGiftOnce<Answer>(gift: Gift, send: (input: SendGiftInput) => Promise<Answer>) {
  const isSame = ({ input: { cardId, giftId, email } }: GiftInDoubt) =>
    cardId === gift.cardId && giftId === gift.giftId && email === gift.email;
  const requestId = readDoubts().find(isSame)?.input.requestId ?? randomUUID();
  const input = { ...gift, requestId };
  const readOthers = () => readDoubts().filter((doubt) => !isSame(doubt));
  const doubtFor = (ms: number) =>
    WebLocalStorage.setItem(GIFTS_IN_DOUBT, [...readOthers(), { input, until: Date.now() + ms }]);

  doubtFor(REPEAT_WITHIN_MS);
  const attempt = () => inTime(send(input));
  try {
    const answer = await attempt().catch((error) => (isRefusal(error) ? Promise.reject(error) : attempt()));
    doubtFor(READ_MS);
    WebLocalStorage.setItem(LAST_SENT_GIFT, { ...gift, sentAt: Date.now() });
    return answer;
  } catch (error) {
    if (isRefusal(error)) WebLocalStorage.setItem(GIFTS_IN_DOUBT, readOthers());
    throw error;
  }
}
