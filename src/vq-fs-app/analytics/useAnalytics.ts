import { use } from 'react';
import { EventAnalyticsContext } from '../contexts/eventAnalyticsContext';
import type { EventAnalyticsTag } from './eventAnalyticsTagNames';

/** The older events, which are a tag and nothing else. */
export function useAnalytics() {
  const { appLogEvent, EventTypes } = use(EventAnalyticsContext);
  return { logEvent: (tag: EventAnalyticsTag) => appLogEvent.log(tag, EventTypes.Navigation, {}) };
}
