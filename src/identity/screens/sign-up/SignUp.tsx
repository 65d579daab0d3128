import type { ReactElement } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { useRoute } from '@/core/navigation/useRoute';
import WebSessionStorage, { SessionStorageKeys } from '@/core/storage/webSessionStorage';
import { useAuthFlow } from '@/identity/guards/useAuthFlow';
import { useUnauthRedirects } from '@/identity/guards/useUnauthRedirects';
import { initialFormState, OverridableFields, type SignUpFormValues } from '@/identity/model/signUpForm';
import { SignUpForm } from './SignUpForm';

export interface SignUpProps {
  /** Told whenever the form gets busy or idle. */
  emitLoading?: (isLoading: boolean) => void;
  /** Leaves guests where they are when they sign in: the form for their one-time code moves them on. */
  skipRedirect: boolean;
  initialEmail?: string;
  /** A campaign's own fields. */
  authCampaignExtraFields?: ReactElement | null;
}

function SignedInRedirect() {
  useUnauthRedirects();
  return null;
}

/** What earlier steps know of the guest, such as the address of a sign-in that found no account. */
function useKnownAddress(initialEmail?: string) {
  const { email } = useAuthFlow();
  const phoneNumber = useRoute().params[OverridableFields.PHONE];
  return {
    email: initialEmail || email,
    phoneNumber: typeof phoneNumber === 'string' ? phoneNumber : undefined,
  };
}

/** The form that makes an account. */
export function SignUp({ skipRedirect, initialEmail, ...props }: SignUpProps) {
  const { feCountryCode: regionIso } = useLocale();
  const { email, phoneNumber } = useKnownAddress(initialEmail);
  const enableCustomBirthdayInput = useFlag(LaunchDarklyFlag.ENABLE_CUSTOM_BIRTHDAY_INPUT);
  const enableSignupCommunicationsPreselection = useFlag(
    LaunchDarklyFlag.ENABLE_SIGNUP_COMMUNICATIONS_PRESELECTION,
  );

  const initialValues = {
    ...initialFormState({ enableCustomBirthdayInput, regionIso, enableSignupCommunicationsPreselection }),
    ...WebSessionStorage.getItem<SignUpFormValues>(SessionStorageKeys.USER_FORM),
    ...(email && { email }),
    ...(phoneNumber && { phoneNumber }),
  };
  return (
    <>
      {!skipRedirect && <SignedInRedirect />}
      <SignUpForm key={`${email} ${phoneNumber}`} initialValues={initialValues} {...props} />
    </>
  );
}
