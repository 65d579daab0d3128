import { announceToast } from '@/core/events/toastChannel';
import { useAuthContext } from '../../authContext';
import type { UserInfoChanges } from '../../model/authUser';
import { answerAll } from '../../model/commPrefs';
import { wantsPromotion } from '../../model/userInfoForm';
import { useFeatureAccount } from './useFeatureAccount';

const mustSucceed = { shouldThrowException: true };

/**
 * Saves a profile form: the details, then the preferences if the box for them was changed. When it fails, the guest has
 * been told.
 */
export function useSaveUserInfo() {
  const { user, updateUserInfo, updateUserCommPrefs, useUpdateMeMutationLoading } = useAuthContext();
  const { featureAccountData, featureAccountLoading, retryFeatureAccount } = useFeatureAccount();

  const save = async (values: UserInfoChanges & { promotionalEmails: boolean }) => {
    const isBoxChanged = !user || values.promotionalEmails !== wantsPromotion(user.details);
    if (!featureAccountData && isBoxChanged) {
      // While the preferences are unknown the box can't be saved, or it would show as unticked while the e-mails go on.
      retryFeatureAccount();
      announceToast({ variant: 'error', messageId: 'updateInfoError' });
      throw new Error('The preferences to set are not known');
    }
    await updateUserInfo(values, mustSucceed);
    if (!featureAccountData || !isBoxChanged) return;
    await updateUserCommPrefs(
      answerAll(featureAccountData.emailAndPushOptInSettings, values.promotionalEmails),
      mustSucceed,
    );
  };
  return { save, isLoading: useUpdateMeMutationLoading || featureAccountLoading };
}
