/** Prefixes the message of the error object itself, so that later handlers see the prefix too. */
export function markMessage(error: Error) {
  // Some platform errors have a message that can't be assigned.
  return Object.defineProperty(error, 'message', {
    value: `Error Boundary: ${error.message}`,
    configurable: true,
    writable: true,
  });
}
