/*
 * Joins the separate parts of identity into one context value. useCurrentUser holds the session
 * and gives out changeSession, through which both sign-in and sign-out pass. An accepted code only
 * sets a mark; an effect leaves the sign-in screen once the new session shows as authenticated.
 */
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { getCurrentSession } from '@/core/session/session';
import { AuthContext } from './authContext';
import { leaveSignIn } from './provider/moveGuest';
import { useAccountAuthentication } from './provider/useAccountAuthentication';
import { useCurrentUser } from './provider/useCurrentUser';
import { useSignOut } from './provider/useSignOut';
import { useUserUpdates } from './provider/useUserUpdates';

/**
 * Stands inside the providers of flags, texts, analytics, the GraphQL client, marketing and the network, and
 * outside toasts, themes and navigators.
 */
export function AuthProvider({ children }: PropsWithChildren) {
  const [originLocation, setOriginLocation] = useState<string | null>(null);
  const [otpAuthError, setOtpAuthError] = useState<string | null>(null);
  /** True between a successful code and the moment when the sign-in screen closes. */
  const [isLeavingSignIn, setIsLeavingSignIn] = useState(false);
  // Taken out of the rest, so that changeSession doesn't reach the context with the spread below.
  const { changeSession, ...currentUser } = useCurrentUser();
  const authentication = useAccountAuthentication(changeSession);
  const signOut = useSignOut(() => changeSession(null, { forgetsAnyway: true }));
  const updates = useUserUpdates(currentUser);

  // Stands after the authentication spread in the value, and so replaces the function of the same
  // name. A refused code throws before the mark is set, which keeps the guest on the form.
  async function validateOtpCode(typed: { otpCode: string }) {
    setOtpAuthError(null);
    await authentication.validateOtpCode(typed);
    setIsLeavingSignIn(true);
  }

  const isReadyToLeave = isLeavingSignIn && currentUser.isAuthenticated;
  // Reads the newest originLocation without making the effect depend on it. Clearing the state
  // first does no harm, as this render's value is still passed on.
  const moveOn = useEffectEvent(() => {
    setIsLeavingSignIn(false);
    setOriginLocation(null);
    leaveSignIn(originLocation);
  });
  useEffect(() => {
    if (isReadyToLeave) moveOn();
  }, [isReadyToLeave]);

  return (
    <AuthContext
      value={{
        ...currentUser,
        ...authentication,
        ...updates,
        validateOtpCode,
        signOut,
        getCurrentSession,
        originLocation,
        setOriginLocation,
        otpAuthError,
        setOtpAuthError,
      }}
    >
      {children}
    </AuthContext>
  );
}
