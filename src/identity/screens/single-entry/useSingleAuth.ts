import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useAuthContext } from '../../authContext';
import { getSignInErrorText, isAccountUnknown } from '../../model/signInFailure';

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
 * Opens the code form for an e-mail address that has an account, and the sign-up form for any other. The step is
 * stored in the route's parameters, as for the two separate tabs.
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
