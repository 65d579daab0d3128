import axios, { type AxiosError } from 'axios';
import { readJwtPayload } from '@/core/utils/encoding';
import { FsClientError, type FsResponse } from './answers';
import { HOST_TOKEN_HEADER, type Method, REQUEST_ID_HEADER } from './table/endpoint';

const TIMEOUT_MS = 30_000;

export type TokenKind = 'host' | 'fs';
type TokenRenewal = (kind: TokenKind) => Promise<string | undefined>;

export interface RequestOptions {
  /** The server carries out a request with the same id only once. */
  requestId?: string;
  asBytes?: boolean;
  /** Replace the client's own tokens for this request. */
  tokens?: Record<TokenKind, string>;
}

/** `onFailure` may return a value, with which the call then resolves. */
interface ResponseInterceptors {
  use(
    onSuccess: (response: FsResponse<unknown>) => FsResponse<unknown>,
    onFailure: (error: FsClientError) => unknown,
  ): number;
  eject(id: number): void;
}

// Axios errors contain the request's headers and body, which mustn't get into logs. Callers get this error instead.
function toClientError({ message, response, config }: Pick<AxiosError, 'message' | 'response' | 'config'>) {
  return new FsClientError(message, {
    path: config?.url?.split('?')[0],
    method: config?.method?.toUpperCase(),
    response: response && { status: response.status, data: response.data },
  });
}

/**
 * Removes members that are null, because the app asks whether a member exists. Null points would read "null pts", and
 * sent cash with a `requestStatus` would count as a request.
 */
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutNulls);
  if (Object.prototype.toString.call(value) !== '[object Object]') return value ?? undefined;
  const members = Object.entries(value as object).filter(([, member]) => member !== null);
  return Object.fromEntries(members.map(([name, member]) => [name, withoutNulls(member)]));
}

export function createFSAPIClient() {
  const http = axios.create({ timeout: TIMEOUT_MS });
  const fixedHeaders: Record<string, string> = {};
  const tokens: Record<TokenKind, string> = { host: '', fs: '' };
  let renew: TokenRenewal | undefined;

  http.interceptors.response.use(
    ({ data, status, config }) => {
      // Axios leaves what it can't parse as text: half an answer, or an error page. That is as good as no answer.
      if (typeof data === 'string' && data !== '')
        throw toClientError({ message: 'The answer could not be read', config });
      return { data: data === '' ? undefined : withoutNulls(data), status } as never;
    },
    (error: AxiosError) => Promise.reject(toClientError(error)),
  );

  async function renewed(kind: TokenKind, token: string) {
    if (!token) return token;
    // If no other can be had, the request is sent with the old one, which the server may refuse.
    const fresh = await renew?.(kind).catch(() => undefined);
    if (!fresh || readJwtPayload(fresh)?.sub !== readJwtPayload(token)?.sub) return token;
    if (tokens[kind] === token) tokens[kind] = fresh;
    return fresh;
  }

  async function currentTokens() {
    const [host, fs] = await Promise.all([renewed('host', tokens.host), renewed('fs', tokens.fs)]);
    return { host, fs };
  }

  async function send<T>(method: Method, url: string, data?: unknown, options: RequestOptions = {}) {
    const headers = { ...fixedHeaders };
    const { host, fs } = options.tokens ?? (await currentTokens());
    if (host) headers[HOST_TOKEN_HEADER] = host;
    if (fs) headers.authorization = `Bearer ${fs}`;
    if (options.requestId) headers[REQUEST_ID_HEADER] = options.requestId;
    const responseType = options.asBytes ? 'arraybuffer' : undefined;
    const response: unknown = await http.request({ method, url, data, headers, responseType });
    return response as FsResponse<T> | undefined;
  }

  return {
    setBaseUrl(url: string) {
      http.defaults.baseURL = url;
    },
    hasBaseUrl: () => Boolean(http.defaults.baseURL),
    setHeader(name: string, value: string) {
      fixedHeaders[name] = value;
    },
    setOrvoToken(token: string) {
      tokens.host = token;
    },
    setFsToken(token: string) {
      tokens.fs = token;
    },
    hasToken: (kind: TokenKind) => tokens[kind] !== '',
    /**
     * Asked before each request for a token that still holds. Only those who keep the sessions know: a token's own time is
     * the servers', and the phone's clock may be wrong. A token of another user is ignored.
     */
    setTokenRenewal(renewal: TokenRenewal | undefined) {
      renew = renewal;
    },
    interceptors: { response: http.interceptors.response as unknown as ResponseInterceptors },
    get: <T>(path: string, options?: RequestOptions) => send<T>('GET', path, undefined, options),
    post: <T>(path: string, body?: unknown, options?: RequestOptions) => send<T>('POST', path, body, options),
    put: <T>(path: string, body: unknown, options?: RequestOptions) => send<T>('PUT', path, body, options),
    patch: <T>(path: string, body: unknown, options?: RequestOptions) =>
      send<T>('PATCH', path, body, options),
  };
}

export const FSAPIClient = createFSAPIClient();
