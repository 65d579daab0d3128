import { getServiceAddress } from '@/core/config/settings';
import { createAnalyticsService } from '@/platform/services/analyticsService';

/** Marks an identity adapter. */
export type IMParticleIdentityAdapter = object;

export const MParticleAdapter = createAnalyticsService(() => getServiceAddress('analytics'));

/** Notes whether the guest lets the app follow them into other companies' apps. */
export function updateMParticleATTStatus(status: string) {
  MParticleAdapter.Identity.getCurrentUser((user) => user?.setUserAttribute('App Tracking Status', status));
}
