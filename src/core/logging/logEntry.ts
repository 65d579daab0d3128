/** What a caller hands to the logger: an error, a record of fields, or a plain message. */
export type LogEntry = unknown;

/** What the logger makes of it, and what the bus, the log service and every middleware see. */
export type LogRecord = Record<string, unknown> & { level: number };

export type LogMiddleware = (record: LogRecord) => LogRecord;

export const isLoggable = (value: unknown) =>
  ['object', 'undefined', 'number', 'string'].includes(typeof value);

/** An error's own members with those that neither spreading nor JSON sees. */
export const fieldsOfError = (error: Error): Record<string, unknown> => {
  const { name, message, stack, cause } = error;
  return { ...error, name, message, stack, ...(cause !== undefined && { cause }) };
};
