/*
 * Saves a guest's changes and reports how that went. The three specific updates all end in
 * updateUserInfo, which counts the running saves, lets save do the work and passes a failure to
 * reportFailure. After a success as well as after a failure the guest's record is read again,
 * without making the caller wait for it.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { UpdateMeDocument } from '@/api/main/generated/user';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { announceToast } from '@/core/events/toastChannel';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getCurrentSession } from '@/core/session/session';
import type { AuthContextValue, UpdateOptions } from '../authContext';
import type { UserInfoChanges } from '../model/authUser';
import { describeForAnalytics } from '../model/outsideServices';
import { mergePreferences, toUpdateInput } from '../model/userDetails';
import { updateUserAttributes } from './poolAccount';

type Updates = Pick<
  AuthContextValue,
  | 'updateUserInfo'
  | 'updateUserCommPrefs'
  | 'updateUserFavStores'
  | 'updateUserSkillsTestStatus'
  | 'useUpdateMeMutationLoading'
>;

type Guest = Pick<AuthContextValue, 'user' | 'getLatestUser' | 'refreshCurrentUser'>;

const FAILURE = 'Error: Update User Info Failure';

/**
 * Logs the error in either case, and shows the toast unless the options mute it. Without
 * shouldThrowException the update's promise fulfils even after a failure, so a caller that must
 * know the outcome has to set that option.
 */
function reportFailure(error: unknown, { shouldMuteUserInfoErrors, shouldThrowException }: UpdateOptions) {
  defaultLogger.error({ error, message: shouldMuteUserInfoErrors ? `${FAILURE} - Muted` : FAILURE });
  if (!shouldMuteUserInfoErrors) announceToast({ variant: 'error', messageId: 'updateInfoError' });
  if (shouldThrowException) throw new Error(FAILURE, { cause: error });
}

/** Saves what guests change about themselves: in the user pool, in analytics and at the main API. */
export function useUserUpdates({ user, getLatestUser, refreshCurrentUser }: Guest): Updates {
  const client = useApolloClient();
  const analytics = useMParticleContext();
  // A count rather than a flag, because updates can overlap: with two running it goes 0, 1, 2, 1,
  // 0, and loading stays true until the last one ends.
  const [runningUpdates, setRunningUpdates] = useState(0);

  async function save(changes: UserInfoChanges) {
    await getCurrentSession();
    // Each awaited step must succeed before the next begins, so a change that the user pool
    // refuses reaches neither analytics nor the main API.
    await updateUserAttributes(changes);
    analytics.updateUserAttributes({ ...describeForAnalytics(changes), key: user?.cognitoId });
    await client.mutate({ mutation: UpdateMeDocument, variables: { input: toUpdateInput(changes) } });
    // A reading that began before the change would bring the old values back.
    void getLatestUser();
  }

  async function updateUserInfo(changes: UserInfoChanges, options: UpdateOptions = {}) {
    setRunningUpdates((count) => count + 1);
    await save(changes)
      .catch((error) => {
        // If only the answer was lost, the changes are saved.
        void refreshCurrentUser();
        // This may throw again, but the `finally` below still lowers the count.
        reportFailure(error, options);
      })
      .finally(() => setRunningUpdates((count) => count - 1));
  }

  return {
    updateUserInfo,
    async updateUserCommPrefs(preferences, options = {}) {
      // The change is merged into freshly read preferences, not into those of the last render,
      // which may be out of date. If they can't be read, nothing is saved.
      const latest = await getLatestUser();
      if (!latest) return reportFailure(new Error('The preferences to change could not be read'), options);
      const saved = latest.details.communicationPreferences;
      await updateUserInfo({ communicationPreferences: mergePreferences(saved, preferences) }, options);
    },
    updateUserFavStores: (stores, options) => updateUserInfo({ favoriteStores: [...stores] }, options),
    updateUserSkillsTestStatus({ hasPassed }, options) {
      // Milliseconds as text. Just one of the two timestamps is sent, so a pass leaves the time of
      // an earlier failure out of the update, and the reverse.
      const now = String(Date.now());
      return updateUserInfo(
        hasPassed ? { ltldPassedSkillsTestTimestamp: now } : { ltldFailedSkillsTestTimestamp: now },
        options,
      );
    },
    useUpdateMeMutationLoading: runningUpdates > 0,
  };
}
