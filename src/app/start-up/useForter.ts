/*
 * Passes the device's id to the fraud prevention service and to the request headers. Two effects
 * follow the same flag: one starts the service when the flag is on, the other switches the headers
 * on or off.
 */
import { useEffect } from 'react';
import { withForterHeaders } from '@/api/links/withForterHeaders';
import { getServiceAddress } from '@/core/config/settings';
import { useConfigValue } from '@/core/config/useConfigValue';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { createFraudPrevention } from '@/platform/services/fraudPrevention';

const fraudPrevention = createFraudPrevention(() => getServiceAddress('fraudPrevention'));
const noSettings: { siteId?: string } = {};

/**
 * Catches its own failures, so the effect can call it without handling a rejection.
 */
async function start(siteId: string | undefined) {
  try {
    const device = await fraudPrevention.getDeviceUniqueId();
    // Set before the service is initialized, so that the headers have the id even if that step
    // fails.
    withForterHeaders.setDeviceId(device);
    await fraudPrevention.initialize(siteId, device);
    defaultLogger.info('The fraud prevention service has started');
  } catch (error) {
    defaultLogger.error(`Failed to initialize Forter SDK: ${error}`);
  }
}

function useForterMobileIntegration(isEnabled: boolean | undefined) {
  const { siteId } = useConfigValue({ key: 'forter', defaultValue: noSettings });
  // Starts again when the site id changes while the flag is on.
  useEffect(() => {
    if (isEnabled) start(siteId);
  }, [isEnabled, siteId]);
}

/** Lets the fraud prevention service know the device, and its id go with requests, while the flag is on. */
export function useForter() {
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_FORTER_FRAUD);
  useForterMobileIntegration(isEnabled);
  useEffect(() => withForterHeaders.setEnabled(isEnabled), [isEnabled]);
}
