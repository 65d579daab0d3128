import { announceToast } from '@/core/events/toastChannel';
import { useAuthContext } from '../../authContext';
import type { UserInfoChanges } from '../../model/authUser';
import { answerAll } from '../../model/commPrefs';
import { useFeatureAccount } from './useFeatureAccount';

const mustSucceed = { shouldThrowException: true };

/** Saves a profile form: the details, then the preferences. When it fails, the guest has been told. */
export function useSaveUserInfo() {
  const { user, updateUserInfo, updateUserCommPrefs, useUpdateMeMutationLoading } = useAuthContext();
  const { featureAccountData, featureAccountLoading, retryFeatureAccount } = useFeatureAccount();

  const save = async (values: UserInfoChanges & { promotionalEmails: boolean }) => {
    if (!featureAccountData && values.promotionalEmails !== Boolean(user?.details.promotionalEmails)) {
      // The box stands for the communication preferences. While these are unknown it can't be saved, or it would show
      // as unticked while the e-mails go on.
      retryFeatureAccount();
      announceToast({ variant: 'error', messageId: 'updateInfoError' });
      throw new Error('The preferences to set are not known');
    }
    await updateUserInfo(values, mustSucceed);
    if (!featureAccountData) return;
    await updateUserCommPrefs(
      answerAll(featureAccountData.emailAndPushOptInSettings, values.promotionalEmails),
      mustSucceed,
    );
  };
  return { save, isLoading: useUpdateMeMutationLoading || featureAccountLoading };
}
