import type { ErrorInfo } from 'react';
import { parseErrorStack } from './parseErrorStack';

const getThrownType = (thrown: unknown) => {
  if (typeof thrown !== 'object') return typeof thrown;
  return thrown?.constructor?.name || 'object';
};

function markMessage(error: Error) {
  // Some platform errors have a message that can't be assigned.
  Object.defineProperty(error, 'message', {
    value: `Error Boundary: ${error.message}`,
    configurable: true,
    writable: true,
  });
}

/** The log record of a failure while drawing. Marks the message on the error itself. */
export function describeThrown(thrown: unknown, errorInfo: ErrorInfo) {
  const record = { rawValue: thrown, errorInfo, thrownType: getThrownType(thrown) };
  if (!(thrown instanceof Error)) {
    return { ...record, error: new Error('Error Boundary: Non-error thrown!') };
  }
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
