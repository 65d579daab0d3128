import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { createObservable } from '@/core/utils/observable';
import { Header, headers } from '../headers';
import { queryPastCache } from '../queryPastCache';
import { useSanityGqlEndpoint } from './useSanityQuery';

interface Answer {
  status: 'new' | 'loading' | 'loaded' | 'failed';
  data?: unknown;
}

type Kept = ReturnType<typeof createObservable<Answer>>;

const kept = new WeakMap<ApolloClient, Map<object, Map<string, Kept>>>();

function answerTo(client: ApolloClient, query: object, question: string) {
  const byQuery = kept.get(client) ?? new Map<object, Map<string, Kept>>();
  const answers = byQuery.get(query) ?? new Map<string, Kept>();
  const answer = answers.get(question) ?? createObservable<Answer>({ status: 'new' });
  kept.set(client, byQuery.set(query, answers.set(question, answer)));
  return answer;
}

const getLocaleAsked = () => `${headers[Header.LANGUAGE]}-${headers[Header.REGION]}`;

/**
 * For content that is too large for Apollo's normalised cache. All callers share one answer for each language and
 * region. After a failure the next caller asks again. Without `variables` no request is made.
 */
export function useLargeContent<Data, Variables extends OperationVariables>(
  query: TypedDocumentNode<Data, Variables>,
  variables: Variables | undefined,
) {
  const client = useApolloClient();
  const uri = useSanityGqlEndpoint();
  const { locale } = useLocale();
  const answer = answerTo(client, query, JSON.stringify([uri, locale, variables]));
  const { status, data } = useSyncExternalStore(answer.subscribe, answer.get);

  function ask() {
    if (!variables || answer.get().status === 'loading') return;
    answer.set({ ...answer.get(), status: 'loading' });
    const localeAsked = getLocaleAsked();
    queryPastCache(client, { query, variables, uri }).then(
      // An answer for the previous language or region is dropped.
      (loaded) =>
        answer.set(getLocaleAsked() === localeAsked ? { status: 'loaded', data: loaded } : { status: 'new' }),
      // The client logs the failure.
      () => answer.set({ ...answer.get(), status: 'failed' }),
    );
  }
  const askNow = useEffectEvent(ask);
  useEffect(() => {
    if (answer.get().status !== 'loaded') askNow();
  }, [answer]);

  return {
    data: data as Data | undefined,
    loading: Boolean(variables) && (status === 'new' || status === 'loading'),
    refetch: ask,
  };
}
