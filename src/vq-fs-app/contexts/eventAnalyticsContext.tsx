/*
 * Passes the host's analytics object down the tree, or a silent replacement when the host gives
 * none.
 */
import { createContext, type PropsWithChildren } from 'react';
import noop from '@/core/utils/noop';

/** The host's older analytics. */
export interface EventAnalysis {
  EventTypes: { Navigation: number };
  appLogEvent: { log(name: string, type: number, attributes: Record<string, unknown>): void };
}

/**
 * Has the same shape as the real one, so callers can log without checking whether analytics exist.
 */
const noAnalytics: EventAnalysis = { EventTypes: { Navigation: -1 }, appLogEvent: { log: noop } };

export const EventAnalyticsContext = createContext(noAnalytics);

export function EventAnalyticsProvider({
  eventAnalysis,
  children,
}: PropsWithChildren<{ eventAnalysis?: EventAnalysis }>) {
  return <EventAnalyticsContext value={eventAnalysis ?? noAnalytics}>{children}</EventAnalyticsContext>;
}
