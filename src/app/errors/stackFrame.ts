/**
 * Splits one line of a stack trace into its parts, with 'unknown' or -1 for what can't be read.
 */
export interface StackFrame {
  /** The function. */
  at: string;
  source: string;
  lineNumber: number;
  columnNumber: number;
}

const UNKNOWN: StackFrame = { at: 'unknown', source: 'unknown', lineNumber: -1, columnNumber: -1 };

export function parseStackLine(line: string): StackFrame {
  const [, at, location] = /^\s+at (.*) \((.*)\)$/.exec(line) ?? [];
  if (at === undefined || location === undefined) return UNKNOWN;
  const pieces = location.split(':');
  if (pieces.length < 3) return { at, source: location, lineNumber: -1, columnNumber: -1 };
  // Taken from the end, as a source may hold colons; splice also shortens pieces to the source.
  const [lineNumber, columnNumber] = pieces.splice(-2).map((piece) => Number.parseInt(piece, 10));
  return { at, source: pieces.join(':'), lineNumber, columnNumber };
}
