import { createCollector } from './collector';

/** Either a list of names with values, or a plain record. */
export type TraceAttributes = { name: string; value: unknown }[] | object;

interface OpenTrace {
  startedAt: number;
  attributes: Record<string, unknown>;
}

const toRecord = (attributes: TraceAttributes) =>
  Array.isArray(attributes)
    ? Object.fromEntries(attributes.map(({ name, value }) => [name, value]))
    : attributes;

/**
 * Measures named traces and reports each when it ends. Starting a running trace restarts it, and stopping an unknown
 * one does nothing. Traces that end before monitoring has started are reported later.
 */
export function createTraceRecorder(getAddress: () => string | undefined) {
  const collector = createCollector('traces', getAddress);
  const open = new Map<string, OpenTrace>();
  let early: object[] | undefined = [];

  return {
    async initialize() {
      for (const trace of early ?? []) collector.send(trace);
      early = undefined;
    },
    startTrace(name: string) {
      open.set(name, { startedAt: Date.now(), attributes: {} });
    },
    stopTrace(name: string) {
      const trace = open.get(name);
      if (!trace) return;
      open.delete(name);
      const { startedAt, attributes } = trace;
      const record = { name, startedAt, durationMs: Date.now() - startedAt, attributes };
      if (early) early.push(record);
      else collector.send(record);
    },
    setAttributes(name: string, attributes: TraceAttributes) {
      const trace = open.get(name);
      if (trace) Object.assign(trace.attributes, toRecord(attributes));
    },
  };
}
