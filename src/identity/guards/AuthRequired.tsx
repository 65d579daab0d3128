import type { ComponentType, PropsWithChildren } from 'react';
import { useAuthContext } from '../authContext';
import { type AuthRedirectsOptions, useAuthRedirects } from './useAuthRedirects';

/**
 * Shows its children only to signed-in guests. The others are sent to sign up, and come back afterwards. The screen
 * tables draw it around each screen that needs sign-in.
 */
export function AuthRequired({
  children,
  returnTo,
}: PropsWithChildren<Pick<AuthRedirectsOptions, 'returnTo'>>) {
  const { isAuthenticated } = useAuthContext();
  useAuthRedirects({ returnTo });
  return isAuthenticated ? children : null;
}

export const withAuthRequired =
  <Props extends object>(Screen: ComponentType<Props>, returnTo?: string) =>
  (props: Props) => (
    <AuthRequired returnTo={returnTo}>
      <Screen {...props} />
    </AuthRequired>
  );
