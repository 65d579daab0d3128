/*
 * Decides which page the player sees, and keeps the player's state up to date underneath. A
 * sign-in or another try starts a read, a successful read is then worked into the store, and only
 * when the assets, the minimum time and the loading page are done as well does the lobby or the
 * puzzle appear. A return to the game marks the state as outdated, and it is read again once the
 * game is at rest.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnReturnToSight } from '@/core/navigation/useIsInSight';
import { useEventLogger } from '../analytics/useEventLogger';
import { EventPathEnum } from '../analytics/vocabulary';
import { useApi } from '../api/useApi';
import { EventLevelsContextProvider } from '../contexts/EventLevelsContextProvider';
import { useUserContext } from '../contexts/UserContextProvider';
import { GameModeEnum, type Locale, PageEnum } from '../model/enums';
import { getActiveEventMetadata, isNotExpired } from '../model/events';
import { useAppDispatch, useAppSelector, useGameStateByGameMode } from '../store/hooks';
import { catchUpWithService, welcomeNewPlayer } from '../store/playerActions';
import { refreshState, selectIsAtRest } from '../store/refreshState';
import { GamePage } from './game/GamePage';
import { HomePage } from './home/HomePage';
import { AppLoading } from './loading/AppLoading';

interface PagesProps {
  locale: Locale;
  isAssetsReady: boolean;
  hasAssetError: boolean;
  steps: number;
  minTimePassed: boolean;
  /** Goes up each time the player asks for another try. */
  attempt: number;
  onRetry: () => void;
  onExitGamePress: () => void;
}

/** Reads the player's state, and again after a sign-in or for another try. */
function usePlayerState(locale: Locale, attempt: number) {
  const dispatch = useAppDispatch();
  const { isAuthenticated } = useUserContext();
  const { readUserState, updateUserInfo, apiRequestError, isApiRequestLoading } = useApi();
  const sessionId = useAppSelector(({ app }) => app.sessionId);
  // The session whose state was last accepted. It starts as the present one, so a first read
  // within the same session welcomes nobody.
  const seenSessionId = useRef(sessionId);
  const [wasRead, setWasRead] = useState(false);

  const accept = useEffectEvent(() => {
    dispatch(catchUpWithService());
    // Only a change from one session to another welcomes a player; coming from null does not.
    if (seenSessionId.current !== null && seenSessionId.current !== sessionId)
      dispatch(welcomeNewPlayer(locale));
    seenSessionId.current = sessionId;
  });
  // Without a sign-in no request goes out and wasRead falls to false, so the next successful read
  // runs accept again.
  const updateUser = useEffectEvent(async (_attempt: number) =>
    setWasRead(isAuthenticated && (await updateUserInfo()) !== undefined),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in or a sign-out is a reason to read again
  useEffect(() => void updateUser(attempt), [attempt, isAuthenticated]);
  useEffect(() => {
    if (wasRead) accept();
  }, [wasRead]);

  // If the game stays open overnight, its daily limit and streak are those of the day before.
  const [isOutdated, setIsOutdated] = useState(false);
  const isAtRest = useAppSelector(selectIsAtRest);
  const refresh = useEffectEvent(() => {
    // Cleared before the request starts, so that a return while it runs marks the state anew.
    setIsOutdated(false);
    void dispatch(refreshState(readUserState));
  });
  useOnReturnToSight(() => setIsOutdated(true));
  // Whichever of the three comes last starts the refresh, so a return before the game is at rest
  // is held over and not lost.
  useEffect(() => {
    if (isOutdated && wasRead && isAtRest) refresh();
  }, [isOutdated, wasRead, isAtRest]);

  // Being signed out counts as an error, which keeps the loading page up.
  return {
    wasRead,
    isApiRequestLoading,
    hasApiRequestError: !isAuthenticated || apiRequestError !== undefined,
  };
}

function useActiveEvent(locale: Locale) {
  const eventKey = useGameStateByGameMode(GameModeEnum.EventPuzzle, 'activeEventKey');
  const timeLeftSeconds = useGameStateByGameMode(GameModeEnum.EventPuzzle, 'timeLeftSeconds');
  // An event that has run out is treated like none at all.
  return eventKey && isNotExpired(timeLeftSeconds) ? getActiveEventMetadata(eventKey, locale) : undefined;
}

/** The loading page until everything is ready, then the lobby or the puzzle. */
export function Pages({ locale, isAssetsReady, minTimePassed, attempt, ...loading }: PagesProps) {
  const { wasRead, ...request } = usePlayerState(locale, attempt);
  const eventMetadata = useActiveEvent(locale);
  const currentPage = useAppSelector(({ global }) => global.currentPage);
  const [hasLoadingEnded, setHasLoadingEnded] = useState(false);
  // hasLoadingEnded is not set back, so if another condition fails later, the loading page returns
  // only until that one holds again.
  const isReady =
    hasLoadingEnded &&
    wasRead &&
    isAssetsReady &&
    minTimePassed &&
    !request.isApiRequestLoading &&
    !request.hasApiRequestError;

  const { logPageViewed } = useEventLogger();
  const logLobby = useEffectEvent(() => logPageViewed({ path: EventPathEnum.KELMSWORDCHALLENGE }));
  useEffect(() => {
    if (wasRead && currentPage === PageEnum.Home) logLobby();
  }, [wasRead, currentPage]);

  if (!isReady)
    return <AppLoading {...loading} {...request} onLoadingCompleted={() => setHasLoadingEnded(true)} />;
  return (
    <EventLevelsContextProvider value={{ eventMetadata }}>
      {currentPage === PageEnum.Game ? <GamePage /> : <HomePage onExitGamePress={loading.onExitGamePress} />}
    </EventLevelsContextProvider>
  );
}
