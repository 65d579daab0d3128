import { useState } from 'react';
import { useIntl } from 'react-intl';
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

/** Leads an e-mail address to the code form, or to sign-up when it has no account. */
export function useSingleAuth() {
  const tryToSignIn = useTryToSignIn();
  const [email, setEmail] = useState('');
  const [activeTabKey, setActiveTabKey] = useState<Step>('singleAuth');

  const handleAuthentication = async (address: string) => {
    const { error } = await tryToSignIn(address);
    if (error === null) {
      setActiveTabKey('signIn');
    } else if (error === USER_DOES_NOT_EXIST_ERROR) {
      setEmail(address);
      setActiveTabKey('signUp');
    } else {
      throw new Error(error);
    }
  };
  return { email, activeTabKey, handleAuthentication };
}
