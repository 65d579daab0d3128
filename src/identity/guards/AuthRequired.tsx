import type { ComponentType, PropsWithChildren } from 'react';
import { useAuthContext } from '../authContext';
import { useAuthRedirects } from './useAuthRedirects';

/**
 * Shows its children only to signed-in guests. The others are sent to sign up, and come back afterwards. The screen
 * tables draw it around each screen that needs sign-in.
 */
export function AuthRequired({ children }: PropsWithChildren) {
  const { isAuthenticated } = useAuthContext();
  useAuthRedirects();
  return isAuthenticated ? children : null;
}

export const withAuthRequired =
  <Props extends object>(Screen: ComponentType<Props>) =>
  (props: Props) => (
    <AuthRequired>
      <Screen {...props} />
    </AuthRequired>
  );
