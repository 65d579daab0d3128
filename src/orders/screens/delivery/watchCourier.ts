/*
 * Connects to the courier service and passes on each usable position. The tracking kit is imported
 * on first use and shared by all runs, while each run keeps its own stop flag. Loading and
 * connecting take time, so the flag is checked again after each of them.
 */
import { getServiceAddress } from '@/core/config/settings';
import { logFailure } from '@/core/logging/logFailure';
import noop from '@/core/utils/noop';
import type { LatLng } from '@/platform/maps/mapTypes';
import type { createCourierTracking, TrackingIds } from '@/platform/services/courierTracking';

let sharedKit: ReturnType<typeof createCourierTracking> | undefined;

async function loadKit() {
  const { createCourierTracking: create } = await import('@/platform/services/courierTracking');
  // Assigned after the import, so two runs that load at once still end up with one kit.
  sharedKit ??= create(() => getServiceAddress('couriers'));
  return sharedKit;
}

interface Watch {
  apiKey: string;
  region: string;
  ids: TrackingIds;
  onMove: (position: LatLng) => void;
}

/** Reports the courier's positions until the returned function is called, at whatever step the run then is. */
export function watchCourier({ apiKey, region, ids, onMove }: Watch) {
  let isStopped = false;
  let disconnect: (() => void) | undefined;

  async function run() {
    const kit = await loadKit();
    // The kit is shared, so a stopped run must not replace the settings of the one that follows
    // it.
    if (isStopped) return;
    kit.setUpConfigByLocationUrl(`&e=${region}`);
    kit.setLocationUpdateCb((position) => {
      const [lat, lng] = [position.lat?.(), position.lng?.()];
      if (lat && lng && !isStopped) onMove({ lat, lng });
    });
    const watch = () => {
      if (isStopped) return kit.disconnect();
      // Set only once connected; a stop before that leaves the flag alone to end the run.
      disconnect = kit.disconnect;
      kit.watchOrder(ids, noop);
    };
    kit.connect(apiKey, watch, noop);
  }
  run().catch(logFailure('The courier could not be followed', 'warn'));

  return () => {
    isStopped = true;
    disconnect?.();
  };
}
