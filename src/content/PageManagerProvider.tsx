/*
 * Joins two queries, one for the list of static pages and one for the open page, into a single
 * context value for everything below it. The list also goes to analytics each time it changes.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { PageManagerContext } from './pageManagerContext';
import { useStaticPage, useStaticPageRoutes } from './pageQueries';

/** Keeps the list of the content system's pages, and the one that is open. Both follow the guest's language. */
export function PageManagerProvider({ children }: PropsWithChildren) {
  const { updateStaticRoutes } = useMParticleContext();
  const {
    routes,
    loading: routesLoading,
    error: routesError,
    loadRoutes,
    loadRoutesHasBeenCalled,
  } = useStaticPageRoutes();
  const { currentPage, loading, hasFailed, refetch, retrieveStaticPageById } = useStaticPage();

  useEffect(() => updateStaticRoutes(routes), [routes, updateStaticRoutes]);

  // An error counts as a failure of the list only while there are no routes. If three routes are
  // at hand and a reload fails, `routesFailed` stays false and they remain usable.
  return (
    <PageManagerContext
      value={{
        currentPage,
        currentPageLoading: loading,
        currentPageFailed: hasFailed,
        retrieveStaticPageById,
        refetchStaticPage: refetch,
        routes,
        routesLoading,
        routesFailed: routesError !== undefined && routes.length === 0,
        loadRoutes,
        loadRoutesHasBeenCalled,
      }}
    >
      {children}
    </PageManagerContext>
  );
}
