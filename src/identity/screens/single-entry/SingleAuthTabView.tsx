import { ConfirmOtp } from '@/identity/screens/sign-in/ConfirmOtp';
import { SignUp } from '@/identity/screens/sign-up/SignUp';
import { SignUpPanel } from '@/identity/screens/sign-up-home/SignUpPanel';
import { useAuthCampaign, useCampaignOfRoute } from '@/identity/screens/sign-up-home/useAuthCampaign';
import LanguageSelector from '@/ui/language-selector/LanguageSelector';
import { AuthTab } from './AuthTab';
import { useSingleAuth } from './useSingleAuth';

function Step() {
  const { email, activeTabKey, handleAuthentication } = useSingleAuth();
  const { extraFields } = useAuthCampaign(useCampaignOfRoute());
  if (activeTabKey === 'signIn') return <ConfirmOtp />;
  if (activeTabKey === 'signUp' && email) return <SignUp initialEmail={email} skipRedirect={false} />;
  return <AuthTab onSubmit={handleAuthentication} authCampaignExtraFields={extraFields} />;
}

/** One entry for all guests: their address tells whether they sign in or up. */
export const SingleAuthTabView = ({ onLanguageSelectorPress }: { onLanguageSelectorPress: () => void }) => (
  <SignUpPanel>
    <Step />
    <LanguageSelector disabled={false} onLanguageSelectorPress={onLanguageSelectorPress} />
  </SignUpPanel>
);
