import { useState } from 'react';
import type { AuthContextValue } from '../../../authContext';
import type { CommunicationPreference } from '../../../model/authUser';
import {
  type CommPrefsState,
  type OptInSetting,
  setupBECommPrefs,
  setupInitialCommPrefsState,
  toCard,
} from '../../../model/commPrefs';

/** Call it once settings and stored answers are known: it reads them when it mounts. */
export function useCommPrefs(
  settings: readonly OptInSetting[],
  stored: readonly CommunicationPreference[],
  updateUserCommPrefs: AuthContextValue['updateUserCommPrefs'],
) {
  const [state, setState] = useState<CommPrefsState>(() => setupInitialCommPrefsState(stored, settings));
  const answer = (id: string, value: boolean | string) =>
    setState((earlier) => ({ ...earlier, [id]: value }));
  return {
    commPreferences: settings.flatMap((setting) => toCard(setting, state, answer) ?? []),
    /** Rejects if nothing was saved. The guest has been told of that already. */
    updateCommPrefs: () => updateUserCommPrefs(setupBECommPrefs(state), { shouldThrowException: true }),
  };
}
