import { useDispatch, useSelector } from 'react-redux';
import type { GameMode, Locale } from '../model/enums';
import { type GameModeState, getCurrentGameState } from './gameSlice';
import type { GameStore, RootState } from './store';

export const useAppDispatch = useDispatch.withTypes<GameStore['dispatch']>();
export const useAppSelector = useSelector.withTypes<RootState>();

export const useAppSettings = () => useAppSelector(({ app }) => app);

/** One member of the current puzzle, so that a swipe redraws only the wheel. */
export const useGameModeState = <Name extends keyof GameModeState>(name: Name) =>
  useAppSelector(({ game }) => getCurrentGameState(game)[name]);

/** The same of a given mode. */
export const useGameStateByGameMode = <Name extends keyof GameModeState>(
  mode: GameMode,
  name: Name,
  locale?: Locale,
) => useAppSelector(({ game }) => game.gamePuzzles[mode][locale ?? game.gameLocale][name]);
