/*
 * Maps the routes for payments between people to lazily loaded screens and adds their parameters
 * to the shared route types.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    send: undefined;
    request: undefined;
    splitTheBill: undefined;
    transactionDetails: { type: string; transactionId: string };
    pendingRequestList: undefined;
  }
}

/**
 * Sending, requesting and splitting share this one lazy screen, so preloading or changing it
 * affects all three routes.
 */
const composer = lazyScreen(() => import('./composer/TransactionScreen'), 'TransactionScreen');

export const p2pScreens: FsScreenTable = {
  send: composer,
  request: composer,
  splitTheBill: composer,
  transactionDetails: lazyScreen(
    () => import('./details/TransactionDetailsScreen'),
    'TransactionDetailsScreen',
  ),
  pendingRequestList: lazyScreen(
    () => import('./pending/PendingRequestListScreen'),
    'PendingRequestListScreen',
  ),
};
