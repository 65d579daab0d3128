import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { ROUTES } from '@/core/navigation/routes';
import { monitoring } from '@/core/performance/monitoring';

interface VisibleRoute {
  name: string;
  params?: object;
}

/** The code form is part of the sign-up screen, but reported as a page of its own. */
export function getViewName({ name, params = {} }: VisibleRoute) {
  const { activeRouteIsSignIn, showOtpForm } = params as Record<string, unknown>;
  return name === ROUTES.SIGNUP && activeRouteIsSignIn && showOtpForm ? ROUTES.CONFIRM_OTP : name;
}

/** Reports each page from now on. Call it when the container is ready. */
export function startViewTracking(
  container: Pick<NavigationContainerRef<ParamListBase>, 'getCurrentRoute' | 'addListener'>,
) {
  const report = () => {
    const route = container.getCurrentRoute();
    if (route) monitoring.startView(getViewName(route));
  };
  report();
  container.addListener('state', report);
}
