export class HttpError extends Error {
  override name = 'HttpError';
  readonly status: number;
  readonly body: unknown;

  constructor(url: string, status: number, body: unknown) {
    super(`${new URL(url).host} answered ${status}`);
    this.status = status;
    this.body = body;
  }
}

/** The server didn't accept who is asking. */
export const isUnauthorized = (error: unknown) => error instanceof HttpError && error.status === 401;

/** The server was silent for as long as it may be. Whoever asks again at once waits as long again. */
export const isTimeout = (error: unknown) => (error as Error | undefined)?.name === 'TimeoutError';

export interface HttpRequest {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  headers?: Record<string, string>;
  /** Sent as JSON. */
  body?: unknown;
  timeoutMs?: number;
  signal?: AbortSignal;
}

const readBody = async (response: Response): Promise<unknown> => {
  const text = await response.text();
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
};

/** `fetch` would join two values of a header that is written in two ways. */
const inLowerCase = (headers: Record<string, string> = {}) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

/** A timer that is this late has waited for a phone that slept. */
const ASLEEP_MS = 5000;

/** Runs a request with a time limit. The caller's signal can abort it too. */
async function within<T>(
  url: string,
  { timeoutMs = 15_000, signal }: { timeoutMs?: number; signal?: AbortSignal | null },
  run: (signal: AbortSignal, allow: (moreMs: number) => void) => Promise<T>,
) {
  const exchange = new AbortController();
  let stopReason: unknown;
  const stop = (reason: unknown) => {
    stopReason = reason;
    exchange.abort(reason);
  };
  const giveUp = (dueAt: number) => {
    const { host } = new URL(url);
    // The sleep has cost the answer, so this is a lost connection.
    if (Date.now() - dueAt > ASLEEP_MS) stop(new Error(`The phone slept before ${host} answered`));
    else stop(Object.assign(new Error(`${host} did not answer`), { name: 'TimeoutError' }));
  };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const allow = (ms: number) => {
    clearTimeout(timer);
    timer = setTimeout(giveUp, ms, Date.now() + ms);
  };
  allow(timeoutMs);
  const follow = () => stop(signal?.reason);
  signal?.addEventListener('abort', follow);
  if (signal?.aborted) follow();
  try {
    return await run(exchange.signal, allow);
  } catch (error) {
    // Some platforms reject without the reason for the abort. Then a timeout would look like an abort by the caller.
    throw stopReason ?? error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', follow);
  }
}

/** The time limit for the body, which may be long on a slow connection. */
const BODY_TIMEOUT_MS = 60_000;

/**
 * Like `fetch`, but with time limits for the first byte and for the body. It resolves only when the whole answer has
 * arrived.
 */
export const fetchInTime: typeof fetch = (url, options) =>
  within(String(url), { signal: options?.signal }, async (signal, allow) => {
    const response = await fetch(url, { ...options, signal });
    allow(BODY_TIMEOUT_MS);
    const text = await response.text();
    return Object.assign(response, { text: async () => text, json: async () => JSON.parse(text) });
  });

/**
 * One exchange of JSON with an outside service. Any answer but a 2xx rejects with an `HttpError`, and so does a 2xx with
 * half an answer or an error page.
 */
export function requestJson<T>(url: string, request: HttpRequest = {}): Promise<T> {
  const { body, headers } = request;
  return within(url, request, async (signal) => {
    const response = await fetch(url, {
      method: request.method ?? (body === undefined ? 'GET' : 'POST'),
      headers: {
        accept: 'application/json',
        ...(body !== undefined && { 'content-type': 'application/json' }),
        ...inLowerCase(headers),
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
      signal,
    });
    const answer = await readBody(response);
    const isReadable = typeof answer !== 'string';
    if (!response.ok || !isReadable) throw new HttpError(url, response.status, answer);
    return answer as T;
  });
}
