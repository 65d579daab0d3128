/*
 * Builds the app's logger from one monitoring sink and three event destinations, each replaceable
 * by an argument. Identity attributes live in the closure, so each logger has its own, and they
 * are merged into events when these are sent, not added to earlier ones.
 */
import { emitEvent } from '../events/eventBus';
import type { BusEvent } from '../events/eventNames';
import { defaultLogger } from '../logging/defaultLogger';
import type { EventDestination, EventFacade, EventLogger } from './appServices';
import { AppEvent, UserEvent } from './eventFacades';

type Fields = Record<string, unknown>;
type Monitoring = Pick<EventLogger, 'log' | 'warn' | 'error'>;

/**
 * Plain log records are written at the info level.
 */
const monitoringLogger: Monitoring = {
  log: defaultLogger.info,
  warn: defaultLogger.warn,
  error: defaultLogger.error,
};

/** Sends the event on the app's event bus, under its own name. */
const onEventBus: EventFacade = { log: (name, attributes) => emitEvent(name as BusEvent, attributes) };

/** Creates the logger: log records go to monitoring, events to the destinations that the caller names. */
export function LoggerProvider(
  monitoring: Monitoring = monitoringLogger,
  analytics: EventFacade = AppEvent,
  broadcast: EventFacade = onEventBus,
  marketing: EventFacade = UserEvent,
): EventLogger {
  const services: Record<EventDestination, EventFacade> = { analytics, broadcast, marketing };
  let identities: Fields = {};

  return {
    log: (entry) => monitoring.log(entry),
    warn: (entry) => monitoring.warn(entry),
    error: (entry) => monitoring.error(entry),
    event: (event, attributes, destinations = ['analytics']) => {
      // Takes the name out of the attributes, so it isn't sent twice; without a name the event is
      // silently dropped.
      const { name, ...ownAttributes } = typeof event === 'string' ? { name: event } : event;
      if (!name) return;
      for (const destination of destinations) {
        const identity = identities[destination] as Fields | undefined;
        // Later spreads win: the call's attributes override those in the event object, which
        // override the identity.
        services[destination].log(name, { ...identity, ...ownAttributes, ...attributes });
      }
    },
    identity: (attributes) => {
      // Merges by destination only: a second `marketing` group replaces the first one whole.
      identities = { ...identities, ...attributes };
    },
    resetIdentity: () => {
      identities = {};
    },
  };
}
