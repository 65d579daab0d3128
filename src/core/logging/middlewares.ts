/*
 * Provides steps that the logger runs on its records, and the categories that one of them assigns.
 * Each step returns a record for the next and leaves the one it got unchanged. `getMessage`
 * settles on a single text for a record, which the scrubbing step then cleans of ids.
 */
import { deviceId } from '@/platform/device/deviceInfo';
import { GLOBAL_UUID_REGEX } from '../constants/uuid';
import type { LogMiddleware, LogRecord } from './logEntry';

export const ErrorCategory = {
  /** Records of this category are dropped. */
  DoNotLog: 'DoNotLog',
  Network: 'Network',
  Server: 'Server',
  Unknown: 'Unknown',
} as const;

interface Described {
  message: string;
  originalDeveloperMessage?: string;
}

/** The text of a record, and what the server told developers where it did. */
export function getMessage(record: Record<string, unknown>): Described {
  const { error, errors, message } = record;
  const serverError = Array.isArray(errors) ? errors[0] : undefined;
  // `??` skips only null and undefined, so an empty message still wins over an error: `{ message:
  // '', error }` gives ''.
  const text = message ?? (error instanceof Error ? error.message : error) ?? serverError?.message ?? '';
  const developerMessage = serverError?.extensions?.developerMessage;
  return {
    message: typeof text === 'string' ? text : (JSON.stringify(text) ?? String(text)),
    ...(developerMessage && { originalDeveloperMessage: String(developerMessage) }),
  };
}

const categorize = (record: LogRecord) => {
  const { name = '', message = '' } = (record.error ?? {}) as Partial<Error>;
  // Tested before the network pattern, so an aborted request is dropped even if its text mentions
  // the network.
  if (name === 'AbortError') return ErrorCategory.DoNotLog;
  if (/network|failed to fetch|fetch failed|timed? ?out/i.test(`${name} ${message}`))
    return ErrorCategory.Network;
  if (Array.isArray(record.errors)) return ErrorCategory.Server;
  return ErrorCategory.Unknown;
};

/** Adds an error category, unless the caller has set one. */
export const errorCategoryMiddleware: LogMiddleware = (record) =>
  record.error || record.errors ? { category: categorize(record), ...record } : record;

/**
 * 'Order <id> failed' becomes 'Order %uuid% failed', so texts that differ only in their ids read
 * the same. `originalMessage` keeps the text as it was.
 */
export const uuidScrubberMiddleware: LogMiddleware = (record) => {
  const { message, originalDeveloperMessage } = getMessage(record);
  return {
    ...record,
    message: message.replace(GLOBAL_UUID_REGEX, '%uuid%'),
    originalDeveloperMessage,
    originalMessage: message,
  };
};

export const deviceIdMiddleware: LogMiddleware = (record) => ({ ...record, deviceId });
