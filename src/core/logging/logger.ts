/*
 * Turns an entry of any shape into a record and hands it on. The entry becomes fields, gets the
 * base fields and the level on top, and passes through the middlewares, after which its category
 * may drop it. What remains goes to the event bus, then from `info` up to the log service except
 * in test builds, and in dev builds the entry is printed as well.
 */
import { env, ORXEnv } from '../config/environment';
import { emitEvent } from '../events/eventBus';
import { AppEventName } from '../events/eventNames';
import type { LogEntry, LogMiddleware, LogRecord } from './logEntry';
import { LogLevel, type LogLevelName, logLevelNames } from './logLevel';
import { dataDogLogger } from './logServiceSink';
import { ErrorCategory } from './middlewares';
import { maskSecrets } from './secretMasking';

type Fields = Record<string, unknown>;
type LevelMethods = Record<LogLevelName, (entry: LogEntry) => void>;
type LevelNumbers = Record<Uppercase<LogLevelName>, number>;

export interface Logger extends LevelMethods, LevelNumbers {
  group: (label?: string) => void;
  groupCollapsed: (label?: string) => void;
  groupEnd: () => void;
}

interface LoggerOptions {
  middlewares?: LogMiddleware[];
  currentEnv?: string;
}

const withoutMissing = (fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));

const toFields = (entry: LogEntry): Fields => {
  if (entry instanceof Error) return { error: entry };
  // Null spreads to no fields at all, while a text, a number or undefined becomes the message.
  return typeof entry === 'object' ? { ...entry } : { message: entry };
};

export function Logger(baseFields: Fields = {}, defaults: Fields = {}, options: LoggerOptions = {}): Logger {
  const { middlewares = [], currentEnv = env() } = options;
  // Base fields are spread over the caller's, so an undefined `userId` left in here would wipe out
  // one that the entry brings.
  const base = withoutMissing({ ...defaults, ...baseFields });

  const log = (name: LogLevelName, entry: LogEntry) => {
    const level = LogLevel[name];
    // Each middleware gets what the one before it returned, so their order matters.
    const record = middlewares.reduce<LogRecord>((made, middleware) => middleware(made), {
      ...toFields(entry),
      ...base,
      level,
    });
    if (record.category === ErrorCategory.DoNotLog) return;

    emitEvent(AppEventName[`LOGGER_${name.toUpperCase() as Uppercase<LogLevelName>}`], record);
    if (level >= LogLevel.info && currentEnv !== ORXEnv.TEST) {
      // The error goes ahead of the message; the service takes its text from there and everything
      // else from `context`.
      dataDogLogger({ message: record.error || record.message, context: record, status: level });
    }
    // The entry itself is printed, not the record, so it has not been through the middlewares and
    // is masked here.
    if (currentEnv === ORXEnv.DEV) console[name === 'fatal' ? 'error' : name](maskSecrets(entry));
  };

  return {
    ...(Object.fromEntries(
      logLevelNames.map((name) => [name, (entry: LogEntry) => log(name, entry)]),
    ) as LevelMethods),
    ...(Object.fromEntries(
      logLevelNames.map((name) => [name.toUpperCase(), LogLevel[name]]),
    ) as LevelNumbers),
    group: (label) => console.group(label),
    groupCollapsed: (label) => console.groupCollapsed(label),
    groupEnd: () => console.groupEnd(),
  };
}
