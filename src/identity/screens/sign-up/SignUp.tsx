import type { ReactElement } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useUnauthRedirects } from '../../guards/useUnauthRedirects';
import { initialFormState, OverridableFields, type SignUpFormValues } from '../../model/signUpForm';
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

/** What earlier steps know of the guest: the address of a sign-in that found no account. */
function useKnownAddress(email?: string): Partial<SignUpFormValues> {
  const phoneNumber = useScreenParams(ROUTES.SIGNUP)[OverridableFields.PHONE]?.toString();
  return { ...(email && { email }), ...(phoneNumber && { phoneNumber }) };
}

/** The form that makes an account. */
export function SignUp({ skipRedirect, initialEmail, ...props }: SignUpProps) {
  const { feCountryCode: regionIso } = useLocale();
  const knownAddress = useKnownAddress(initialEmail);
  const enableCustomBirthdayInput = useFlag(LaunchDarklyFlag.ENABLE_CUSTOM_BIRTHDAY_INPUT);
  const enableSignupCommunicationsPreselection = useFlag(
    LaunchDarklyFlag.ENABLE_SIGNUP_COMMUNICATIONS_PRESELECTION,
  );
  const emptyForm = initialFormState({
    enableCustomBirthdayInput,
    regionIso,
    enableSignupCommunicationsPreselection,
  });
  return (
    <>
      {!skipRedirect && <SignedInRedirect />}
      <SignUpForm
        // Starts the form anew when an earlier step hands over another address.
        key={Object.values(knownAddress).join(' ')}
        emptyForm={emptyForm}
        knownAddress={knownAddress}
        {...props}
      />
    </>
  );
}
