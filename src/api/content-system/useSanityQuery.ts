import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useLazyQuery, type useQuery } from '@apollo/client/react';
import { useEffect, useRef } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import noop from '@/core/utils/noop';
import type { LazyQueryResult, QueryResult } from '../accessors';
import { useNetworkContext } from '../network/networkContext';
import { useQueryWhenWanted } from '../useQueryWhenWanted';

interface Settings {
  /** For documents of the content system's second generation. */
  isV2?: boolean;
}

/** Put it into an operation's context as `uri`, and the client sends the operation to the content system. */
export function useSanityGqlEndpoint(isV2 = false): string {
  const { sanityEndpoints } = useNetworkContext();
  return isV2 ? sanityEndpoints.graphqlV2 : sanityEndpoints.graphql;
}

/** Calls once after each change of language or region. */
function useOnLocaleChange(callBack: () => void) {
  const { language, region } = useLocale();
  const seen = useRef(`${language}-${region}`);
  useEffect(() => {
    const locale = `${language}-${region}`;
    if (seen.current === locale) return;
    seen.current = locale;
    callBack();
  }, [language, region, callBack]);
}

/** Asks the content system, and asks again when the guest changes language or region. */
export function useSanityQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: useQuery.Options<Data, Variables>,
  { isV2 }: Settings = {},
): QueryResult<Data, Variables> {
  const uri = useSanityGqlEndpoint(isV2);
  const result = useQueryWhenWanted(document, {
    ...options,
    context: { ...options?.context, uri },
  } as useQuery.Options<Data, Variables>);
  const { refetch } = result;
  const isSkipped = options?.skip === true;
  useOnLocaleChange(() => {
    // `result.error` reports the failure.
    if (!isSkipped) refetch().catch(noop);
  });
  return result;
}

/** Asks the content system once told to; what it has loaded follows the guest's language and region as well. */
export function useLazySanityQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  options?: useLazyQuery.Options<Data, Variables>,
  { isV2 }: Settings = {},
): LazyQueryResult<Data, Variables> {
  const uri = useSanityGqlEndpoint(isV2);
  const [execute, result] = useLazyQuery(document, options);
  const { called, refetch } = result;
  useOnLocaleChange(() => {
    if (called) refetch().catch(noop);
  });
  const executeThere = (request?: useLazyQuery.ExecOptions<Variables>) =>
    execute({ ...request, context: { ...request?.context, uri } } as useLazyQuery.ExecOptions<Variables>);
  return [executeThere as typeof execute, result];
}

export { useLazySanityQuery as useLazyQuery, useSanityQuery as useQuery };
