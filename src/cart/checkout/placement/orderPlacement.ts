import { inTime, mayStillArrive } from '@/api/unanswered';
import {
  GraphQLErrorCodes,
  getServerErrors,
  isRefusal,
  parseGraphQLErrorCodes,
} from '@/core/errors/graphQLErrors';
import { logFailure } from '@/core/logging/logFailure';
import { now } from '@/core/time/clock';
import { pause } from '@/core/utils/general';
import { createObservable } from '@/core/utils/observable';
import { getThreeDSError } from '@/payments/model/threeDS';
import type { ServerOrder } from '../../model/order/serverOrder';
import {
  type Fate,
  getFate,
  isPressTooOld,
  OrderFailedError,
  OrderTooLateError,
  OrderUnknownError,
  wasStoppedBySignOut,
} from './orderFate';

export type Phase =
  'idle' | 'checking' | 'pricing' | 'sheetOpen' | 'reloading' | 'committing' | 'verifying' | 'failed';

/** An attempt only moves forward. From each phase it may also end, as "idle" or "failed". */
const NEXT: Record<Phase, readonly Phase[]> = {
  idle: ['checking'],
  failed: ['checking'],
  checking: ['pricing', 'sheetOpen', 'reloading', 'committing'],
  pricing: ['sheetOpen', 'reloading', 'committing'],
  sheetOpen: ['reloading', 'committing'],
  reloading: ['committing'],
  committing: ['verifying'],
  verifying: [],
};

export const isBusy = (phase: Phase) => phase !== 'idle' && phase !== 'failed';

const POLL_MS = 1500;
const POLL_WITHOUT_ANSWER_MS = 5000;
const VERIFYING_READS = 3;
/** An accepted order is paid for: when its store is silent for this long, the cart is let go. */
const STORE_TIMEOUT_MS = 10 * 60_000;
/** The system may end the app right after an order. Whoever comes back later than this isn't led to its page. */
const PAGE_WAITS_MS = 60 * 60_000;

/** Also true without a time, or after the phone's clock was set back. */
const isOlderThan = (ms: number, { sentAt }: SentOrder) => !(Math.abs(Date.now() - sentAt) <= ms);

/** A commit whose outcome isn't known yet. It is stored on the phone before the request is sent. */
export interface SentOrder {
  orxOrderId: string;
  sentAt: number;
  /** The lines and offers that were in the cart. */
  cartIds?: string[];
  /** The card held enough when the order was sent. */
  paysWithKelmCard?: boolean;
}

export interface PlacementServices {
  sentOrder: { get: () => SentOrder | null; set: (order: SentOrder | null) => void };
  /** The lines and offers that belong to the order. */
  getCartIds: (orxOrderId: string) => string[];
  readOrder: (orxOrderId: string) => Promise<ServerOrder | undefined>;
  /** Takes the guest to the order's page. */
  showOrder: (orxOrderId: string) => void;
  /** `cartIds` are the lines and offers that were ordered. The guest may have added others since. */
  onPlaced: (order: ServerOrder, cartIds?: string[]) => void;
  onFailed?: () => void;
  isInForeground: () => boolean;
}

/** Sends the CommitOrder mutation, and gives the order that it answers with. */
export type SendCommit = () => Promise<Pick<ServerOrder, 'status'> | undefined>;

export interface Attempt {
  /** The order of an earlier try whose commit may still arrive. Sending that one again can't pay twice. */
  openOrderId?: string;
  /**
   * Waits until no commit of another order can arrive any more. False if one has arrived: then the guest is taken to
   * that order.
   */
  mayPayFor: (orxOrderId: string) => Promise<boolean>;
  enter: (phase: 'pricing' | 'sheetOpen' | 'reloading') => void;
  /** Resolves once the servers have the order, with or without an answer to `send`. */
  commit: (orxOrderId: string, send: SendCommit) => Promise<void>;
}

/** What the servers know of a sent order. `order` is missing if they don't have it. */
interface Reading {
  fate: Fate;
  order?: ServerOrder;
}

type Steps = (attempt: Attempt) => Promise<unknown>;

const hasCode = (error: unknown, code: GraphQLErrorCodes) =>
  parseGraphQLErrorCodes(error)[0]?.errorCode === code;

/** The newer payment layer hands on the servers' refusal as the cause of its own error. */
const asksWhetherToOrderAgain = (error: unknown) =>
  [error, (error as Error).cause].some((refusal) =>
    hasCode(refusal, GraphQLErrorCodes.COMMIT_ORDER_COOLING_PERIOD),
  );

