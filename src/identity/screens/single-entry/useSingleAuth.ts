import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useAuthContext } from '@/identity/authContext';
import { getSignInErrorText, isAccountUnknown } from '@/identity/model/signInFailure';

const USER_DOES_NOT_EXIST_ERROR = 'USER_DOES_NOT_EXIST_ERROR';

/** Gives the attempt to sign in: what kept the guest out, as a text to show or the marker above. */
function useTryToSignIn() {
  const { formatMessage } = useIntl();
  const { signIn } = useAuthContext();
  return async (email: string): Promise<{ error: string | null }> => {
    const request = { email, ...(email && { navigateOnSuccessParams: { email } }) };
    try {
      await signIn(request);
      return { error: null };
    } catch (failure) {
      if (isAccountUnknown(failure)) return { error: USER_DOES_NOT_EXIST_ERROR };
      return { error: getSignInErrorText(failure, formatMessage) };
    }
  };
}

type Step = 'singleAuth' | 'signIn' | 'signUp';

/**
 * Leads an e-mail address to the code form, or to sign-up when it has no account. The route tells the step, as it
 * does for the two tabs, so that a new account gets to its code and a known guest back to the entry.
 */
export function useSingleAuth() {
  const tryToSignIn = useTryToSignIn();
  const { setParams } = useNavigation();
  const { showOtpForm, activeRouteIsSignIn, newGuestEmail } = useScreenParams(ROUTES.SIGNUP);
  const email = (!activeRouteIsSignIn && newGuestEmail) || '';
  const stepBeforeCode: Step = email ? 'signUp' : 'singleAuth';
  const activeTabKey = showOtpForm ? 'signIn' : stepBeforeCode;

  const handleAuthentication = async (address: string) => {
    const { error } = await tryToSignIn(address);
    if (error === USER_DOES_NOT_EXIST_ERROR) {
      setParams({ activeRouteIsSignIn: false, newGuestEmail: address });
    } else if (error !== null) {
      throw new Error(error);
    }
  };
  return { email, activeTabKey, handleAuthentication };
}
