/*
 * Gathers both level ids and the module data from their three contexts, so a component that uses
 * it renders again when one of those contexts changes.
 */
import { useDailyLevelContext } from './DailyLevelsContextProvider';
import { useEventLevelsContext } from './EventLevelsContextProvider';
import { useModuleDataContext } from './ModuleDataContextProvider';

export function useCombinedLevelContext() {
  const { dailyLevelId } = useDailyLevelContext();
  const { eventLevelId } = useEventLevelsContext();
  const { moduleData } = useModuleDataContext();
  return { eventLevelId, dailyLevelId, moduleData };
}
