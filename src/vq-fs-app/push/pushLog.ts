/*
 * Builds the push code's log lines, with a common prefix, and sends them to the default logger as
 * debug or error.
 */
import { defaultLogger } from '@/core/logging/defaultLogger';
import { now } from '@/core/time/clock';
import { LOG_PREFIX } from '../analytics/logFsFailure';

/**
 * Falsy words are dropped, so a missing id leaves no double space.
 */
const line = (words: unknown[]) => LOG_PREFIX + words.filter(Boolean).join(' ');

export const log = (...words: unknown[]) => defaultLogger.debug({ message: line(words) });

export const logError = (...words: unknown[]) => defaultLogger.error({ message: line(words) });

export const isoNow = () => now().toISOString();

/**
 * Milliseconds to seconds with three decimals: 1500 gives "1.500".
 */
export const secondsSince = (start: Date) => ((Date.now() - start.getTime()) / 1000).toFixed(3);

/** Pushes name people and amounts: a release build logs their ids only. */
export const shown = (payload: unknown, id = '', indent?: number) =>
  __DEV__ ? JSON.stringify(payload, null, indent) : id;
