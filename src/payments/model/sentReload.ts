import { IN_TRANSIT_MS, inTime, mayStillArrive, readAfterLostAnswer } from '@/api/unanswered';
import { isRefusal } from '@/core/errors/graphQLErrors';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { pause } from '@/core/utils/general';

// The servers can't recognise a repeated reload. So no reload is sent while an earlier one may still arrive.

const POLL_MS = 2000;

/** A KelmCard, as the answers describe it that move money. */
export interface CardBalance {
  /** Cents. */
  currentBalance: number;
  fdAccountId?: string | null;
  cardNumber?: string | null;
}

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

/** The card as soon as it holds the `wanted` cents, or no unanswered reload can raise its balance any more. */
async function readSettledCard(readCard: () => Promise<CardBalance>, wanted: number) {
  for (;;) {
    const isFinal = !isReloadInTransit();
    const card = await inTime(readCard());
    if (isFinal || card.currentBalance >= wanted) return card;
    await pause(POLL_MS);
  }
}

export async function readSettledBalance(readBalance: () => Promise<number>, wanted: number) {
  const readCard = async () => ({ currentBalance: await readBalance() });
  return (await readSettledCard(readCard, wanted)).currentBalance;
}

interface Funding {
  /** Cents on the card before, where they are known. Without them a lost answer is a failure. */
  balance: number | undefined;
  amount: number;
  readCard: () => Promise<CardBalance>;
  send: () => Promise<CardBalance>;
}

/**
 * Reloads the KelmCard and returns its new state. If the answer is lost, the balance tells whether the money has
 * moved. If an earlier reload turns out to have arrived, that one counts and no other is made.
 */
export async function fundOnce({ balance, amount, readCard, send }: Funding) {
  function takeAsAnswer(card: CardBalance) {
    forgetSentReload();
    return card;
  }
  if (balance !== undefined && hasUnansweredReload()) {
    const card = await readSettledCard(readCard, balance + 1);
    if (card.currentBalance > balance) return takeAsAnswer(card);
  }
  return trackReload(send).catch(async (error) => {
    if (balance === undefined) throw error;
    const card = await readAfterLostAnswer(error, readCard);
    if (card.currentBalance < balance + amount) throw error;
    return takeAsAnswer(card);
  });
}
