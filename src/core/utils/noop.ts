/** Does nothing, and stands in for any function: an optional callback, a member of a context's default. */
export default function noop(..._ignored: unknown[]): never {
  return undefined as never;
}

/** The same, for a member that callers await. */
export const asyncNoop = async () => undefined;

/** The body of a component that draws nothing. */
export const nullNoop = () => null;
