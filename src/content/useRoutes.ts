import { useLocale } from '@/core/locale/intlContext';
import {
  getInCodeLocalizedRouteForPath,
  getStaticPagesLocalizedRouteForPath,
} from '@/core/navigation/localeRoutes';
import { toSlug } from './model/staticPages';
import { usePageManagerContext } from './pageManagerContext';

/** For screens that link to the content system's pages by path. */
export function useRoutes() {
  const { routes, loadRoutes, loadRoutesHasBeenCalled } = usePageManagerContext();
  const { language, region } = useLocale();

  function getLocalizedRouteForPath(path: string) {
    const slashed = path.startsWith('/') ? path : `/${path}`;
    return (
      getInCodeLocalizedRouteForPath(slashed, language, region) ??
      getStaticPagesLocalizedRouteForPath(path, routes, language) ??
      slashed
    );
  }

  /** False until the list has come, which the first question asks for. */
  function doesPageExist(path: string) {
    // Callers may ask during a render, when no request may start.
    if (!loadRoutesHasBeenCalled) queueMicrotask(loadRoutes);
    const localized = toSlug(getLocalizedRouteForPath(path));
    return routes.some(
      (route) => route.path?.current === path || route.localePath?.[language]?.current === localized,
    );
  }

  return { getLocalizedRouteForPath, doesPageExist };
}
