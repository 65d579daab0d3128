import { getConfigValue, isIOS } from '@/core/config/environment';

type Point = { lat?: number | null; lng?: number | null } | null | undefined;

const write = (point: Point) => (point?.lat ? `${point.lat},${point.lng}` : '');

/** The link that opens directions in the phone's maps. */
export function nativeMapsHref(start: Point, end?: Point) {
  const host = getConfigValue({ key: 'mapsHost', defaultValue: 'maps.google.com' });
  return `${isIOS() ? 'maps' : 'https'}://${host}/maps?saddr=${write(start)}&daddr=${write(end)}`;
}
