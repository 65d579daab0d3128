/** Marks the message on the error itself, so that whoever catches it next sees the mark. */
export function markMessage(error: Error) {
  // Some platform errors have a message that can't be assigned.
  return Object.defineProperty(error, 'message', {
    value: `Error Boundary: ${error.message}`,
    configurable: true,
    writable: true,
  });
}
