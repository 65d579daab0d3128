/*
 * Lets signed-in guests edit their profile. The user comes from the auth context and fills the
 * form; a submit goes through useSaveUserInfo, and success leads back to the account page with a
 * toast. A failed save leaves the guest on the form.
 */
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { BackArrowHistory } from '@/ui/header/BackArrowHistory';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useToast } from '@/ui/toasts/toastContext';
import { useAuthContext } from '../../../authContext';
import { FormLoadingView, LoadFailedView } from '../../../components/pageStates';
import { LayoutRoot } from '../LayoutRoot';
import { VerifyPhoneMessage } from '../phone/VerifyPhoneMessage';
import { useSaveUserInfo } from '../useSaveUserInfo';
import { UserInfoForm } from './UserInfoForm';

function AccountInfo() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const { toast } = useToast();
  const { user, loading, refreshCurrentUser } = useAuthContext();
  const { save, isLoading } = useSaveUserInfo();
  // The order matters: no user and no loading means that the reading failed, while no user during
  // loading shows the placeholder. Once there is a user, the form stays mounted even while a
  // refresh runs, so typed text isn't lost.
  if (!user && !loading) return <LoadFailedView onRetry={refreshCurrentUser} />;
  if (!user)
    return (
      <LayoutRoot>
        <FormLoadingView />
      </LayoutRoot>
    );

  const leave = () => {
    // Replaces this page in the history, so that going back doesn't reopen the form just saved.
    navigate(routes.account, { replace: true });
    toast.issueSuccess(formatMessage({ id: 'successfullyUpdatedUserAccountInfo' }));
  };
  return (
    <KeyboardAwareScrollView>
      <BackArrowHistory />
      <LayoutRoot>
        <VerifyPhoneMessage />
        <UserInfoForm
          user={user}
          isLoading={isLoading}
          onSubmit={(values) => save(values).then(leave, noop)}
        />
      </LayoutRoot>
    </KeyboardAwareScrollView>
  );
}

/**
 * The scroll view of the base screen is turned off because AccountInfo brings its own, which makes
 * room for the keyboard.
 */
export const Info = () => (
  <BaseScreen title={useIntl().formatMessage({ id: 'profile' })} noScrollView primaryRightSlot={null}>
    <AccountInfo />
  </BaseScreen>
);
