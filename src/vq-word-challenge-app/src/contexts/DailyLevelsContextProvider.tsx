/*
 * Works out where the player stands in the daily puzzle and shares it, along with a function that
 * opens the current level. The level number and the locale come from the store, and the rest is
 * derived from the level catalogue at each render, so no state is kept here.
 */
import { createContext, type PropsWithChildren, use } from 'react';
import { FTUE_START_LEVEL, GameModeEnum } from '../model/enums';
import {
  formatLevelId,
  getDailyLevelConfig,
  getDailyLevelCount,
  hasDailyLevelConfig,
} from '../model/levelCatalogue';
import { note } from '../report';
import { useAppDispatch, useAppSelector, useGameStateByGameMode } from '../store/hooks';
import { openLevel } from '../store/playActions';

const DailyLevelsContext = createContext({
  currentLevel: FTUE_START_LEVEL as number | undefined,
  /** Past the end of the set it stays at the last level. */
  currentLevelDisplay: FTUE_START_LEVEL as number | undefined,
  hasMoreLevels: false,
  isCurrentLevelAvailable: false,
  isFTUELevel: true,
  dailyLevelId: '',
  // Outside a provider this does nothing, not even a note.
  startCurrentLevel: () => {},
});

export const useDailyLevelContext = () => use(DailyLevelsContext);

export function DailyLevelsContextProvider({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch();
  const locale = useAppSelector(({ game }) => game.gameLocale);
  const levelId = useGameStateByGameMode(GameModeEnum.DailyPuzzle, 'currentLevel');
  // A level of 0 becomes undefined, and so does the number on display. With 100 levels and a
  // `levelId` of 101, the display says 100 while `currentLevel` stays 101. If the count is 0, `||
  // levelId` keeps the display from dropping to 0.
  const currentLevel = levelId || undefined;

  function startCurrentLevel() {
    // Without a config nothing is dispatched, and the game stays where it is.
    const config = getDailyLevelConfig({ levelId, locale });
    if (config) dispatch(openLevel(GameModeEnum.DailyPuzzle, config));
    else note(`Daily level is not available: ${currentLevel}`);
  }

  return (
    <DailyLevelsContext
      value={{
        currentLevel,
        currentLevelDisplay: currentLevel && Math.min(levelId, getDailyLevelCount({ locale }) || levelId),
        hasMoreLevels: levelId > 0 && hasDailyLevelConfig({ levelId: levelId + 1, locale }),
        isCurrentLevelAvailable: hasDailyLevelConfig({ levelId, locale }),
        isFTUELevel: levelId > 0 && levelId <= FTUE_START_LEVEL,
        dailyLevelId: formatLevelId({ locale, currentLevel }),
        startCurrentLevel,
      }}
    >
      {children}
    </DailyLevelsContext>
  );
}
