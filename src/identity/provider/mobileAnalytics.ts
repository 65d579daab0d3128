/*
 * Sends the signed-in user's id to the mobile analytics collector, whose address is looked up
 * through a function.
 */
import { getServiceAddress } from '@/core/config/settings';
import { createCollector } from '@/platform/services/collector';

const collector = createCollector('mobile analytics', () => getServiceAddress('mobileAnalytics'));

/** Null when nobody is signed in. */
export const setMobileAnalyticsUserId = (userId: string | null) => collector.send({ kind: 'user', userId });