/** Every order is placed through here, one attempt at a time. The folder's README says what it promises. */
export function createOrderPlacement(services: PlacementServices) {
  const { sentOrder } = services;
  const phase = createObservable<Phase>('idle');
  const leftByLastRun = sentOrder.get()?.orxOrderId;
  let shownOrderId: string | undefined;
  let paysWithKelmCard = false;
  /** Kept after its end. */
  let lastSent: SentOrder | null = null;
  /** What the running or last attempt has sent itself, unless its outcome is unknown. */
  let ownSent: SentOrder | null = null;
  let currentWatch = 0;
  let pressedAt = now();

  function enter(next: Phase) {
    const last = phase.get();
    if (!NEXT[last].includes(next)) throw new Error(`An order can't go from ${last} to ${next}`);
    // Paying in a wallet's sheet is a new press.
    if (next === 'checking' || last === 'sheetOpen') pressedAt = now();
    // Once the commit has been sent, its outcome is looked up however late.
    if (next !== 'verifying' && isPressTooOld(pressedAt)) throw new OrderTooLateError(last === 'reloading');
    phase.set(next);
  }

  function showOnce(orxOrderId: string) {
    if (shownOrderId !== orxOrderId) services.showOrder(orxOrderId);
    shownOrderId = orxOrderId;
  }

  /** Rejects when the order can't be read. */
  async function read(sent: SentOrder): Promise<Reading> {
    const order = await inTime(services.readOrder(sent.orxOrderId)).catch((error: unknown) => {
      if (!hasCode(error, GraphQLErrorCodes.RESOURCE_NOT_FOUND)) throw error;
      return undefined;
    });
    const fate = order ? getFate(order) : 'uncommitted';
    const isOverdue = fate === 'accepted' && isOlderThan(STORE_TIMEOUT_MS, sent);
    return { order, fate: isOverdue ? 'placed' : fate };
  }

  /** Reads the order once, shows it if the servers have it, and forgets it once its outcome is certain. */
  async function check(sent: SentOrder): Promise<Reading> {
    // Taken before the reading: a commit that arrives during it may be missing from the answer.
    const wasInTransit = mayStillArrive(sent.sentAt);
    const reading = await read(sent);
    const { fate, order } = reading;
    // Another read has settled this order meanwhile, or the guest has signed out.
    if (sentOrder.get()?.orxOrderId !== sent.orxOrderId) return reading;

    // If an attempt is running, it reports the failure itself, on the screen where the guest can try again.
    const isReportedByAttempt = fate === 'failed' && isBusy(phase.get());
    // Nobody waits for it any more, unless they have just pressed the button.
    const isLongMade =
      fate === 'placed' &&
      !isBusy(phase.get()) &&
      sent.orxOrderId === leftByLastRun &&
      isOlderThan(PAGE_WAITS_MS, sent);
    // The guest may have left the order's page, and must learn of a failure all the same.
    if (fate === 'failed') shownOrderId = undefined;
    if (fate !== 'uncommitted') lastSent = sent;
    if (fate !== 'uncommitted' && !isReportedByAttempt && !isLongMade) showOnce(sent.orxOrderId);
    if (fate === 'placed' && order) services.onPlaced(order, sent.cartIds);
    if (fate === 'failed') services.onFailed?.();
    const isOpen = fate === 'accepted' || (fate === 'uncommitted' && wasInTransit);
    if (!isOpen) sentOrder.set(null);
    return reading;
  }

  function stopWatching() {
    currentWatch += 1;
  }

  /** Follows the sent order to its end, wherever the guest goes. */
  async function watch(firstWait = 0) {
    stopWatching();
    const own = currentWatch;
    let wait = firstWait;
    while (sentOrder.get()) {
      await pause(wait);
      const sent = sentOrder.get();
      if (!sent || own !== currentWatch) return;
      wait = POLL_MS;
      if (!services.isInForeground()) continue;
      const reading = await check(sent).catch(logFailure('A sent order could not be read', 'warn'));
      if (!reading) wait = POLL_WITHOUT_ANSWER_MS;
    }
  }

  async function verify(sent: SentOrder, commitError: unknown) {
    enter('verifying');
    let reading: Reading | undefined;
    for (let reads = 0; reads < VERIFYING_READS; reads += 1) {
      if (reads > 0) await pause(POLL_MS);
      reading = (await check(sent).catch(logFailure('A sent order could not be read', 'warn'))) ?? undefined;
      if (reading?.order && reading.fate === 'failed') throw new OrderFailedError(reading.order.status);
      if (reading && reading.fate !== 'uncommitted') return;
    }
    // If the order couldn't be read, or the servers never answered the commit, it may still be placed.
    const hasFailed = reading && getServerErrors(commitError);
    throw hasFailed ? commitError : new OrderUnknownError(commitError);
  }

  async function commit(orxOrderId: string, send: SendCommit) {
    if (!(await mayPayFor(orxOrderId))) return;
    enter('committing');
    const earlierTry = sentOrder.get();
    const cartIds = services.getCartIds(orxOrderId);
    const sent = { orxOrderId, sentAt: Date.now(), cartIds, paysWithKelmCard };
    sentOrder.set(sent);
    lastSent = sent;
    ownSent = sent;
    let answer: Awaited<ReturnType<SendCommit>>;
    try {
      answer = await inTime(send());
      if (!answer) throw new Error('The commit was answered without an order');
    } catch (error) {
      // The readings that follow a commit may be stopped too, and that says nothing about the order.
      const isHeldBack = wasStoppedBySignOut(error, 'CommitOrder');
      if (!isRefusal(error) && !getThreeDSError(error) && !isHeldBack) return verify(sent, error);
      // A sign-out has removed it.
      if (sentOrder.get()) sentOrder.set(earlierTry);
      throw error;
    }
    if (getFate(answer) === 'failed') {
      sentOrder.set(null);
      services.onFailed?.();
      throw new OrderFailedError(answer.status);
    }
    if (sentOrder.get()) showOnce(orxOrderId);
  }

  /** The cart may already have been ordered by an earlier try. If so, this opens that order. */
  async function hasEarlierOrder() {
    const sent = sentOrder.get();
    if (!sent) return false;
    shownOrderId = undefined;
    const { fate } = await check(sent).catch((error: unknown) => {
      throw new OrderUnknownError(error);
    });
    return fate === 'accepted' || fate === 'placed';
  }

  async function mayPayFor(orxOrderId: string) {
    const isAnotherOpen = () => (sentOrder.get()?.orxOrderId ?? orxOrderId) !== orxOrderId;
    while (isAnotherOpen()) {
      await pause(POLL_MS);
      if (await hasEarlierOrder()) return false;
    }
    return true;
  }

  /**
   * If this try fails while an earlier one is still open, its error doesn't tell whether the earlier order was
   * placed. Only the question whether the guest means to order again is passed on: sending this order again is safe.
   */
  async function run(steps: Steps) {
    if (await hasEarlierOrder()) return;
    const earlierTry = sentOrder.get();
    try {
      await steps({ enter, commit, mayPayFor, openOrderId: earlierTry?.orxOrderId });
    } catch (error) {
      if (!earlierTry || !sentOrder.get() || error instanceof OrderUnknownError) throw error;
      if (await hasEarlierOrder()) return;
      const isOpen = sentOrder.get() && mayStillArrive(earlierTry.sentAt);
      throw isOpen && !asksWhetherToOrderAgain(error) ? new OrderUnknownError(error) : error;
    }
  }

  /** Runs the steps, unless an attempt is running. Rejects with whatever stopped them. */
  async function attempt(steps: Steps, { withKelmCard = false } = {}) {
    if (isBusy(phase.get())) return;
    enter('checking');
    stopWatching();
    ownSent = null;
    paysWithKelmCard = withKelmCard;
    try {
      await run(steps);
      phase.set('idle');
    } catch (error) {
      if (error instanceof OrderUnknownError) ownSent = null;
      phase.set('failed');
      throw error;
    } finally {
      void watch(POLL_MS);
    }
  }

  /** For an order that has failed, or that of the last try: whether the money for it has stayed on the KelmCard. */
  const isMoneyOnKelmCard = (orxOrderId?: string) =>
    orxOrderId === undefined
      ? ownSent?.paysWithKelmCard === true
      : lastSent?.orxOrderId === orxOrderId && lastSent.paysWithKelmCard === true;

  return { getPhase: phase.get, subscribe: phase.subscribe, attempt, watch, stopWatching, isMoneyOnKelmCard };
}

export type OrderPlacement = ReturnType<typeof createOrderPlacement>;
