import { type GenericNavigation, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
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
  const { isFocused, getState } = useNavigation<GenericNavigation<ParamListBase>>();
  const { navigate } = usePathNavigation();
  const wasSignedOut = useRef(false);

  useEffect(() => {
    if (skip || loading) return;
    if (!isAuthenticated) wasSignedOut.current = true;
    // A screen without focus has redirected the guest already.
    if (!isFocused()) return;
    if (isAuthenticated && originLocation) {
      setOriginLocation(null);
      // Whoever was signed in when they came is where they want to be.
      if (wasSignedOut.current) navigate(outsidePath(originLocation), { replace: true });
    } else if (!isAuthenticated && !isInAuthFlow) {
      setOriginLocation(returnTo ?? appendObjectToQueryString(pathname, params));
      const state = keepParams ? (searchParamsOverride ?? params) : undefined;
      // The screens above `returnTo` need sign-in as well. Going back would lead to them.
      const names = getState()?.routes.map(({ name }) => name) ?? [];
      const target = names.lastIndexOf(returnTo ?? '');
      const closing = target < 0 ? 1 : names.length - 1 - target;
      navigate(routes.signUp, { state, popCurrent: closing });
    }
  }, [
    skip,
    loading,
    isFocused,
    getState,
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
