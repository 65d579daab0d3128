import { useState } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { useStaticPage, useStaticPageRoutes } from './pageQueries';

/** A page by its path in the current language, apart from the one that the page manager keeps. */
export function useGetStaticPageByRoute() {
  const { language } = useLocale();
  const { routes, loading: routesLoading, loadRoutes, loadRoutesHasBeenCalled } = useStaticPageRoutes();
  const { currentPage, loading, retrieveStaticPageById } = useStaticPage();
  const [is404, setIs404] = useState(false);

  /** Gets a new identity when the list of pages has loaded: then call it again. */
  function getStaticPageByRouteId(path: string) {
    if (!loadRoutesHasBeenCalled) return loadRoutes();
    if (routes.length === 0) return;
    const route = routes.find(({ localePath }) => localePath?.[language]?.current === path.replace('/', ''));
    setIs404(!route);
    if (route) retrieveStaticPageById(route._id);
  }

  return { currentPage, loading: routesLoading || loading, getStaticPageByRouteId, is404 };
}
