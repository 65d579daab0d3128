/*
 * Turns a query text and its parameters into one request to the content system, and gives back
 * only the result field of the answer. Short queries travel in the address by GET, longer ones in
 * the body by POST. An error record becomes a GroqError whether it comes in a normal answer or
 * inside a failed request.
 */
import { networkFetch } from '@/api/network/networkFetch';
import type { Connection } from '@/platform/device/networkState';

const LONGEST_GET_BYTES = 7500;
const MAX_RETRIES = 3;
const ASSUMED_CONNECTION: Connection = { connected: true, connectionType: 'unknown' };

interface GroqFailure {
  description: string;
  end?: number;
  query?: string;
  start?: number;
  type?: string;
}

interface GroqAnswer<Result> {
  result: Result;
  error?: GroqFailure;
}

export class GroqError extends Error {
  override name = 'GroqError';
  readonly description: string;
  readonly end?: number;
  readonly query?: string;
  readonly start?: number;
  readonly type?: string;

  constructor({ description, end, query, start, type }: GroqFailure) {
    super(`Error executing Sanity query: ${description}`);
    this.description = description;
    this.end = end;
    this.query = query;
    this.start = start;
    this.type = type;
  }
}

/**
 * Each match is a continuation byte, which the text's length leaves out. For "é" the length is 1
 * and the encoded form is %C3%A9, where %A9 matches, giving 2.
 */
export const lengthInUtf8Bytes = (text: string) =>
  text.length + (encodeURIComponent(text).match(/%[89AB]/gi)?.length ?? 0);

function readAnswer<Result>({ error, result }: GroqAnswer<Result>) {
  if (error) throw new GroqError(error);
  return result;
}

/** A faulty query is answered with status 400, and the error record in its body. */
function throwGroqError(failure: unknown): never {
  const error = (failure as { cause?: { body?: Partial<GroqAnswer<unknown>> } }).cause?.body?.error;
  // Failures without a described query error, such as a lost connection, are passed on unchanged.
  throw error?.description ? new GroqError(error) : failure;
}

/** Asks the content system in its own query language. Lines of the text are joined with nothing between them. */
export function groqQuery<Result>(
  endpoint: string,
  text: string,
  { connection = ASSUMED_CONNECTION, ...params }: { connection?: Connection } & Record<string, unknown> = {},
): Promise<Result> {
  // Words parted only by a line break run together: "in" and "$ids" on two lines become "in$ids".
  const query = text
    .split('\n')
    .map((line) => line.trim())
    .join('');
  // In the address a name carries a dollar sign, so { n: 1 } becomes "&%24n=1"; in the POST body
  // the names go without it.
  const parameters = Object.entries(params).map(
    ([name, value]) => `&${encodeURIComponent(`$${name}`)}=${encodeURIComponent(JSON.stringify(value))}`,
  );
  const address = `${endpoint}?query=${encodeURIComponent(query)}${parameters.join('')}`;
  const request = { connection, maxRetries: MAX_RETRIES, read: readAnswer<Result>, catch: throwGroqError };
  return lengthInUtf8Bytes(address) <= LONGEST_GET_BYTES
    ? networkFetch(address, { ...request, method: 'GET' })
    : networkFetch(endpoint, { ...request, method: 'POST', body: { params, query } });
}
