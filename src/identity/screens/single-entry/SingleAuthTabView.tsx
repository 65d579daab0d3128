/*
 * Chooses between the code form, the sign-up form and the e-mail entry by the key that
 * `useSingleAuth` derives from the route's parameters. A submitted address goes to its
 * `handleAuthentication`, whose change of parameters brings the next step. The language selector
 * stays below whichever step is shown.
 */
import LanguageSelector from '@/ui/language-selector/LanguageSelector';
import { useAuthFlow } from '../../guards/useAuthFlow';
import { CodeStep } from '../sign-in/CodeStep';
import { SignUp } from '../sign-up/SignUp';
import { SignUpPanel } from '../sign-up-home/SignUpPanel';
import { useAuthCampaign, useCampaignOfRoute } from '../sign-up-home/useAuthCampaign';
import { AuthTab } from './AuthTab';
import { useSingleAuth } from './useSingleAuth';

function Step() {
  const { email, activeTabKey, handleAuthentication } = useSingleAuth();
  const { extraFields } = useAuthCampaign(useCampaignOfRoute());
  const { email: knownEmail, errorMessage } = useAuthFlow();
  if (activeTabKey === 'signIn') return <CodeStep />;
  if (activeTabKey === 'signUp') return <SignUp initialEmail={email} skipRedirect={false} />;
  // The key mounts the entry anew when the known address changes, since `AuthTab` takes its
  // initial address on mount alone.
  return (
    <AuthTab
      key={knownEmail}
      initialEmail={knownEmail}
      notice={errorMessage}
      onSubmit={handleAuthentication}
      authCampaignExtraFields={extraFields}
    />
  );
}

/** One entry for all guests: their address tells whether they sign in or up. */
export const SingleAuthTabView = ({ onLanguageSelectorPress }: { onLanguageSelectorPress: () => void }) => (
  <SignUpPanel>
    <Step />
    <LanguageSelector disabled={false} onLanguageSelectorPress={onLanguageSelectorPress} />
  </SignUpPanel>
);
