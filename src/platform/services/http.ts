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

/** Two spellings of one header would be sent as a list of both values. */
const inLowerCase = (headers: Record<string, string> = {}) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));

/** One exchange of JSON with an outside service. Any answer but a 2xx rejects with an `HttpError`. */
export async function requestJson<T>(url: string, request: HttpRequest = {}): Promise<T> {
  const { body, headers, timeoutMs = 15_000, signal } = request;
  const exchange = new AbortController();
  let stopReason: unknown;
  const stop = (reason: unknown) => {
    stopReason = reason;
    exchange.abort(reason);
  };
  const giveUp = () =>
    stop(Object.assign(new Error(`${new URL(url).host} did not answer`), { name: 'TimeoutError' }));
  const timer = setTimeout(giveUp, timeoutMs);
  const follow = () => stop(signal?.reason);
  signal?.addEventListener('abort', follow);
  if (signal?.aborted) follow();
  try {
    const response = await fetch(url, {
      method: request.method ?? (body === undefined ? 'GET' : 'POST'),
      headers: {
        accept: 'application/json',
        ...(body !== undefined && { 'content-type': 'application/json' }),
        ...inLowerCase(headers),
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
      signal: exchange.signal,
    });
    const answer = await readBody(response);
    if (!response.ok) throw new HttpError(url, response.status, answer);
    return answer as T;
  } catch (error) {
    // Some platforms reject without the reason, and a timeout would pass for a request nobody wanted.
    throw stopReason ?? error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', follow);
  }
}
