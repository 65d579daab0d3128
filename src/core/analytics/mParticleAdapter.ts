import { getServiceAddress } from '@/core/config/settings';
import { createAnalyticsService } from '@/platform/analyticsService';

/** Marks an identity adapter. */
export type IMParticleIdentityAdapter = object;

export const MParticleAdapter = createAnalyticsService(() => getServiceAddress('analytics'));
