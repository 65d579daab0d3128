import { routes } from '@/core/navigation/routes';
import { useRoute } from '@/core/navigation/useRoute';

type Params = Record<string, unknown>;

const toText = (value: unknown) => (typeof value === 'string' ? value : undefined);

function isStaticPage(pathname: string, params: Params) {
  const { staticPagePath } = (params.params ?? params) as Params;
  return (
    Boolean(staticPagePath) ||
    [routes.staticPage, routes.modalStaticPage].some((page) => pathname.startsWith(page))
  );
}

/** Whether the guest is signing in or up, and what earlier steps have left for the sign-in screens. */
export function useAuthFlow() {
  const { pathname, params } = useRoute();
  const activeRouteIsSignIn = pathname === routes.signIn || params.activeRouteIsSignIn === true;

  return {
    /** Static pages are included, because the sign-in and sign-up forms link to them. */
    isInAuthFlow: pathname === routes.signUp || activeRouteIsSignIn || isStaticPage(pathname, params),
    activeRouteIsSignIn,
    showOtpForm: pathname === routes.confirmOtp || params.showOtpForm === true,
    attemptedSignUpWithExistingEmail: params.attemptedSignUpWithExistingEmail === true,
    hasSignedOut: params.hasSignedOut === true,
    triggerSignInAccessibility: params.triggerSignInAccessibility === true,
    errorMessage: toText(params.errorMessage),
    email: toText(params.email),
  };
}
