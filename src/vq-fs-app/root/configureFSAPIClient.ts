/*
 * Gathers the device facts, the installation id and the app version, and sets them as headers on
 * FSAPIClient. The id is awaited first, so no header is set until it has arrived or its failure
 * was logged.
 */
import { getAppVersion, getDeviceFacts } from '@/platform/device/deviceInfo';
import { getInstallationId } from '@/platform/device/installationId';
import { logFsFailure } from '../analytics/logFsFailure';
import { FSAPIClient } from '../api/FSAPIClient';

/** Sets the headers that tell the back end which device is asking. */
export async function configureFSAPIClient() {
  const { manufacturer, model, operatingSystem } = getDeviceFacts();
  const headers = {
    'fs-device-manufacturer': manufacturer,
    'fs-device-model': model,
    'fs-operating-system': operatingSystem,
    'fs-device-fingerprint': await getInstallationId().catch(logFsFailure('The installation has no id')),
    'fs-app-version': getAppVersion(),
  };
  // A missing value becomes an empty string.
  for (const [name, value] of Object.entries(headers)) FSAPIClient.setHeader(name, value ?? '');
}
