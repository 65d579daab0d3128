/**
 * Exchanges JSON over HTTP under a time limit. `requestJson` merges the caller's signal and its
 * own timer into one `AbortController`, reads the answer through `readBody` whether it succeeded
 * or not, and then returns it or throws it inside an `HttpError`. The error's message names the
 * host and status but leaves out the path and query.
 */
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

/**
 * Without a `method`, a request with a body is a POST and one without is a GET.
 */
export interface HttpRequest {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  headers?: Record<string, string>;
  /** Sent as JSON. */
  body?: unknown;
  timeoutMs?: number;
  signal?: AbortSignal;
}

/**
 * An empty body gives undefined. Text that isn't JSON is returned unparsed, so an HTML error page
 * still reaches `HttpError.body`.
 */
const readBody = async (response: Response): Promise<unknown> => {
  const text = await response.text();
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
};

/** One exchange of JSON with an outside service. Any answer but a 2xx rejects with an `HttpError`. */
export async function requestJson<T>(url: string, request: HttpRequest = {}): Promise<T> {
  const { body, headers, timeoutMs = 15_000, signal } = request;
  const timeout = new AbortController();
  // Cleared only in `finally`, so the limit covers reading the body as well as waiting for the
  // headers.
  const timer = setTimeout(() => timeout.abort(new Error(`${new URL(url).host} did not answer`)), timeoutMs);
  const stop = () => timeout.abort(signal?.reason);
  signal?.addEventListener('abort', stop);
  try {
    const response = await fetch(url, {
      method: request.method ?? (body === undefined ? 'GET' : 'POST'),
      headers: {
        accept: 'application/json',
        ...(body !== undefined && { 'content-type': 'application/json' }),
        ...headers,
      },
      ...(body !== undefined && { body: JSON.stringify(body) }),
      signal: timeout.signal,
    });
    const answer = await readBody(response);
    if (!response.ok) throw new HttpError(url, response.status, answer);
    return answer as T;
  } finally {
    clearTimeout(timer);
    // A signal that outlives the request would otherwise gather one listener per call.
    signal?.removeEventListener('abort', stop);
  }
}
