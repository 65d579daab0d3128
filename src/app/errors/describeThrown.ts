/*
 * Turns whatever was thrown into one flat record for the logger, with name, message and stack only
 * for real errors.
 */
import type { ErrorInfo } from 'react';
import { markMessage } from '@/core/errors/markMessage';
import { parseErrorStack } from './parseErrorStack';

const getThrownType = (thrown: unknown) => {
  if (typeof thrown !== 'object') return typeof thrown;
  // null is an object to typeof and gets this far; it comes out as 'object'.
  return thrown?.constructor?.name || 'object';
};

/** The log record of a failure while drawing. Marks the message on the error itself. */
export function describeThrown(thrown: unknown, errorInfo: ErrorInfo) {
  const record = { rawValue: thrown, errorInfo, thrownType: getThrownType(thrown) };
  if (!(thrown instanceof Error)) {
    return { ...record, error: new Error('Error Boundary: Non-error thrown!') };
  }
  // Must precede the record, which copies the message as it is then.
  markMessage(thrown);
  return {
    ...record,
    errorName: thrown.name,
    errorMessage: thrown.message,
    errorStack: thrown.stack,
    errorStackParsed: parseErrorStack(thrown),
    errorCause: thrown.cause,
    error: thrown,
  };
}
