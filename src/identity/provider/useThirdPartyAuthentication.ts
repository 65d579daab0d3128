/*
 * Passes a sign-in or sign-out on to the flag, analytics, marketing and mobile analytics services.
 * Both functions hand callEach a list of calls, which run one after another in the listed order.
 * An error thrown by one service is logged and goes no further, so neither the other services nor
 * the caller notice it.
 */
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { useAppDependencies } from '@/core/container/appContext';
import { useLDContext } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { BrazeAdapter } from '@/core/marketing/brazeAdapter';
import { useBrazeContext } from '@/core/marketing/marketingContext';
import type { AuthUser } from '../model/authUser';
import { describeForAnalytics, getCustomerId } from '../model/outsideServices';
import { setMobileAnalyticsUserId } from './mobileAnalytics';

/** Runs every call, even if an earlier one throws. */
function callEach(calls: readonly (() => unknown)[]) {
  for (const call of calls) {
    try {
      // The result isn't awaited: the next call starts as soon as this one returns, and the catch
      // sees only what is thrown before that.
      call();
    } catch (error) {
      defaultLogger.warn({ error, message: 'An outside service missed a sign-in or sign-out' });
    }
  }
}

export function useThirdPartyAuthentication() {
  const flagService = useLDContext();
  const analytics = useMParticleContext();
  const marketing = useBrazeContext();
  const { logger } = useAppDependencies();

  return {
    logUserInToThirdPartyServices(user: AuthUser) {
      const customerid = getCustomerId(user);
      callEach([
        () => flagService.login(user),
        () =>
          analytics.login({
            ...describeForAnalytics(user.details),
            customerid,
            orxCognitoId: user.cognitoId,
          }),
        () => marketing.setUserId?.(customerid),
        () => setMobileAnalyticsUserId(customerid),
        () => BrazeAdapter.setCustomUserAttribute('email', user.details.email),
      ]);
    },
    // The logout functions and resetIdentity are passed without their objects, so they mustn't
    // rely on `this`. Services that are told an id at sign-in get null here.
    logUserOutOfThirdPartyServices: () =>
      callEach([
        flagService.logout,
        analytics.logout,
        () => marketing.setUserId?.(null),
        () => setMobileAnalyticsUserId(null),
        logger.resetIdentity,
      ]),
  };
}
