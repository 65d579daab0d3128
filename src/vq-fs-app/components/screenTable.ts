/*
 * Maps the error route to a screen that is imported lazily, and adds the route's parameters to the
 * shared type.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

/**
 * Merges into the interface in the routes module, which is what gives `useFsParams('ErrorScreen')`
 * a typed `message`.
 */
declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    ErrorScreen: { message: string };
  }
}

export const errorScreens: FsScreenTable = {
  ErrorScreen: lazyScreen(() => import('./screen/ErrorScreen'), 'ErrorScreen'),
};
