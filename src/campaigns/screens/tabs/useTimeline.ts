import {
  useGetLoyaltyLiftTheLidTimelineEventSummaryQuery,
  useGetLoyaltyLiftTheLidTimelineEventsQuery,
} from '@/api/main/generated/liftTheLid.hooks';
import { useLastAnswer } from '@/api/useLastAnswer';
import { logFailure } from '@/core/logging/logFailure';
import { useOnReturnToSight } from '@/core/navigation/useIsInSight';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useAuthContext } from '@/identity/authContext';
import type { EventSummary, Timeline } from '../../model/rolls';
import { useDetermineEventId } from '../../useDetermineEventId';

const nothingYet: Partial<Timeline & EventSummary> = {};

/** The guest's timeline and rolls left. What was known stays when a reload fails. */
export function useTimeline(isAuthenticated: boolean) {
  const options = {
    variables: { eventId: useDetermineEventId() },
    skip: !isAuthenticated,
    fetchPolicy: 'network-only',
  } as const;
  const events = useGetLoyaltyLiftTheLidTimelineEventsQuery(options);
  const summary = useGetLoyaltyLiftTheLidTimelineEventSummaryQuery(options);
  const guest = useAuthContext().user?.cognitoId ?? isAuthenticated;
  const timeline = useLastAnswer(events.data, guest);
  const timelineSummary = useLastAnswer(summary.data, guest);

  const reloadTimeline = useStableCallback(() => {
    if (!isAuthenticated) return;
    Promise.all([events.refetch(), summary.refetch()]).catch(
      logFailure('The campaign’s timeline could not be read again', 'warn'),
    );
  });

  // An order or a link may have brought rolls while another screen was open.
  useOnReturnToSight(reloadTimeline);

  return {
    timeline: timeline ?? nothingYet,
    timelineSummary: timelineSummary ?? nothingYet,
    timelineIsLoading: (events.loading && !timeline) || (summary.loading && !timelineSummary),
    reloadTimeline,
  };
}
