import { requestJson } from './http';
import { reportMissingAddress } from './missingAddress';

/** Some messages contain a status instead of a position. */
interface CourierPosition {
  lat?: () => number | undefined;
  lng?: () => number | undefined;
}

export interface TrackingIds {
  order_uuid: string;
  share_uuid: string;
}

const POSITION_EVERY_MS = 2000;

/** The courier company's tracking service. It holds one connection, which watches one order. */
export function createCourierTracking(getAddress: () => string | undefined) {
  let region = '';
  let onPosition: ((position: CourierPosition) => void) | undefined;
  let connection: { address: string; key: string; timer?: ReturnType<typeof setTimeout> } | undefined;

  function disconnect() {
    clearTimeout(connection?.timer);
    connection = undefined;
  }

  return {
    /** Takes the region from the parameter "e". */
    setUpConfigByLocationUrl(url: string) {
      region = /[?&]e=([^&]*)/.exec(url)?.[1] ?? '';
    },
    setLocationUpdateCb(handler: typeof onPosition) {
      onPosition = handler;
    },
    connect(key: string, onConnected: () => void, onFailed: () => void) {
      disconnect();
      const address = getAddress();
      if (!address) reportMissingAddress('courier tracking', 'couriers are not shown on the map');
      if (!address || !key) return onFailed();
      connection = { address, key };
      onConnected();
    },
    /** `onResult` is called after each request, with its success. Polling continues after a failure. */
    watchOrder(ids: TrackingIds, onResult: (result: { success: boolean }) => void) {
      const watching = connection;
      if (!watching) return onResult({ success: false });
      const url = `${watching.address}/v1/position?${new URLSearchParams({ ...ids, e: region })}`;
      const read = async () => {
        const answer = await requestJson<{ lat?: number; lng?: number }>(url, {
          headers: { authorization: watching.key },
        }).catch(() => undefined);
        if (connection !== watching) return;
        watching.timer = setTimeout(read, POSITION_EVERY_MS);
        onResult({ success: answer !== undefined });
        if (answer) onPosition?.({ lat: () => answer.lat, lng: () => answer.lng });
      };
      void read();
    },
    disconnect,
  };
}
