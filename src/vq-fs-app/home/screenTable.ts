/*
 * Adds the home route and its optional parameters to the navigation types, and registers its
 * lazily loaded screen.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    home: { isRefresh?: boolean } | undefined;
  }
}

export const homeScreens: FsScreenTable = {
  home: lazyScreen(() => import('./screens/Home'), 'Home'),
};
