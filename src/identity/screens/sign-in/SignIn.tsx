import { type ReactElement, useState } from 'react';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { UnauthRequired } from '@/identity/guards/UnauthRequired';
import { useAuthFlow } from '@/identity/guards/useAuthFlow';
import { getCodeRecipient } from '@/identity/otpCredentials';
import { SignInForm } from './SignInForm';

export interface SignInProps {
  /** A campaign's own fields. */
  authCampaignExtraFields?: ReactElement | null;
  /** Told whenever the form gets busy or idle. */
  emitLoading?: (isLoading: boolean) => void;
}

/**
 * The address that an earlier step knows already, such as a sign-up with an account's address. After a restart it is
 * the one that the last code went to.
 */
function useKnownAddress() {
  const { email, errorMessage, attemptedSignUpWithExistingEmail } = useAuthFlow();
  const [recipient] = useState(getCodeRecipient);
  if (email) return email;
  const comesFromSignUp = attemptedSignUpWithExistingEmail || errorMessage !== undefined;
  return (comesFromSignUp && WebLocalStorage.getItem<string>(StorageKeys.LOGIN)) || recipient || '';
}

/** Asks signed-out guests how to reach them. */
export function SignIn(props: SignInProps) {
  const address = useKnownAddress();
  const [knownAddress, setKnownAddress] = useState(address);
  // A page over this one brings none, and takes none away.
  if (address && address !== knownAddress) setKnownAddress(address);
  return (
    <UnauthRequired>
      <SignInForm key={knownAddress} initialEntry={knownAddress} {...props} />
    </UnauthRequired>
  );
}
