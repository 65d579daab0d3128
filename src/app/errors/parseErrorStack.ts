import { parseStackLine, type StackFrame } from './stackFrame';

export interface ParsedStack {
  errorName: string;
  errorMessage: string;
  stackFrames: StackFrame[];
}

/** Errors of the phone's script engine bear this mark. */
const isEngineError = (error: Error) => 'jsEngine' in error && error.jsEngine === 'hermes';

/** Reads only stacks of the phone's script engine, whose form is known. */
export function parseErrorStack(error: Error): ParsedStack | undefined {
  if (!error.stack || !isEngineError(error)) return undefined;
  const [, ...lines] = error.stack.split('\n');
  return { errorName: error.name, errorMessage: error.message, stackFrames: lines.map(parseStackLine) };
}
