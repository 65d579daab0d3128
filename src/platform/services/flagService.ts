import { isInForeground, onForegroundChange } from '../device/foreground';
import { requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

type Flags = Record<string, unknown>;

export interface FlagServiceConfig {
  mobileKey: string | undefined;
  /** Asks the service to say which variation each value is. */
  evaluationReasons: boolean;
}

interface VariationDetail {
  value: unknown;
  variationIndex?: number | undefined;
}

interface Evaluation {
  /** Another number whenever a flag has changed. */
  version: number;
  flags: Flags;
  variations?: Record<string, number>;
}

const CLIENT_VERSION = '1.0.0';
const ANSWER_WAIT_MS = 5000;
const RETRY_AFTER_MS = 5000;

/**
 * The client of the flag service, which evaluates all flags for a user. While there is a listener and the app is in
 * the foreground, a request stays open that the service answers as soon as a flag changes. Without an address there
 * are no flags, which is logged once.
 */
export function createFlagService(getAddress: () => string | undefined) {
  const listeners = new Map<string, () => void>();
  let config: FlagServiceConfig | undefined;
  let user: object = {};
  let evaluation: Evaluation | undefined;
  let latestRequest = 0;
  let listening: AbortController | undefined;
  let stopWatchingForeground: (() => void) | undefined;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;

  const hasAddress = () => {
    if (getAddress()) return true;
    reportMissingAddress('flags', 'every flag keeps its default');
    return false;
  };

  /** If a version is given, the service answers when there is a newer one, or after a time limit. */
  const ask = (options: { since?: number | undefined; timeoutMs?: number; signal?: AbortSignal }) => {
    const { since, ...request } = options;
    const reasons = Boolean(config?.evaluationReasons);
    return requestJson<Evaluation>(`${getAddress()}?reasons=${reasons}${since ? `&since=${since}` : ''}`, {
      body: user,
      ...(config?.mobileKey && { headers: { authorization: config.mobileKey } }),
      ...request,
    });
  };

  async function evaluate(timeoutMs: number) {
    if (!hasAddress()) return;
    latestRequest += 1;
    const request = latestRequest;
    evaluation = undefined;
    stopListening();
    try {
      const answer = await ask({ timeoutMs });
      if (request === latestRequest) evaluation = answer;
    } finally {
      if (request === latestRequest) listen();
    }
  }

  function listen() {
    if (listening || !config || listeners.size === 0 || !isInForeground() || !hasAddress()) return;
    listening = new AbortController();
    void hearChanges(listening.signal);
  }

  function stopListening() {
    clearTimeout(retryTimer);
    listening?.abort();
    listening = undefined;
  }

  async function hearChanges(signal: AbortSignal) {
    try {
      while (!signal.aborted) {
        const answer = await ask({ since: evaluation?.version, signal });
        if (signal.aborted) return;
        const isNew = answer.version !== evaluation?.version;
        evaluation = answer;
        if (isNew) for (const onChange of listeners.values()) onChange();
      }
    } catch {
      // The connection is lost, or there is no listener any more.
      if (!signal.aborted) retryTimer = setTimeout(hearChanges, RETRY_AFTER_MS, signal);
    }
  }

  return {
    /** Starts as this user; rejects when the service doesn't answer within the wait. */
    async configure(newConfig: FlagServiceConfig, newUser: object, waitMs: number) {
      stopWatchingForeground ??= onForegroundChange(() => (isInForeground() ? listen() : stopListening()));
      config = newConfig;
      user = newUser;
      await evaluate(waitMs);
    },
    async identify(newUser: object) {
      user = newUser;
      await evaluate(ANSWER_WAIT_MS);
    },
    async allFlags(): Promise<Flags> {
      if (!evaluation) await evaluate(ANSWER_WAIT_MS);
      return { ...evaluation?.flags };
    },
    registerAllFlagsListener(id: string, onChange: () => void) {
      listeners.set(id, onChange);
      listen();
    },
    unregisterAllFlagsListener(id: string) {
      listeners.delete(id);
      if (listeners.size === 0) stopListening();
    },
    async jsonVariationDetail(key: string, defaultValue: unknown): Promise<VariationDetail> {
      return {
        value: evaluation?.flags[key] ?? defaultValue,
        variationIndex: evaluation?.variations?.[key],
      };
    },
    async boolVariation(key: string, defaultValue: boolean) {
      const value = evaluation?.flags[key];
      return typeof value === 'boolean' ? value : defaultValue;
    },
    getVersion: () => CLIENT_VERSION,
    isInitialized: async () => Boolean(config && evaluation),
    async getConnectionMode() {
      if (!config || !evaluation) return 'OFFLINE';
      return listening ? 'STREAMING' : 'ON_DEMAND';
    },
    async close() {
      latestRequest += 1;
      stopListening();
      stopWatchingForeground?.();
      stopWatchingForeground = undefined;
      listeners.clear();
      config = undefined;
    },
  };
}

export type FlagClient = ReturnType<typeof createFlagService>;

/** What the host uses of it. */
export type FlagService = Omit<
  FlagClient,
  'boolVariation' | 'getVersion' | 'isInitialized' | 'getConnectionMode'
>;
