/*
 * Connects the route names of the everyday area with their screens and declares the parameters of
 * some of them. The modules are named only inside import functions, so this table doesn't load
 * them statically. A route name, its parameters and its entry in the table have to be kept in
 * step.
 */
import { lazyScreen } from '@/ui/lazy/lazyWithPreload';
import type { AccountType } from '../api/table/banking/accounts';
import type { ReplaceReason } from '../api/table/banking/cards';
import type { FsScreenTable } from '../navigation/routes';

/**
 * Merges into the interface of the routes module, so these routes are typed there without that
 * module listing them.
 */
declare module '@/vq-fs-app/navigation/routes' {
  interface FsParamsByRoute {
    /** 0 is Overview, 1 is Details. */
    cashAccount: { tabIndex?: 0 | 1 } | undefined;
    /**
     * Required here, while the success route can also be opened without a reason.
     */
    reportCardLostStep3: { replaceReason: ReplaceReason };
    reportCardLostSuccess: { replaceReason?: ReplaceReason } | undefined;
    ResetPINCardStatusCheck: { accountType: AccountType };
  }
}

/**
 * The keys are the route names and can differ from the second argument, as in
 * `cashAccountManagementScreen`.
 */
export const everydayScreens: FsScreenTable = {
  cashAccount: lazyScreen(() => import('./account/CashAccountScreen'), 'CashAccountScreen'),
  cashAccountManagementScreen: lazyScreen(
    () => import('./settings/CashAccountManagementScreen'),
    'CashAccountManagementScreen',
  ),
  reportCardLostStep1: lazyScreen(() => import('./card-care/ReportCardLostStep1'), 'ReportCardLostStep1'),
  reportCardLostStep3: lazyScreen(() => import('./card-care/ReportCardLostStep3'), 'ReportCardLostStep3'),
  reportCardLostSuccess: lazyScreen(
    () => import('./card-care/ReportCardLostSuccess'),
    'ReportCardLostSuccess',
  ),
  EverydayCardOnTheWay: lazyScreen(
    () => import('./card-care/EverydayCardOnTheWayScreen'),
    'EverydayCardOnTheWayScreen',
  ),
  ResetPINCardStatusCheck: lazyScreen(
    () => import('./card-care/ResetPINCardStatusCheckScreen'),
    'ResetPINCardStatusCheckScreen',
  ),
  DirectDepositSetUpScreen: lazyScreen(
    () => import('./direct-deposit/DirectDepositSetUpScreen'),
    'DirectDepositSetUpScreen',
  ),
};
