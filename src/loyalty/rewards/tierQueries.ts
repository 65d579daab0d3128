/*
 * Reads the loyalty programme's tiers and categories from the content system in the guest's
 * language. The language is written into the query document itself, and the content system's
 * address travels in the request context. The smaller hooks pick their part out of the first
 * loyalty configuration and fall back to a fixed value while there is none.
 */
import type { TypedDocumentNode } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';
import { parse } from 'graphql';
import { useMemo } from 'react';
import {
  GetLoyaltyCategoryQuery,
  GetLoyaltyTierQuery,
  type RewardCategory,
} from '@/api/content/loyaltyProgramme';
import { localizeDocument } from '@/api/content-system/localizeDocument';
import { useSanityGqlEndpoint } from '@/api/content-system/useSanityQuery';
import { useQueryWhenWanted } from '@/api/useQueryWhenWanted';
import { useLocale } from '@/core/locale/intlContext';

type NoVariables = Record<string, never>;
type Options = Pick<useQuery.Options, 'skip' | 'context'>;

/** Watches a query in the guest's language, written in for each `_LANG_`. Another language is another query. */
export function useLocalizedQuery<Data>(
  query: string | TypedDocumentNode<Data, NoVariables>,
  options?: Options,
) {
  const { language } = useLocale();
  // Parsing and localizing run again only when the query or the language changes, so callers
  // should pass a constant query.
  const localized: TypedDocumentNode<Data, NoVariables> = useMemo(
    () => localizeDocument(typeof query === 'string' ? parse(query) : query, language),
    [query, language],
  );
  return useQueryWhenWanted(localized, options);
}

function useContentOptions(options?: Options): Options {
  // `uri` comes last and wins over one from the caller, whose other context entries are kept.
  return { ...options, context: { ...options?.context, uri: useSanityGqlEndpoint() } };
}

export const useLoyaltyCategoryQuery = (options?: Options) =>
  useLocalizedQuery(GetLoyaltyCategoryQuery, useContentOptions(options));

export const useLoyaltyTierQuery = (options?: Options) =>
  useLocalizedQuery(GetLoyaltyTierQuery, useContentOptions(options));

/**
 * One shared array, so the fallback keeps its identity between renders. It must not be changed in
 * place.
 */
const noCategories: RewardCategory[] = [];

export const useLoyaltyCategories = (options?: Options) =>
  useLoyaltyCategoryQuery(options).data?.allLoyaltyConfigurations[0]?.categories ?? noCategories;

/**
 * Null can mean that the answer is still on its way, that the query failed or that no bank tier is
 * configured.
 */
export function useBankMyRewardsTierId(options?: Options) {
  const bankMyRewardTier =
    useLoyaltyTierQuery(options).data?.allLoyaltyConfigurations[0]?.bankMyRewardTier ?? null;
  return { bankMyRewardTier, bankMyRewardTierId: bankMyRewardTier?._id ?? null };
}

/** Without the tiers' documents nothing can be said of the guest's level. */
export function useTierContentFailure() {
  // A query that failed but still has data doesn't count, since that content can be used.
  const failed = [useLoyaltyTierQuery(), useLoyaltyCategoryQuery()].filter(
    ({ data, error }) => error && !data,
  );
  // Fetches only the failed queries again, and rejects if one of these does.
  return { hasFailed: failed.length > 0, retry: () => Promise.all(failed.map(({ refetch }) => refetch())) };
}
