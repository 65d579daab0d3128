import { useEffect, useState } from 'react';
import {
  GetNutritionPageDocument,
  GetStaticPageDocument,
  GetStaticPageRoutesDocument,
} from '@/api/content/generated/staticPages';
import { useLazySanityQuery } from '@/api/content-system/useSanityQuery';
import { useErrorContext } from '@/core/errors/errorContext';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { PageRoute, StaticPageRecord } from './model/staticPages';

// A failure shows in the query's result, so the promises' own are dropped.

const noRoutes: readonly PageRoute[] = [];
const toldOfRefetches = { notifyOnNetworkStatusChange: true };

export function useStaticPageRoutes() {
  const [run, { data, loading, error, called }] = useLazySanityQuery(
    GetStaticPageRoutesDocument,
    toldOfRefetches,
    { isV2: true },
  );
  const loadRoutes = useStableCallback(() => {
    if (!called || (error && !loading)) run().catch(noop);
  });
  return {
    loadRoutes,
    routes: data?.allStaticPage ?? noRoutes,
    loading,
    error,
    loadRoutesHasBeenCalled: called,
  };
}

export function useStaticPage() {
  const { setSanityDataRef } = useErrorContext();
  const [isNutritionPage, setIsNutritionPage] = useState(false);
  const [getPage, page] = useLazySanityQuery(GetStaticPageDocument, toldOfRefetches);
  // It holds the whole menu, which is too large for the cache.
  const [getNutritionPage, nutritionPage] = useLazySanityQuery(GetNutritionPageDocument, {
    ...toldOfRefetches,
    fetchPolicy: 'no-cache',
  });
  const { data, loading, error, refetch } = isNutritionPage ? nutritionPage : page;
  const currentPage = data?.StaticPage as StaticPageRecord | null | undefined;

  useEffect(() => {
    if (currentPage) setSanityDataRef({ ...currentPage });
  }, [currentPage, setSanityDataRef]);

  return {
    currentPage,
    loading,
    error,
    refetch: useStableCallback(() => void refetch().catch(noop)),
    retrieveStaticPageById: useStableCallback((id: string, isNutrition: boolean = false) => {
      setIsNutritionPage(isNutrition);
      (isNutrition ? getNutritionPage : getPage)({ variables: { id } }).catch(noop);
    }),
  };
}
