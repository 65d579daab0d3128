import { createAnalyticsService } from '@/platform/services/analyticsService';
import { getServiceAddress } from '../config/settings';

/** An opaque type: callers only pass it on. */
export type IMParticleIdentityAdapter = object;

export const MParticleAdapter = createAnalyticsService(() => getServiceAddress('analytics'));

/** Reports the guest's answer to iOS's question about tracking. */
export function updateMParticleATTStatus(status: string) {
  MParticleAdapter.Identity.getCurrentUser((user) => user?.setUserAttribute('App Tracking Status', status));
}
