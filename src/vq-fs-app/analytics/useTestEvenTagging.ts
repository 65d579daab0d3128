import { EventAnalyticsTagNames } from './eventAnalyticsTagNames';
import { useAnalytics } from './useAnalytics';

/** Sends every tag once, so that their arrival can be watched in the host's analytics. */
export function useTestEvenTagging() {
  const { logEvent } = useAnalytics();
  function testTaggingEvent() {
    for (const tag of Object.values(EventAnalyticsTagNames)) logEvent(tag);
  }
  return { testTaggingEvent };
}
