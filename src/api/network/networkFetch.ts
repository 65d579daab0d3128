import { pause } from '@/core/utils/general';
import type { Connection } from '@/platform/device/networkState';
import { HttpError, type HttpRequest, isTimeout, requestJson } from '@/platform/services/http';

const PAUSE_MS = 300;

export interface NetworkRequest<Answer, Result> extends Pick<HttpRequest, 'method' | 'headers' | 'body'> {
  /** The status as last known: without a connection a failure is final. */
  connection: Connection;
  /** How often to ask again after a failure. */
  maxRetries?: number;
  /** Takes the result out of the answer, or throws to fail the request. */
  read: (answer: Answer) => Result;
  /** May throw the caller's own error in place of the failure. */
  catch?: (error: unknown) => void;
}

/** The server could not be reached. Told apart by its own member `connectionError`. */
class ConnectionError extends Error {
  readonly connectionError = true;
}

export const isConnectionError = (error: unknown) =>
  typeof error === 'object' && error !== null && Object.hasOwn(error, 'connectionError');

/** The servers' own words, for whoever looks for them in the message. */
function toFailure(error: unknown): Error {
  if (!(error instanceof HttpError)) return new ConnectionError('No connection', { cause: error });
  const { errors } = (error.body ?? {}) as { errors?: { message?: string }[] };
  const messages = Array.isArray(errors) ? errors.map(({ message }) => message) : [];
  return new Error([error.message, ...messages].join(': '), { cause: error });
}

/** Another try can only help when the server was out of reach or in trouble, or gave half an answer. */
const mayPass = (error: unknown) =>
  error instanceof HttpError
    ? error.status < 300 || error.status >= 500 || error.status === 429
    : !isTimeout(error);

async function exchange<Answer>(
  address: string,
  request: HttpRequest,
  retries: number,
  pauseMs = PAUSE_MS,
): Promise<Answer> {
  try {
    return await requestJson<Answer>(address, request);
  } catch (error) {
    if (retries <= 0 || !mayPass(error)) throw toFailure(error);
  }
  await pause(pauseMs);
  return exchange(address, request, retries - 1, pauseMs * 2);
}

/** The caller may replace the error with one of its own. It keeps the mark of a lost connection. */
function toCallersError(failure: unknown, translate?: (error: unknown) => void): unknown {
  try {
    translate?.(failure);
    return failure;
  } catch (own) {
    return isConnectionError(failure) ? Object.assign(Object(own), { connectionError: true }) : own;
  }
}

/** One exchange of JSON outside the GraphQL client, with as many further tries as the caller allows. */
export async function networkFetch<Answer, Result>(
  address: string,
  { method, headers, body, connection, maxRetries = 0, ...request }: NetworkRequest<Answer, Result>,
): Promise<Result> {
  try {
    const retries = connection.connected ? maxRetries : 0;
    return request.read(await exchange<Answer>(address, { method, headers, body }, retries));
  } catch (error) {
    throw toCallersError(error, request.catch);
  }
}
