import { getServiceAddress } from '@/core/config/settings';
import { createAnalyticsService } from '@/platform/services/analyticsService';

/** Marks an identity adapter. */
export type IMParticleIdentityAdapter = object;

export const MParticleAdapter = createAnalyticsService(() => getServiceAddress('analytics'));
