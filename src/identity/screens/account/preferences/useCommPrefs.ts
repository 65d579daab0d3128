import { useState } from 'react';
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
  updateUserCommPrefs: AuthContextValue['updateUserCommPrefs'],
) {
  const [changes, setChanges] = useState<CommPrefsState>({});
  const state = {
    ...setupInitialCommPrefsState(getStoredAnswers(details, settings), settings),
    ...changes,
  };
  // The first answers are saved together with what the page assumed until then.
  const toSave = details.communicationPreferences ? changes : state;
  const answer = (id: string, value: boolean | string) =>
    setChanges((earlier) => ({ ...earlier, [id]: value }));
  return {
    commPreferences: settings.flatMap((setting) => toCard(setting, state, answer) ?? []),
    /** Rejects if nothing was saved. The guest has been told of that already. */
    updateCommPrefs: () => updateUserCommPrefs(setupBECommPrefs(toSave), { shouldThrowException: true }),
  };
}
