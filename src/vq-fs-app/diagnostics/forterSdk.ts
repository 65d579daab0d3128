/*
 * Shares one fraud-prevention client and one device id among its callers.
 */
import { getServiceAddress } from '@/core/config/settings';
import { getFinancialSettings } from '@/core/mini-apps/financialServices';
import { createFraudPrevention } from '@/platform/services/fraudPrevention';

export const FORTER_ID = getFinancialSettings().forterSiteId ?? '';

const sdk = createFraudPrevention(() => getServiceAddress('fraudPrevention'));
let deviceId: string | undefined;

export async function getForterDeviceID() {
  // The id is kept after the first successful read. A failed read stores nothing, so the next call
  // asks again.
  deviceId ??= await sdk.getDeviceUniqueId();
  return deviceId;
}

export const initForter = (device: string) => sdk.initialize(FORTER_ID, device);
