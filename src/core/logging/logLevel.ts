/*
 * Defines the log levels, whose numbers rise with severity, and lists their names in order.
 */
import { withReverse } from '../utils/general';

const levels = { trace: 10, debug: 20, info: 30, warn: 40, error: 50, fatal: 60 } as const;

export type LogLevelName = keyof typeof levels;
export const logLevelNames = Object.keys(levels) as LogLevelName[];

export const LogLevel = withReverse(levels);
