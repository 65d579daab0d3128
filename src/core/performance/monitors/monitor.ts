import type { TraceAttributes } from '@/platform/services/traceRecorder';
import { addEventListener } from '../../events/eventBus';
import type { BusEvent } from '../../events/eventNames';
import { logMeasurement, setMark } from '../performanceMarks';
import { perfTracker } from '../perfTracker';

/** The fields that monitors read of the events on the bus. */
export interface EventPayload {
  route?: string;
  screenId?: string;
  renderCount?: number;
  sanityId?: string;
  isOnMainMenu?: boolean;
  selectedStaticMenuItemId?: string | null;
  isStoreChange?: boolean;
  attributes?: TraceAttributes;
}

/**
 * What happens on an event: traces and marks to set, and the next state. If `state` is missing, the old one stays.
 */
export interface Reaction<State> {
  state?: State;
  start?: string;
  /** Attributes of the trace in `start`. */
  attributes?: TraceAttributes | undefined;
  mark?: string;
  stop?: string | undefined;
  measure?: { name: string; from: string };
}

/** Times what guests wait for: a state, and for each event what follows from it. */
export interface Monitor<State> {
  initialState: State;
  on: Record<string, (payload: EventPayload, state: State) => Reaction<State> | undefined>;
}

function carryOut({ start, attributes, mark, stop, measure }: Reaction<unknown>) {
  if (start) perfTracker.startTrace(start);
  if (start && attributes) perfTracker.setAttributes(start, attributes);
  if (mark) setMark(mark);
  if (stop) perfTracker.stopTrace(stop);
  if (measure) logMeasurement(measure.name, measure.from);
}

/** Installs the monitor for the life of the app. */
export function install<State>({ initialState, on }: Monitor<State>) {
  let state = initialState;
  for (const [event, react] of Object.entries(on)) {
    addEventListener<EventPayload | undefined>(event as BusEvent, (payload) => {
      const reaction = react(payload ?? {}, state);
      if (!reaction) return;
      if (reaction.state !== undefined) state = reaction.state;
      carryOut(reaction);
    });
  }
}

type Condition = (payload: EventPayload) => boolean;
const always: Condition = () => true;

interface Span {
  trace: string;
  from: BusEvent;
  to: BusEvent;
}

interface ConditionalSpan extends Span {
  fromWhen?: Condition;
  toWhen?: Condition;
}

/** Starts the trace at the event `from` and stops it at the next `to`. */
export const betweenEvents = ({
  trace,
  from,
  fromWhen = always,
  to,
  toWhen = always,
}: ConditionalSpan): Monitor<boolean> => ({
  initialState: false,
  on: {
    [from]: (payload) => (fromWhen(payload) ? { state: true, start: trace } : undefined),
    [to]: (payload, isPending) => (isPending && toWhen(payload) ? { state: false, stop: trace } : undefined),
  },
});

/** As `betweenEvents`, but only for the first occurrence of each event. */
export const betweenFirstEvents = ({
  trace,
  from,
  to,
  isMeasured = false,
}: Span & { isMeasured?: boolean }) => {
  const monitor: Monitor<'waiting' | 'running' | 'done'> = {
    initialState: 'waiting',
    on: {
      [from]: (_, state) =>
        state === 'waiting'
          ? { state: 'running', start: trace, ...(isMeasured && { mark: from }) }
          : undefined,
      [to]: (_, state) =>
        state === 'running'
          ? { state: 'done', stop: trace, ...(isMeasured && { measure: { name: trace, from } }) }
          : undefined,
    },
  };
  return monitor;
};
