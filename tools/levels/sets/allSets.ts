/*
 * Puts the three daily sets before the events in one list and locates the levels folder from this
 * module's URL.
 */
import type { LevelSet } from '../target.ts';
import { englishDaily, englishShortDaily } from './englishDaily.ts';
import { events } from './events.ts';
import { frenchDaily } from './frenchDaily.ts';

export const allSets: readonly LevelSet[] = [englishDaily, englishShortDaily, frenchDaily, ...events];

export const levelsFolder = new URL('../../../src/vq-word-challenge-app/src/levels/', import.meta.url);
