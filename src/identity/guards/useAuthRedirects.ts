import { type GenericNavigation, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation as usePathNavigation } from '@/core/navigation/path-based/useNavigation';
import { appendObjectToQueryString } from '@/core/navigation/queryString';
import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';
import { useAuthContext } from '../authContext';
import { useAuthFlow } from './useAuthFlow';

export interface AuthRedirectsOptions {
  skip?: boolean;
  /** Takes the screen's parameters along to sign-up, or those of `searchParamsOverride`. */
  keepParams?: boolean;
  searchParamsOverride?: Record<string, unknown>;
  /** Where the guest comes back to, if not to this screen. */
  returnTo?: string;
}

export const authRedirectsDefaultOpts: AuthRedirectsOptions = { skip: false, keepParams: false };

/** For a screen that needs sign-in: sends signed-out guests to sign up, and brings them back afterwards. */
export function useAuthRedirects({
  skip,
  keepParams,
  searchParamsOverride,
  returnTo,
}: AuthRedirectsOptions = authRedirectsDefaultOpts) {
  const { isAuthenticated, loading, originLocation, setOriginLocation } = useAuthContext();
  const { isInAuthFlow } = useAuthFlow();
  const { pathname, params } = useRoute();
  const { isFocused } = useNavigation<GenericNavigation<ParamListBase>>();
  const { navigate } = usePathNavigation();

  useEffect(() => {
    // A screen without focus has redirected the guest already.
    if (skip || loading || !isFocused()) return;
    if (isAuthenticated && originLocation) {
      setOriginLocation(null);
      navigate(outsidePath(originLocation), { replace: true });
    } else if (!isAuthenticated && !isInAuthFlow) {
      setOriginLocation(returnTo ?? appendObjectToQueryString(pathname, params));
      const state = keepParams ? (searchParamsOverride ?? params) : undefined;
      navigate(routes.signUp, { state, replace: true });
    }
  }, [
    skip,
    loading,
    isFocused,
    isAuthenticated,
    originLocation,
    setOriginLocation,
    isInAuthFlow,
    pathname,
    params,
    keepParams,
    searchParamsOverride,
    returnTo,
    navigate,
  ]);
}
