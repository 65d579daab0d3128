import { MParticleAdapter } from '@/core/analytics/mParticleAdapter';
import { BrazeAdapter } from '@/core/marketing/brazeAdapter';
import type { EventFacade } from './appServices';

/** The analytics service's number for events of no special type. */
export const EVENT_TYPE_OTHER = 8;

/** Events for the product analytics service. */
export const AppEvent: EventFacade = {
  log: (name, attributes) =>
    MParticleAdapter.logEvent(name, EVENT_TYPE_OTHER, { platform: 'app', ...attributes }, {}),
};

/** Events for the marketing service. */
export const UserEvent: EventFacade = {
  log: (name, attributes) => BrazeAdapter.logCustomEvent(name, attributes),
};
