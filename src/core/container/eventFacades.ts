/*
 * Adapts the analytics and marketing adapters to one `log(name, attributes)` shape, so the logger
 * can treat them alike.
 */
import { EventTypes } from '../analytics/eventVocabulary';
import { MParticleAdapter } from '../analytics/mParticleAdapter';
import { BrazeAdapter } from '../marketing/brazeAdapter';
import type { EventFacade } from './appServices';

export const EVENT_TYPE_OTHER = EventTypes.Other;

/** Events for the product analytics service. */
export const AppEvent: EventFacade = {
  // The caller's attributes are spread last, so a `platform` among them replaces 'app'.
  log: (name, attributes) =>
    MParticleAdapter.logEvent(name, EVENT_TYPE_OTHER, { platform: 'app', ...attributes }, {}),
};

/** Events for the marketing service. */
export const UserEvent: EventFacade = {
  log: (name, attributes) => BrazeAdapter.logCustomEvent(name, attributes),
};
