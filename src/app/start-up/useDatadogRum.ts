/*
 * Starts the monitoring once the component that uses it has mounted, with a sample rate from a
 * flag and settings from the configuration. The visit's attributes are set first, then the
 * monitoring is initialized, and the performance tracker follows when that has succeeded. A
 * failure is logged as a warning and doesn't reach the component.
 */
import { useEffect, useEffectEvent } from 'react';
import { brand, env, isLocalDev, platform } from '@/core/config/environment';
import { useConfigValue } from '@/core/config/useConfigValue';
import { isNativeNavigationEnabled } from '@/core/experiments/nativeNavigation';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { monitoring } from '@/core/performance/monitoring';
import { perfTracker } from '@/core/performance/perfTracker';
import { AttributeName } from '@/core/performance/traceNames';
import { StorageKeys } from '@/core/storage/storageKeys';
import { getRuntimeVersion, getUpdateId } from '@/platform/build/buildInfo';
import { deviceId } from '@/platform/device/deviceInfo';
import type { MonitoringConfig } from '@/platform/services/monitoringService';
import { identityStore } from '@/platform/storage/identityStore';

interface Settings {
  rumRn?: { clientToken?: string; applicationId?: string; dataCenter?: string };
}

const noSettings: Settings = {};
/**
 * Used only while the flag has no value: a flag of 0 stays 0.
 */
const DEFAULT_SAMPLE_RATE = isLocalDev ? 100 : 10;

/** Keeps a hot reload in development from starting a second recording. */
let hasStartedLocally = false;

/**
 * Missing settings pass through as undefined, except for the site: a missing or empty data center
 * becomes US1. The same rate goes to sessions and to resource tracing.
 */
const describe = ({ rumRn = {} }: Settings, sampleRate: number): MonitoringConfig => ({
  clientToken: rumRn.clientToken,
  applicationId: rumRn.applicationId,
  site: rumRn.dataCenter || 'US1',
  env: env(),
  service: `${brand()}_${platform()}`,
  trackInteractions: false,
  trackResources: true,
  trackErrors: true,
  nativeCrashReportEnabled: true,
  sessionSampleRate: sampleRate,
  resourceTracingSamplingRate: sampleRate,
  verbosity: isLocalDev ? 'info' : 'warn',
});

function getVisitAttributes() {
  // Read when the monitoring starts, so the identity store must be in memory by then. Without an
  // entry the visit counts as not logged in and the id's attribute is left out altogether, since
  // spreading undefined or an empty string adds no key.
  const cognitoId = identityStore.getItem(StorageKeys.USER_AUTH_TOKEN);
  return {
    [AttributeName.ENVIRONMENT]: env(),
    [AttributeName.NEW_NAVIGATION_ENABLED]: String(isNativeNavigationEnabled()),
    deviceId: deviceId || 'UNKNOWN',
    updateId: getUpdateId(),
    runtimeVersion: getRuntimeVersion(),
    [AttributeName.WAS_USER_LOGGED_IN]: String(Boolean(cognitoId)),
    ...(cognitoId && { [AttributeName.COGNITO_ID]: cognitoId }),
  };
}

/** Starts the monitoring of this visit. */
export function useDatadogRum() {
  const sampleRate = useFlag(LaunchDarklyFlag.DATADOG_RUM_SAMPLE_RATE) ?? DEFAULT_SAMPLE_RATE;
  const settings = useConfigValue({ key: 'datadog', defaultValue: noSettings });

  // Reads the flag and settings of the latest render, although the effect below runs only at
  // mount. A rate that changes later doesn't start the monitoring again.
  const start = useEffectEvent(async () => {
    if (hasStartedLocally) return;
    // Set before the first await, so that a second call during the start stops too. Outside local
    // development it stays false.
    hasStartedLocally = isLocalDev;
    // The start records the first page, with the attributes that are known by then.
    monitoring.setAttributes(getVisitAttributes());
    await monitoring.initialize(describe(settings, sampleRate));
    await perfTracker.initialize();
  });
  useEffect(() => {
    start().catch((error) => defaultLogger.warn({ error, message: 'Monitoring did not start' }));
  }, []);
}
