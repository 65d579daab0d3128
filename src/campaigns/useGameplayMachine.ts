/*
 * Connects the gameplay state machine to the app: it supplies the guest's details, the server
 * mutations and the logger, and feeds the timeline in as it arrives. The machine calls the
 * mutations as services. They refetch the timeline, whose new events come back through the
 * caller's `events` and are sent to the machine by the effect.
 */
import { useEffect } from 'react';
import {
  GetLoyaltyLiftTheLidTimelineEventSummaryDocument,
  GetLoyaltyLiftTheLidTimelineEventsDocument,
} from '@/api/main/generated/liftTheLid';
import {
  useClaimLoyaltyLiftTheLidPrizeMutation,
  useRevealLoyaltyLiftTheLidTimelineEventRollMutation,
} from '@/api/main/generated/liftTheLid.hooks';
import { isProduction } from '@/core/config/environment';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import { gameplayMachine } from './machines/gameplayMachine';
import { useMachine } from './machines/useMachine';
import type { TimelineEvent } from './model/rolls';

interface Roll {
  rollReferenceId: string | undefined;
  /** Nothing while the timeline loads. */
  events: readonly TimelineEvent[] | undefined;
  rewardIdsThatRequireSkillsTest?: readonly string[];
  onGameComplete?: () => void;
}

/** Runs the gameplay machine for one roll of the signed-in guest. All but `events` is read once. */
export function useGameplayMachine({
  rollReferenceId = '',
  events,
  rewardIdsThatRequireSkillsTest = [],
  onGameComplete = noop,
}: Roll) {
  const { language } = useLocale();
  const { user } = useAuthContext();
  const testPrize = useFlag(LaunchDarklyFlag.ENABLE_TEST_LLTW_SPECIFIC_PRIZE);
  // Because the refetches are awaited, the mutation's promise settles only after the events and
  // the summary have been read again, so what follows it doesn't work with the old timeline.
  const [revealRoll] = useRevealLoyaltyLiftTheLidTimelineEventRollMutation({
    refetchQueries: [
      GetLoyaltyLiftTheLidTimelineEventsDocument,
      GetLoyaltyLiftTheLidTimelineEventSummaryDocument,
    ],
    awaitRefetchQueries: true,
  });
  // A claim rereads the events but not the summary.
  const [claimLoyaltyMutation] = useClaimLoyaltyLiftTheLidPrizeMutation({
    refetchQueries: [GetLoyaltyLiftTheLidTimelineEventsDocument],
    awaitRefetchQueries: true,
  });

  // In production the prize is left undefined whatever the flag says, so the flag can choose a
  // prize only in other environments.
  const revealRollMutation = () =>
    revealRoll({
      variables: { referenceId: rollReferenceId, developmentPrize: isProduction ? undefined : testPrize },
    });

  const machine = useMachine(gameplayMachine, {
    context: {
      rollReferenceId,
      rewardIdsThatRequireSkillsTest,
      email: user?.details.email ?? '',
      name: user?.details.name ?? '',
      language: language.toUpperCase(),
    },
    services: { logger: defaultLogger, revealRollMutation, claimLoyaltyMutation, onGameComplete },
  });
  const { send } = machine;
  // Runs again for each new `events` array, so a refetched timeline reaches the machine too.
  // Nothing is sent while the events are undefined, but an empty list is sent.
  useEffect(() => {
    if (events) send({ type: 'TIME_LINE_LOAD_SUCESS', timeline: events });
  }, [events, send]);
  return machine;
}
