import { useRef } from 'react';
import { announceToast } from '@/core/events/toastChannel';
import { useAuthContext } from '../../authContext';
import type { UserDetails } from '../../model/authUser';
import { answerAll } from '../../model/commPrefs';
import { type PreparedUserInfo, prepareUserInfo, toUserInfoValues } from '../../model/userInfoForm';
import { useFeatureAccount } from './useFeatureAccount';

const mustSucceed = { shouldThrowException: true };

/** Only these are sent, since the others may have been changed on another phone. */
async function getChanges(
  values: PreparedUserInfo,
  details: UserDetails,
): Promise<Partial<PreparedUserInfo>> {
  const known = await prepareUserInfo(toUserInfoValues(details));
  const changes = Object.entries(values).filter(
    ([field, value]) => value !== known[field as keyof PreparedUserInfo],
  );
  // A postal code counts together with its country.
  return { ...Object.fromEntries(changes), isoCountryCode: values.isoCountryCode };
}

/**
 * Saves what was changed in a profile form: the details, then the preferences if the box for them was changed. When it
 * fails, the guest has been told.
 */
export function useSaveUserInfo() {
  const { user, updateUserInfo, updateUserCommPrefs, useUpdateMeMutationLoading } = useAuthContext();
  const { featureAccountData, featureAccountLoading, retryFeatureAccount } = useFeatureAccount();

  // What the last try sent of the box, if it failed. Nobody knows whether that was saved, so the next one sends it again.
  const triedBox = useRef<boolean>(undefined);

  const save = async (values: PreparedUserInfo) => {
    const { promotionalEmails } = values;
    // A tick that only takes back an untick would say yes to everything, also to what the guest has refused.
    const isBoxUnsettled = triedBox.current || (triedBox.current === false && !promotionalEmails);
    const changes = {
      ...(user ? await getChanges(values, user.details) : values),
      ...(isBoxUnsettled && { promotionalEmails }),
    };
    const isBoxChanged = changes.promotionalEmails !== undefined;
    if (!featureAccountData && isBoxChanged) {
      // While the preferences are unknown the box can't be saved, or it would show as unticked while the e-mails go on.
      retryFeatureAccount();
      announceToast({ variant: 'error', messageId: 'updateInfoError' });
      throw new Error('The preferences to set are not known');
    }
    triedBox.current = changes.promotionalEmails;
    await updateUserInfo(changes, mustSucceed);
    if (!featureAccountData || !isBoxChanged) return;
    await updateUserCommPrefs(
      answerAll(featureAccountData.emailAndPushOptInSettings, promotionalEmails),
      mustSucceed,
    );
    triedBox.current = undefined;
  };
  return { save, isLoading: useUpdateMeMutationLoading || featureAccountLoading };
}
