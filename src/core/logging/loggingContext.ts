import type { LogMiddleware } from './logEntry';

let context: Record<string, unknown> = {};

/** Adds fields that every later log record carries. */
export function addLoggingContext(fields: Record<string, unknown>) {
  context = { ...context, ...fields };
}

export const loggingContextMiddleware: LogMiddleware = (record) => ({ ...record, ...context });
