import { useState } from 'react';
import { HttpError } from '@/platform/services/http';
import { useBuildContext } from '../contexts/BuildProvider';
import { useUserContext } from '../contexts/UserContextProvider';
import { reportFailure } from '../report';
import type { SaveLevel } from '../store/completeLevel';
import { useAppDispatch } from '../store/hooks';
import { updateGameStateFromAPI } from '../store/playerActions';
import {
  type Caller,
  requestGetUserInfo,
  requestGetUserProfile,
  requestUpdateLevelProgress,
} from './requests';

function reportNoToken(error: unknown): never {
  reportFailure('The word game got no token', error);
  throw error;
}

/** The game's service. Each caller has its own loading and error state, so that one's failure leaves the others be. */
export function useApi() {
  const build = useBuildContext();
  const { getUserToken, forgetToken } = useUserContext();
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<{ isLoading: boolean; error?: unknown }>({ isLoading: false });

  async function call<Answer>(request: (caller: Caller) => Promise<Answer>) {
    if (!build) throw new Error('The game has no build.');
    return request({ ...build, token: await getUserToken().catch(reportNoToken) }).catch((error) => {
      if (error instanceof HttpError && error.status === 401) forgetToken();
      throw error;
    });
  }

  /** A failure ends without a result, and shows in `apiRequestError`. */
  function watch<Answer>(work: Promise<Answer>) {
    setStatus({ isLoading: true });
    return work.then(
      (answer) => {
        setStatus({ isLoading: false });
        return answer;
      },
      (error) => void setStatus({ isLoading: false, error }),
    );
  }

  /** Rejects, and leaves loading and error as they are. */
  const readUserState = () => call(requestGetUserInfo);
  const updateState = async () => {
    const state = await readUserState();
    dispatch(updateGameStateFromAPI(state));
    return state;
  };
  const updateLevelProgress: SaveLevel = (...level) =>
    call((caller) => requestUpdateLevelProgress(caller, ...level));

  return {
    readUserState,
    updateUserInfo: () => watch(updateState()),
    getUserProfile: () => watch(call(requestGetUserProfile)),
    /** Rejects: `completeLevel` keeps where a save stands, since it outlives the page. */
    updateLevelProgress,
    isApiRequestLoading: status.isLoading,
    apiRequestError: status.error,
    clearError: () => setStatus({ isLoading: false }),
  };
}
