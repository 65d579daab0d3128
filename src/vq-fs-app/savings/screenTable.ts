/*
 * Maps the savings routes to screens whose modules load by dynamic import, and declares that
 * `hisaHome` takes no parameters.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { FsScreenTable } from '../navigation/routes';

declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    hisaHome: undefined;
  }
}

export const savingsScreens: FsScreenTable = {
  hisaHome: lazyScreen(() => import('./HisaHome'), 'HisaHome'),
  DepositApproved: lazyScreen(() => import('./DepositApprovedScreen'), 'DepositApprovedScreen'),
};
