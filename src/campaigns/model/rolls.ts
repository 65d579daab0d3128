/*
 * Reads roll counts and shared links out of the loyalty server's answers, with types derived from
 * the generated queries. A missing answer or list becomes 0 or an empty array, so callers need no
 * null checks of their own.
 */
import type {
  GetLoyaltyLiftTheLidTimelineEventSharedRollTokensQuery,
  GetLoyaltyLiftTheLidTimelineEventSummaryQuery,
  GetLoyaltyLiftTheLidTimelineEventsQuery,
} from '@/api/main/generated/liftTheLid';

export type Timeline = GetLoyaltyLiftTheLidTimelineEventsQuery;
export type TimelineEvent = NonNullable<Timeline['getLoyaltyLiftTheLidTimelineEvents']>['events'][number];
export type EventSummary = GetLoyaltyLiftTheLidTimelineEventSummaryQuery;
export type SharedRollTokens = GetLoyaltyLiftTheLidTimelineEventSharedRollTokensQuery;

type SummaryEntry = { eventId?: string | null; count?: number | null } | null | undefined;

export const getShareCountProperty = (entries: readonly SummaryEntry[], eventId: string) =>
  entries.find((entry) => entry?.eventId === eventId)?.count ?? 0;

/**
 * Only the first entry is looked at: an empty list fails, and so does one that starts with a
 * foreign id, whatever follows it.
 */
export const isTimelineEventSummaryEntryArray = (value: unknown): value is SummaryEntry[] =>
  Array.isArray(value) && typeof value[0]?.eventId === 'string' && value[0].eventId.includes('LTLD');

/**
 * With `LTLD_US_24` first and `LTLD_CAN_24` second at a count of 3, asking for the latter gives 3.
 */
export function determineRemainingRollsCount(eventId: string, summary: Partial<EventSummary> | undefined) {
  const events = summary?.getLoyaltyLiftTheLidTimelineEventSummary?.events;
  return isTimelineEventSummaryEntryArray(events) ? getShareCountProperty(events, eventId) : 0;
}

export const getSharedRollTokens = (answer: Partial<SharedRollTokens> | null | undefined) =>
  answer?.getLoyaltyLiftTheLidTimelineEventSharedRollTokens?.tokens ?? [];
