import { createContext, useContext } from 'react';
import noop from '@/core/utils/noop';
import type { PageRoute, StaticPageRecord } from './model/staticPages';

export interface PageManagerValue {
  /** The page that was asked for last, by whichever screen. */
  currentPage?: StaticPageRecord | null;
  currentPageLoading: boolean;
  currentPageFailed: boolean;
  retrieveStaticPageById: (id: string, isNutritionPage?: boolean) => void;
  refetchStaticPage: () => void;
  routes: readonly PageRoute[];
  routesLoading: boolean;
  routesFailed: boolean;
  /** Asks for the list, unless it is there or on its way. */
  loadRoutes: () => void;
  loadRoutesHasBeenCalled: boolean;
}

export const PageManagerContext = createContext<PageManagerValue>({
  currentPageLoading: false,
  currentPageFailed: false,
  retrieveStaticPageById: noop,
  refetchStaticPage: noop,
  routes: [],
  routesLoading: false,
  routesFailed: false,
  loadRoutes: noop,
  loadRoutesHasBeenCalled: false,
});

export const usePageManagerContext = () => useContext(PageManagerContext);
