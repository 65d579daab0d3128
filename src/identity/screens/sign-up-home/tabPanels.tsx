/*
 * Draws the sign-in tab and the sign-up tab, both with a form above a language selector in the
 * same panel. The two keep separate busy flags: the form reports through `emitLoading`, and the
 * selector is disabled while the flag is true. `showOtpForm` swaps the sign-in form for the code
 * step, but on the sign-up tab it only turns off the form's redirect of signed-in guests.
 */
import { type ReactElement, useState } from 'react';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import LanguageSelector from '@/ui/language-selector/LanguageSelector';
import { CodeStep } from '../sign-in/CodeStep';
import { SignIn } from '../sign-in/SignIn';
import { SignUp } from '../sign-up/SignUp';
import { SignUpPanel } from './SignUpPanel';

export interface TabPanelProps {
  showOtpForm: boolean;
  /** A campaign's own fields. */
  extraFields: ReactElement | null;
  onLanguageSelectorPress: () => void;
}

export function SignInTabPanel({ showOtpForm, extraFields, onLanguageSelectorPress }: TabPanelProps) {
  const [disabled, setDisabled] = useState(false);
  return (
    <SignUpPanel>
      {showOtpForm ? (
        <CodeStep emitLoading={setDisabled} />
      ) : (
        <SignIn emitLoading={setDisabled} authCampaignExtraFields={extraFields} />
      )}
      <LanguageSelector disabled={disabled} onLanguageSelectorPress={onLanguageSelectorPress} />
    </SignUpPanel>
  );
}

export function SignUpTabPanel({ showOtpForm, extraFields, onLanguageSelectorPress }: TabPanelProps) {
  const [disabled, setDisabled] = useState(false);
  const newGuestEmail = useScreenParams(ROUTES.SIGNUP).newGuestEmail;
  // A param that isn't a string counts as no address, so the form then starts without a known
  // email.
  const email = typeof newGuestEmail === 'string' ? newGuestEmail : undefined;
  return (
    <SignUpPanel>
      <SignUp
        initialEmail={email}
        emitLoading={setDisabled}
        skipRedirect={showOtpForm}
        authCampaignExtraFields={extraFields}
      />
      <LanguageSelector disabled={disabled} onLanguageSelectorPress={onLanguageSelectorPress} />
    </SignUpPanel>
  );
}
