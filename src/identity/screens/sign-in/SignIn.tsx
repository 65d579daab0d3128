import { type ReactElement, useState } from 'react';
import { useRumPageView } from '@/core/performance/useRumPageView';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { UnauthRequired } from '../../guards/UnauthRequired';
import { useAuthFlow } from '../../guards/useAuthFlow';
import { getCodeRecipient } from '../../otpCredentials';
import { SignInForm } from './SignInForm';

export interface SignInProps {
  /** A campaign's own fields. */
  authCampaignExtraFields?: ReactElement | null;
  /** Told whenever the form gets busy or idle. */
  emitLoading?: (isLoading: boolean) => void;
}

/** The address that an earlier step hands over, such as a sign-up with an account's address. */
function useHandedOverAddress() {
  const { email, errorMessage, attemptedSignUpWithExistingEmail } = useAuthFlow();
  const comesFromSignUp = attemptedSignUpWithExistingEmail || errorMessage !== undefined;
  return email || (comesFromSignUp && WebLocalStorage.getItem<string>(StorageKeys.LOGIN));
}

/** Asks signed-out guests how to reach them. */
export function SignIn(props: SignInProps) {
  useRumPageView('sign-in', 'Sign In');
  const handedOver = useHandedOverAddress();
  // After a restart of the app, the field starts with the address to which the last code went.
  const [address, setAddress] = useState(() => handedOver || getCodeRecipient() || '');
  // `handedOver` is empty while another page covers this one. The address must stay then.
  if (handedOver && handedOver !== address) setAddress(handedOver);
  return (
    <UnauthRequired>
      <SignInForm key={address} initialEntry={address} {...props} />
    </UnauthRequired>
  );
}
