/** What a caller hands to the logger: an error, a record of fields, or a plain message. */
export type LogEntry = unknown;

/** What the logger makes of it, and what the bus, the log service and every middleware see. */
export type LogRecord = Record<string, unknown> & { level: number };

export type LogMiddleware = (record: LogRecord) => LogRecord;

export const isLoggable = (value: unknown) =>
  ['object', 'undefined', 'number', 'string'].includes(typeof value);
