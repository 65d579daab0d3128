import { deviceId } from '../device/deviceInfo';
import { createCollector } from './collector';

/** The fraud prevention service: it knows the device by an id that goes with requests. */
export function createFraudPrevention(getAddress: () => string | undefined) {
  const collector = createCollector('fraud prevention', getAddress);
  return {
    getDeviceUniqueId: async () => deviceId,
    async initialize(siteId: string | undefined, device: string) {
      collector.send({ kind: 'start', siteId, device });
    },
  };
}
