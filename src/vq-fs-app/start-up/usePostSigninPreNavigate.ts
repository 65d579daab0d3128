/*
 * Picks the screen on which a guest lands after signing in. The target of the link is kept unless
 * it needs a credit account that isn't open, or the link is the one for credit sign-up, which has
 * its own lookup.
 */
import { logFsFailure } from '../analytics/logFsFailure';
import { CreditAccountStatus } from '../api/table/banking/accountStatus';
import { type Account, AccountType } from '../api/table/banking/accounts';
import { CREDIT_SIGN_UP_KEY } from '../links/linkTargets';
import { defaultNavigationTarget, type NavigationTarget } from '../navigation/routes';
import { getCreditCardSignupNavigationTargetAsync } from './creditSignUpTarget';
import { usePreloadContexts } from './usePreloadContexts';

/**
 * Without an open credit account, a link to one of these routes leads to the default target
 * instead.
 */
const creditRoutes = ['creditAccount', 'creditAccountSettings', 'creditStatements'];

const isOpenCredit = ({ type, status }: Account) =>
  type === AccountType.credit && status === CreditAccountStatus.Open;

export function usePostSigninPreNavigate(target: NavigationTarget, linkKey: string) {
  const { preloadContexts } = usePreloadContexts();

  /** The first screen after sign-in. Never fails. */
  async function postSigninPreNavigateCheck(): Promise<NavigationTarget> {
    // The home screen loads its own data.
    if (target.route === defaultNavigationTarget.route) return target;
    // A failed load doesn't stop the guest: a target outside `creditRoutes` still opens, while a
    // credit one falls back to the default.
    const loaded = await preloadContexts().catch(logFsFailure('The accounts could not be loaded'));
    if (linkKey === CREDIT_SIGN_UP_KEY) return getCreditCardSignupNavigationTargetAsync();
    if (!creditRoutes.includes(target.route)) return target;
    return loaded?.accounts.some(isOpenCredit) ? target : defaultNavigationTarget;
  }

  return { postSigninPreNavigateCheck };
}
