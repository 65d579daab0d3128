/*
 * Maps the bank-link routes to screens that are loaded through dynamic imports, and declares the
 * parameters each route takes.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';
import type { LinkParams } from './model/linkRoutes';

/**
 * Merges these routes into the shared interface. `accountLinkLoader` takes everything the bank
 * page got plus the login id, so the link can be passed on whole.
 */
declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    creditLimitAccountLink: Pick<LinkParams, 'token' | 'routeBack'> & { isCreditLimitIncrease?: boolean };
    flinksAccount: LinkParams;
    accountLinkLoader: LinkParams & { loginId: string };
  }
}

export const bankLinkScreens: FsScreenTable = {
  creditLimitAccountLink: lazyScreen(
    () => import('./screens/CreditLimitAccountLinkScreen'),
    'CreditLimitAccountLinkScreen',
  ),
  flinksAccount: lazyScreen(() => import('./screens/FlinksAccountScreen'), 'FlinksAccountScreen'),
  accountLinkLoader: lazyScreen(() => import('./screens/AccountLinkLoaderScreen'), 'AccountLinkLoaderScreen'),
};
