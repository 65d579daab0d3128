/*
 * Two hooks that fetch the list of pages and a single page. Both start idle: their queries are
 * skipped until `loadRoutes` or `retrieveStaticPageById` notes in state that something is wanted,
 * and the render that follows sends the query. Calling them again after a failure refetches.
 */
import { useEffect, useState } from 'react';
import {
  GetNutritionPageDocument,
  GetStaticPageDocument,
  GetStaticPageRoutesDocument,
} from '@/api/content/generated/staticPages';
import { useSanityQuery } from '@/api/content-system/useSanityQuery';
import { useErrorContext } from '@/core/errors/errorContext';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { PageRoute, StaticPageRecord } from './model/staticPages';

// Failures are reported in each query's result, so rejected promises are ignored here.

const noRoutes: readonly PageRoute[] = [];
/**
 * Asks Apollo to report a refetch as `loading` too. The checks on `loading` below need this to
 * avoid a second request while one is running.
 */
const toldOfRefetches = { notifyOnNetworkStatusChange: true };

export function useStaticPageRoutes() {
  const [isWanted, setIsWanted] = useState(false);
  const { data, loading, error, refetch } = useSanityQuery(
    GetStaticPageRoutesDocument,
    { ...toldOfRefetches, skip: !isWanted },
    { isV2: true },
  );
  // The first call finds no error and only sets the flag. Later calls do nothing unless the last
  // try failed and no other is under way.
  const loadRoutes = useStableCallback(() => {
    setIsWanted(true);
    if (error && !loading) refetch().catch(noop);
  });
  return {
    loadRoutes,
    routes: data?.allStaticPage ?? noRoutes,
    loading,
    error,
    loadRoutesHasBeenCalled: isWanted,
  };
}

export function useStaticPage() {
  const { setSanityDataRef } = useErrorContext();
  const [wanted, setWanted] = useState({ id: '', isNutrition: false });
  const options = { ...toldOfRefetches, variables: { id: wanted.id } };
  // At the start the id is empty and `isNutrition` false, so both queries are skipped. After that
  // the flag decides which one runs.
  const page = useSanityQuery(GetStaticPageDocument, { ...options, skip: !wanted.id || wanted.isNutrition });
  // It holds the whole menu, which is too large for the cache.
  const nutritionPage = useSanityQuery(GetNutritionPageDocument, {
    ...options,
    skip: !wanted.isNutrition,
    fetchPolicy: 'no-cache',
  });
  const { data, loading, error, refetch } = wanted.isNutrition ? nutritionPage : page;
  // Null means that the answer held no such page, undefined that there is no answer yet.
  // `hasFailed` depends on the difference.
  const currentPage = data?.StaticPage as StaticPageRecord | null | undefined;

  useEffect(() => {
    if (currentPage) setSanityDataRef({ ...currentPage });
  }, [currentPage, setSanityDataRef]);

  return {
    currentPage,
    loading,
    /** Also true if the page has been deleted since the list of pages was loaded. */
    hasFailed: error !== undefined || currentPage === null,
    refetch: useStableCallback(() => void refetch().catch(noop)),
    retrieveStaticPageById: useStableCallback((id: string, isNutrition: boolean = false) => {
      // A new id or kind changes the state, which is enough to send a query. Asking for the same
      // page again changes nothing there, so it takes a refetch, made only if no page is held and
      // none is loading.
      if (id !== wanted.id || isNutrition !== wanted.isNutrition) setWanted({ id, isNutrition });
      else if (!currentPage && !loading) refetch().catch(noop);
    }),
  };
}
