import { useState } from 'react';
import { announceToast } from '@/core/events/toastChannel';
import type { AuthContextValue } from '../../../authContext';
import type { UserDetails } from '../../../model/authUser';
import {
  type CommPrefsState,
  getStoredAnswers,
  type OptInSetting,
  setupBECommPrefs,
  setupInitialCommPrefsState,
  toCard,
} from '../../../model/commPrefs';

/** What the guest changes on the page stands over their stored answers, which may change on another phone. */
export function useCommPrefs(
  settings: readonly OptInSetting[],
  details: UserDetails,
  { getLatestUser, updateUserCommPrefs }: Pick<AuthContextValue, 'getLatestUser' | 'updateUserCommPrefs'>,
) {
  const [changes, setChanges] = useState<CommPrefsState>({});
  const getState = (record: UserDetails) => ({
    ...setupInitialCommPrefsState(getStoredAnswers(record, settings), settings),
    ...changes,
  });
  const state = getState(details);
  const answer = (id: string, value: boolean | string) =>
    setChanges((earlier) => ({ ...earlier, [id]: value }));
  return {
    commPreferences: settings.flatMap((setting) => toCard(setting, state, answer) ?? []),
    /** Rejects if nothing was saved. The guest has been told of that already. */
    async updateCommPrefs() {
      const latest = await getLatestUser();
      if (!latest) {
        announceToast({ variant: 'error', messageId: 'updateInfoError' });
        throw new Error('The stored preferences could not be read');
      }
      // The first answers are saved together with what the page assumed until then.
      const toSave = latest.details.communicationPreferences ? changes : getState(latest.details);
      await updateUserCommPrefs(setupBECommPrefs(toSave), { shouldThrowException: true });
    },
  };
}
