/*
 * Turns the service's progress and metadata by level group into one flat record for the daily
 * track and the active event. The active event is settled first, because its level, limit and time
 * are all looked up by its key.
 */
import type { UserState } from '../api/wire';
import { DailyLevelsKey, type EventKey, EventLevelsKey } from './enums';

export interface UserInformation {
  currentDailyLevel: number;
  currentEventLevel: number;
  latestDailyLevelUnlocked: number;
  latestEventLevelUnlocked: number;
  timeLeftSeconds: number;
  activeEventKey: EventKey | null;
}

/** The levels to play next, 0 where a track has no progress. */
export function parseUserInformationFromAPI(
  { levelGroupsProgress = {}, levelGroupsMetadata = [] }: Omit<UserState, 'inventory'>,
  playedEvent?: EventKey,
): UserInformation {
  const isKnown = (key: EventKey) => levelGroupsProgress[key] !== undefined;
  // An event being played stays active if it has progress. Otherwise the last one in
  // EventLevelsKey with progress is taken, or null if there is none.
  const activeEventKey =
    playedEvent && isKnown(playedEvent)
      ? playedEvent
      : (Object.values(EventLevelsKey).findLast(isKnown) ?? null);
  // Progress 0 gives level 1. A group without progress counts as -1 and so gives 0, which keeps
  // the two cases apart.
  const nextLevel = (group: string | null) => (levelGroupsProgress[group ?? ''] ?? -1) + 1;
  const metadata = (group: string | null) =>
    levelGroupsMetadata.findLast(({ levelGroupId }) => levelGroupId === group);
  return {
    currentDailyLevel: nextLevel(DailyLevelsKey.DAILY),
    currentEventLevel: nextLevel(activeEventKey),
    latestDailyLevelUnlocked: metadata(DailyLevelsKey.DAILY)?.latestLevelUnlocked ?? 0,
    latestEventLevelUnlocked: metadata(activeEventKey)?.latestLevelUnlocked ?? 0,
    timeLeftSeconds: metadata(activeEventKey)?.timeLeftSeconds ?? 0,
    activeEventKey,
  };
}
