import type { PropsWithChildren } from 'react';
import { useAuthContext } from '../authContext';
import { useUnauthRedirects } from './useUnauthRedirects';

/** Shows its children only to signed-out guests, and sends the others home. */
export function UnauthRequired({ children }: PropsWithChildren) {
  const { isAuthenticated } = useAuthContext();
  useUnauthRedirects();
  return isAuthenticated ? null : children;
}
