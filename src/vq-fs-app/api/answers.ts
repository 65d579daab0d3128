export interface FsResponse<T> {
  data: T;
  status: number;
}

/**
 * The handling of 403 may let a call resolve without an answer, or with the refusal. So read the result with
 * `accepted`.
 */
export type FsAnswer<T> = Promise<FsResponse<T> | undefined>;

interface Exchange {
  method?: string;
  /** Without its query. */
  path?: string;
  /** Absent when no answer arrived. */
  response?: FsResponse<unknown>;
}

export class FsClientError extends Error {
  override name = 'FsClientError';
  readonly method?: string;
  readonly path?: string;
  readonly response?: FsResponse<unknown>;

  constructor(message: string, { method, path, response }: Exchange = {}) {
    super(message);
    this.method = method;
    this.path = path;
    this.response = response;
  }
}

export const isClientError = (error: unknown) => error instanceof FsClientError;

export const statusOf = (error: unknown) => (isClientError(error) ? error.response?.status : undefined);

/** The `message` of the error's body. */
export const serverMessageOf = (error: unknown) =>
  isClientError(error) ? (error.response?.data as { message?: string } | undefined)?.message : undefined;

/** Returns the answer's data, and throws if the server has refused. */
export async function accepted<T>(answer: FsAnswer<T>): Promise<T> {
  const response = await answer;
  if (response && response.status >= 200 && response.status < 300) return response.data;
  const refusal = response ?? { status: 403, data: undefined };
  throw new FsClientError(`Request failed with status code ${refusal.status}`, { response: refusal });
}

/** All that a log may hold of a failure. */
export function describeFailure(error: unknown) {
  if (!(error instanceof Error)) return { name: 'Error', message: 'Something that is no error was thrown' };
  const { name, message } = error;
  return isClientError(error)
    ? { name, message, status: error.response?.status, path: error.path }
    : { name, message };
}
