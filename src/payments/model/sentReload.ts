import { IN_TRANSIT_MS, inTime, mayStillArrive, readAfterLostAnswer, readPatiently } from '@/api/unanswered';
import { isPressTooOld } from '@/cart/checkout/placement/orderFate';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { logFailure } from '@/core/logging/logFailure';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { now } from '@/core/time/clock';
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

interface SentReload {
  sentAt: number;
  /** Cents. */
  amount: number;
}

const readSentReload = () => WebLocalStorage.getItem<SentReload>(StorageKeys.SENT_RELOAD);

function isReloadInTransit() {
  const sent = readSentReload();
  return sent !== null && mayStillArrive(sent.sentAt);
}

export const forgetSentReload = () => void WebLocalStorage.removeItem(StorageKeys.SENT_RELOAD);

/** Keeps the reload in mind until it is answered, also over a restart. */
export async function trackReload<Answer>(send: () => Promise<Answer>, amount: number) {
  WebLocalStorage.setItem(StorageKeys.SENT_RELOAD, { sentAt: Date.now(), amount });
  const answer = await inTime(send()).catch((error: unknown) => {
    if (isRefusal(error)) forgetSentReload();
    throw error;
  });
  forgetSentReload();
  return answer;
}

/**
 * Reads the balance once an unanswered reload has had its time to arrive. From then on the screens show what has
 * become of it, so it is forgotten. Returns what calls that off.
 */
export function afterTransit(readBalance: () => Promise<unknown>) {
  const sent = readSentReload();
  if (!sent) return undefined;
  const read = async () => {
    if (!readSentReload()) return;
    await readBalance();
    if (!isReloadInTransit()) forgetSentReload();
  };
  const timer = setTimeout(
    () => read().catch(logFailure('The balance after an unanswered reload could not be read', 'warn')),
    sent.sentAt + IN_TRANSIT_MS - Date.now(),
  );
  return () => clearTimeout(timer);
}

/** The card as soon as it holds the `wanted` cents, or no unanswered reload can raise its balance any more. */
async function readSettledCard(readCard: () => Promise<CardBalance>, wanted: number) {
  for (;;) {
    const isFinal = !isReloadInTransit();
    const card = await readPatiently(readCard);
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
  /** When the guest asked for it, if that wasn't just now. */
  pressedAt?: Date;
  readCard: () => Promise<CardBalance>;
  send: () => Promise<CardBalance>;
}

/**
 * Reloads the KelmCard and returns its new state. If the answer is lost, the balance tells whether the money has
 * moved. If an earlier reload turns out to have arrived, that one counts and no other is made.
 */
export async function fundOnce({ balance, amount, pressedAt = now(), readCard, send }: Funding) {
  function takeAsAnswer(card: CardBalance) {
    forgetSentReload();
    return card;
  }
  const earlier = readSentReload();
  if (balance !== undefined && earlier) {
    const card = await readSettledCard(readCard, balance + earlier.amount);
    if (card.currentBalance >= balance + earlier.amount) return takeAsAnswer(card);
  }
  // The phone may have slept over the wait.
  if (isPressTooOld(pressedAt)) throw new Error('The press was too long ago to move money');
  return trackReload(send, amount).catch(async (error) => {
    if (balance === undefined) throw error;
    const card = await readAfterLostAnswer(error, readCard);
    if (card.currentBalance < balance + amount) throw error;
    return takeAsAnswer(card);
  });
}
