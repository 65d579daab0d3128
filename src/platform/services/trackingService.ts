import type { DevicePosition } from '../device/position';
import { requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

const SDK_VERSION = '3.0.1';

/** The location tracking service, which is told single positions. */
export const createTrackingService = (getAddress: () => string | undefined) => ({
  /** Without a key nothing is sent. An accuracy that means nothing is set to 0 in the given record. */
  radarTrackOnce(
    position: DevicePosition,
    userId: string,
    installId: string,
    deviceType: string,
    authorization = '',
  ): Promise<unknown> | undefined {
    if (!authorization) return undefined;
    const address = getAddress();
    if (!address) return void reportMissingAddress('location tracking', 'positions are not reported');

    position.accuracy = Math.max(position.accuracy ?? 0, 0);
    return requestJson(`${address}/v1/track`, {
      headers: { authorization, 'x-radar-device-type': deviceType, 'x-radar-sdk-version': SDK_VERSION },
      body: {
        accuracy: position.accuracy,
        description: null,
        deviceId: installId || `device-${deviceType}-${userId}`,
        deviceType,
        foreground: true,
        installId,
        latitude: position.lat,
        longitude: position.lng,
        metadata: null,
        sdkVersion: SDK_VERSION,
        stopped: true,
        userId,
      },
    });
  },
});
