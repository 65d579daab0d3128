/*
 * Reads the timeline and its summary with two queries that share their options, and keeps the last
 * answer of each. Both are read again together, on request or when the screen comes back into
 * sight.
 */
import { useApolloClient } from '@apollo/client/react';
import {
  GetLoyaltyLiftTheLidTimelineEventSummaryDocument,
  GetLoyaltyLiftTheLidTimelineEventsDocument,
} from '@/api/main/generated/liftTheLid';
import {
  useGetLoyaltyLiftTheLidTimelineEventSummaryQuery,
  useGetLoyaltyLiftTheLidTimelineEventsQuery,
} from '@/api/main/generated/liftTheLid.hooks';
import { useLastAnswer } from '@/api/useLastAnswer';
import { logFailure } from '@/core/logging/logFailure';
import { useOnReturnToSight } from '@/core/navigation/useIsInSight';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { EventSummary, Timeline } from '../../model/rolls';
import { useDetermineEventId } from '../../useDetermineEventId';

const nothingYet: Partial<Timeline & EventSummary> = {};

/** The guest's timeline and rolls left. What was known stays when a reload fails. */
export function useTimeline(isAuthenticated: boolean) {
  const client = useApolloClient();
  // Signed-out guests send no query. "network-only" passes over cached results, because rolls can
  // change on the server between visits.
  const options = {
    variables: { eventId: useDetermineEventId() },
    skip: !isAuthenticated,
    fetchPolicy: 'network-only',
  } as const;
  const events = useGetLoyaltyLiftTheLidTimelineEventsQuery(options);
  const summary = useGetLoyaltyLiftTheLidTimelineEventSummaryQuery(options);
  const timeline = useLastAnswer(events.data, isAuthenticated);
  const timelineSummary = useLastAnswer(summary.data, isAuthenticated);

  const reloadTimeline = useStableCallback(() => {
    // There is nothing to read again while the queries are skipped.
    if (!isAuthenticated) return;
    // Both documents are named so that the events and the count of rolls do not drift apart.
    client
      .refetchQueries({
        include: [
          GetLoyaltyLiftTheLidTimelineEventsDocument,
          GetLoyaltyLiftTheLidTimelineEventSummaryDocument,
        ],
      })
      .catch(logFailure('The campaign’s timeline could not be read again', 'warn'));
  });

  // An order or a link may have brought rolls while another screen was open.
  useOnReturnToSight(reloadTimeline);

  // Loading is reported only while a query runs with no earlier answer to show, so a reload leaves
  // the cards in place and does not bring back the placeholders.
  return {
    timeline: timeline ?? nothingYet,
    timelineSummary: timelineSummary ?? nothingYet,
    timelineIsLoading: (events.loading && !timeline) || (summary.loading && !timelineSummary),
    reloadTimeline,
  };
}
