import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useAuthContext } from '@/identity/authContext';

export { useAuthContext as useAuth };

/** A signed-out guest may look over the cart, and is asked to sign up only on the way to paying. */
export function useIsSignUpAfterCart() {
  const { isAuthenticated } = useAuthContext();
  const isSignUpMoved = useFlag(LaunchDarklyFlag.ENABLE_MOVE_SIGNUP_AFTER_CART);
  return !isAuthenticated && Boolean(isSignUpMoved);
}
