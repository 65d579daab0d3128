/*
 * Registers the two bank transfer screens, whose code is loaded through dynamic imports, and adds
 * the parameters of `eftAccountLink` to the shared route types.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsRoute, FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    eftAccountLink: { token: string; routeBack: FsRoute };
  }
}

export const fundingScreens: FsScreenTable = {
  eftComposeScreen: lazyScreen(() => import('./bank-transfer/EftComposeScreen'), 'EftComposeScreen'),
  eftAccountLink: lazyScreen(() => import('./bank-transfer/EftAccountLinkScreen'), 'EftAccountLinkScreen'),
};
