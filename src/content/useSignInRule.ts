import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import type { StaticPageRecord } from './model/staticPages';

/**
 * Sends a signed-out guest from a page for members to sign in, and afterwards to `returnPath`. Tells whether the page
 * must stay hidden. The page makes way, so that going back doesn't lead to it again.
 */
export function useSignInRule(page: StaticPageRecord | null | undefined, returnPath: string) {
  const { isAuthenticated, loading, setOriginLocation } = useAuthContext();
  const { navigate } = useNavigation();
  const isHidden = page?.authRequired === true && !isAuthenticated;
  const isRedirecting = useIsFocused() && isHidden && !loading;

  const askToSignIn = useEffectEvent(() => {
    setOriginLocation(returnPath);
    navigate(ROUTES.SIGNUP, { replace: true, state: { activeRouteIsSignIn: true } });
  });
  useEffect(() => {
    if (isRedirecting) askToSignIn();
  }, [isRedirecting]);

  return isHidden;
}
