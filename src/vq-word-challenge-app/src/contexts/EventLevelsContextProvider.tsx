/*
 * Does for the event puzzle what the daily context does for the daily one: it derives the player's
 * position from the store and the level catalogue and offers a way to open the current level. The
 * provider reads the store, and `describe` turns the values into the shared object. With no active
 * event `noEvent` is shared instead, so readers get a usable object either way.
 */
import { createContext, type PropsWithChildren, use } from 'react';
import { GameModeEnum, type Locale } from '../model/enums';
import type { EventMetadata } from '../model/events';
import {
  formatLevelId,
  getEventLevelConfig,
  getEventLevelCount,
  hasEventLevelConfig,
  type LevelConfig,
} from '../model/levelCatalogue';
import { note } from '../report';
import { useAppDispatch, useAppSelector, useGameStateByGameMode } from '../store/hooks';
import { openLevel } from '../store/playActions';

interface EventLevels {
  currentLevel?: number;
  currentLevelDisplay?: number;
  eventMetadata?: EventMetadata;
  eventLevelId: string;
  hasMoreLevels: boolean;
  isCurrentLevelAvailable: boolean;
  levelCount?: number;
  startCurrentLevel: () => void;
}

/**
 * Also the default of the context, for readers outside the provider. Its start function only
 * leaves a note.
 */
const noEvent: EventLevels = {
  eventLevelId: '',
  hasMoreLevels: false,
  isCurrentLevelAvailable: false,
  startCurrentLevel: () => note('Event data is not available: '),
};

const EventLevelsContext = createContext(noEvent);

export const useEventLevelsContext = () => use(EventLevelsContext);

/**
 * Not a hook: all it needs comes in as arguments, so the provider can call it conditionally.
 */
function describe(
  eventMetadata: EventMetadata,
  levelId: number,
  locale: Locale,
  open: (level: LevelConfig) => void,
): EventLevels {
  const { eventKey } = eventMetadata;
  // A level of 0 becomes undefined here too. The display is capped by the count: level 21 of 20
  // shows 20. Unlike the daily set, a count of 0 leaves the display undefined.
  const currentLevel = levelId || undefined;
  const levelCount = getEventLevelCount({ locale, eventKey });
  return {
    eventMetadata,
    currentLevel,
    levelCount,
    currentLevelDisplay: Math.min(levelId, levelCount) || undefined,
    eventLevelId: formatLevelId({ locale, currentLevel, eventKey }),
    hasMoreLevels: levelId > 0 && hasEventLevelConfig({ levelId: levelId + 1, locale, eventKey }),
    isCurrentLevelAvailable: hasEventLevelConfig({ levelId, locale, eventKey }),
    // Looks the config up when called, with the level and locale of the render that made this
    // object.
    startCurrentLevel() {
      const config = getEventLevelConfig({ levelId, locale, eventKey });
      if (config) open(config);
      else note(`Event level is not available: ${currentLevel}`);
    },
  };
}

export function EventLevelsContextProvider({
  value: { eventMetadata },
  children,
}: PropsWithChildren<{ value: { eventMetadata?: EventMetadata } }>) {
  const dispatch = useAppDispatch();
  const locale = useAppSelector(({ game }) => game.gameLocale);
  const levelId = useGameStateByGameMode(GameModeEnum.EventPuzzle, 'currentLevel');
  // Ties the level to the event mode, so `describe` needs to know nothing of the store.
  const open = (level: LevelConfig) => dispatch(openLevel(GameModeEnum.EventPuzzle, level));
  return (
    <EventLevelsContext value={eventMetadata ? describe(eventMetadata, levelId, locale, open) : noEvent}>
      {children}
    </EventLevelsContext>
  );
}
