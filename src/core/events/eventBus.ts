import type { BusEvent } from './eventNames';

type Handler = (payload: unknown) => void;

const handlersByName = new Map<string, Set<Handler>>();

/** Hears every event of the name; the function it gives ends that. */
export function addEventListener<Payload = undefined>(name: BusEvent, handler: (payload: Payload) => void) {
  const handlers = handlersByName.get(name) ?? new Set();
  const heard = handler as Handler;
  handlersByName.set(name, handlers.add(heard));
  return () => {
    handlers.delete(heard);
  };
}

export function addOnceEventListener<Payload = undefined>(
  name: BusEvent,
  handler: (payload: Payload) => void,
) {
  const stop = addEventListener<Payload>(name, (payload) => {
    stop();
    handler(payload);
  });
  return stop;
}

/** Runs the listeners now, in the order in which they came. */
export function emitEvent(name: BusEvent, payload?: object) {
  for (const handler of [...(handlersByName.get(name) ?? [])]) handler(payload);
}
