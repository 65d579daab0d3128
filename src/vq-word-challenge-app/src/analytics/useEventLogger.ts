/*
 * Gives components ready-made analytics functions, together with the level ID to report. The IDs
 * come from the daily and event contexts, and the game mode in the store decides between them. The
 * functions don't add the ID themselves: a caller puts it into the attributes it sends.
 */
import { useAppDependencies } from '@/core/container/appContext';
import { useDailyLevelContext } from '../contexts/DailyLevelsContextProvider';
import { useEventLevelsContext } from '../contexts/EventLevelsContextProvider';
import { useModuleDataContext } from '../contexts/ModuleDataContextProvider';
import { GameModeEnum } from '../model/enums';
import { useAppSelector, useGameStateByGameMode } from '../store/hooks';
import { EventActionsEnum, type EventAttributes, EventServiceEnum } from './vocabulary';

function useCombinedLevelContext() {
  const { dailyLevelId } = useDailyLevelContext();
  const { eventLevelId } = useEventLevelsContext();
  const { moduleData } = useModuleDataContext();
  return { eventLevelId, dailyLevelId, moduleData };
}

export function useEventLogger() {
  const { logger } = useAppDependencies();
  const { dailyLevelId, eventLevelId } = useCombinedLevelContext();
  // A mode other than the daily puzzle counts as an event here, so `levelId` is then the event's.
  const isDaily = useAppSelector(({ game }) => game.gameMode === GameModeEnum.DailyPuzzle);
  const currentDailyLevel = useGameStateByGameMode(GameModeEnum.DailyPuzzle, 'currentLevel');
  // Takes the action now and the attributes later, which leaves each logger below a function of
  // its attributes alone.
  const send = (kind: string) => (attributes: EventAttributes) =>
    logger.event(kind, attributes, [EventServiceEnum.ANALYTICS]);
  return {
    logElementClicked: send(EventActionsEnum.ELEMENT_CLICKED),
    logPageViewed: send(EventActionsEnum.PAGE_VIEWED),
    logModalOpened: send(EventActionsEnum.MODAL_OPENED),
    logModalClosed: send(EventActionsEnum.MODAL_CLOSED),
    levelId: isDaily ? dailyLevelId : eventLevelId,
    currentDailyLevel,
  };
}
