/*
 * Finds level records by key and turns them into the form that the game plays. A key is built from
 * locale, event and level number, and the same prefixes serve for looking up one level and for
 * counting a set. load calls the record's function and passes the result to formatLevelData, so
 * the getters return null where no key matches. The has and count functions look only at the keys.
 */
import { importedLevels } from '../levels/importedLevels';
import type { LevelRecord } from '../levels/levelRecord';
import { dailyLevelKey, type EventKey, type Locale } from './enums';

export const LevelConfigWordPlacementItemDirectionEnum = {
  Horizontal: 'horizontal',
  Vertical: 'vertical',
} as const;
const { Horizontal, Vertical } = LevelConfigWordPlacementItemDirectionEnum;

export interface LevelConfigWordPlacementItem {
  /** Of the first letter, counted from 1. */
  x: number;
  y: number;
  direction: typeof Horizontal | typeof Vertical;
  word: string;
}

/** A level in play. Phones keep it, so its members' names stay. */
export interface LevelConfig {
  id: number;
  /** The event that it belongs to; none for a daily level. */
  eventKey?: EventKey;
  /** Rows. */
  length: number;
  width: number;
  wordPlacements: LevelConfigWordPlacementItem[];
  possibleWords: string[];
  /** The wheel, in its present order. */
  wordSoupLetters: string;
}

interface DailyLevel {
  levelId: number;
  locale: Locale;
}

interface EventLevel extends DailyLevel {
  eventKey: EventKey;
}

/**
 * Each placement text reads column, row, direction, word, counted from 0, while a LevelConfig
 * counts from 1: '1,0,V,AXT' becomes x 2, y 1, vertical. A direction other than H is taken as
 * vertical.
 */
export function formatLevelData({ id, length, width, letters, word_placements }: LevelRecord): LevelConfig {
  const wordPlacements = word_placements.map((text): LevelConfigWordPlacementItem => {
    const [column, row, direction, word = ''] = text.split(',');
    return {
      x: Number(column) + 1,
      y: Number(row) + 1,
      direction: direction === 'H' ? Horizontal : Vertical,
      word,
    };
  });
  // In the order of the placements, with a word repeated if it is placed twice.
  const possibleWords = wordPlacements.map(({ word }) => word);
  return { id, length, width, wordPlacements, possibleWords, wordSoupLetters: letters };
}

/**
 * The closing underscore ends the set's name, so count does not take in another set whose name
 * merely begins alike.
 */
const dailyPrefix = (locale: Locale) => `${dailyLevelKey}-${locale}-${dailyLevelKey}_`;
const eventPrefix = (locale: Locale, eventKey: EventKey) => `events-${locale}-${eventKey}-${eventKey}_`;

const getDailyLevelImportKey = ({ levelId, locale }: DailyLevel) => dailyPrefix(locale) + levelId;
const getEventLevelImportKey = ({ levelId, locale, eventKey }: EventLevel) =>
  eventPrefix(locale, eventKey) + levelId;

function load(key: string) {
  const record = importedLevels[key]?.();
  return record ? formatLevelData(record) : null;
}

const count = (prefix: string) => Object.keys(importedLevels).filter((key) => key.startsWith(prefix)).length;

export const getDailyLevelConfig = (level: DailyLevel) => load(getDailyLevelImportKey(level));
/**
 * Asks for the key alone, so the record's function is not called.
 */
export const hasDailyLevelConfig = (level: DailyLevel) => getDailyLevelImportKey(level) in importedLevels;
export const getDailyLevelCount = ({ locale }: { locale: Locale }) => count(dailyPrefix(locale));

export function getEventLevelConfig(level: EventLevel) {
  const config = load(getEventLevelImportKey(level));
  // A missing level stays null. Otherwise the copy carries its event, which formatLevelData leaves
  // out.
  return config && { ...config, eventKey: level.eventKey };
}
export const hasEventLevelConfig = (level: EventLevel) => getEventLevelImportKey(level) in importedLevels;
export const getEventLevelCount = ({ locale, eventKey }: Omit<EventLevel, 'levelId'>) =>
  count(eventPrefix(locale, eventKey));

/** How analytics know a level. */
export const formatLevelId = (level: { locale: Locale; currentLevel?: number; eventKey?: EventKey }) =>
  `${level.eventKey ?? dailyLevelKey}_${level.locale}_${level.currentLevel ?? 0}`;
