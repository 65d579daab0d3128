import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { getOperationAST } from 'graphql';
import { doubtSession } from '@/core/session/session';
import { isUnauthorized, requestJson } from '@/platform/services/http';
import { printDocument } from './documents/printDocument';
import { isTokenRefused } from './links/renewRefusedToken';

type Headers = Record<string, string>;

/** A step that each request passes: it gives the headers to go on with. */
type Exchange = (headers: Headers) => Promise<Headers>;

/** Sends each request as the signed-in guest's. */
export const getExchanges = (getToken: () => Promise<string | null | undefined>): Exchange[] => [
  async (headers) => {
    const token = await getToken();
    return token ? { ...headers, authorization: `Bearer ${token}` } : headers;
  },
];

export interface LightClient {
  /** Never rejects: a failure of the network or of the server is the answer's `error`. */
  send: <Data, Variables>(
    document: TypedDocumentNode<Data, Variables>,
    variables?: Variables,
  ) => Promise<{ data?: Data | null; error?: Error }>;
}

/** A GraphQL client without cache, directives or flags, for modules outside the providers. */
export const createLightClient = (options: {
  url: string;
  headers?: Headers;
  exchanges?: Exchange[];
}): LightClient => ({
  async send<Data, Variables>(document: TypedDocumentNode<Data, Variables>, variables?: Variables) {
    let headers = options.headers ?? {};
    const doubtSessionIf = (isRefused: boolean) => {
      if (isRefused && headers.authorization) doubtSession();
    };
    try {
      for (const exchange of options.exchanges ?? []) headers = await exchange(headers);
      const body = {
        operationName: getOperationAST(document)?.name?.value,
        query: printDocument(document),
        variables,
      };
      const { data, errors } = await requestJson<{ data?: Data; errors?: { message: string }[] }>(
        options.url,
        { headers, body },
      );
      doubtSessionIf(isTokenRefused(errors));
      return errors?.length
        ? { data, error: new Error(errors.map(({ message }) => message).join('; ')) }
        : { data };
    } catch (error) {
      doubtSessionIf(isUnauthorized(error));
      return { error: error instanceof Error ? error : new Error(String(error)) };
    }
  },
});
