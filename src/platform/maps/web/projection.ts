/*
 * Converts between latitude and longitude and points on the screen, and derives new cameras from
 * old ones. Everything passes through Mercator shares of the world's width, so a drag is a plain
 * shift and a level a doubling. The functions keep no state and return a new camera.
 */
import { FIT_PADDING, type LatLng, type MapCamera } from '../mapTypes';

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

const MIN_ZOOM = 5;
const MAX_ZOOM = 18.5;
const CLOSEST_FIT = 16;
/** The world's width in points at level 0; each level doubles it. */
const WORLD_POINTS = 256;
const EQUATOR_METERS = 40_075_017;
/**
 * Mercator runs to infinity towards the poles, so latitudes read back from the screen stop here.
 */
const MAX_LATITUDE = 80;

const radians = (degrees: number) => (degrees * Math.PI) / 180;
const clamp = (value: number, least: number, most: number) => Math.min(Math.max(value, least), most);
const worldWidth = (zoom: number) => WORLD_POINTS * 2 ** zoom;

/** Mercator, as shares of the world's width from its north-western corner. */
const toWorld = ({ lat, lng }: LatLng): Point => ({
  x: lng / 360 + 0.5,
  y: 0.5 - Math.asinh(Math.tan(radians(lat))) / (2 * Math.PI),
});

const fromWorld = ({ x, y }: Point): LatLng => ({
  lat: clamp((Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) * 180) / Math.PI, -MAX_LATITUDE, MAX_LATITUDE),
  lng: clamp((x - 0.5) * 360, -180, 180),
});

/** In points from the middle of the view. */
export function toScreen(place: LatLng, { center, zoom }: MapCamera): Point {
  const [point, middle] = [toWorld(place), toWorld(center)];
  return { x: (point.x - middle.x) * worldWidth(zoom), y: (point.y - middle.y) * worldWidth(zoom) };
}

function fromScreen({ x, y }: Point, { center, zoom }: MapCamera): LatLng {
  const middle = toWorld(center);
  return fromWorld({ x: middle.x + x / worldWidth(zoom), y: middle.y + y / worldWidth(zoom) });
}

/**
 * Mercator stretches by 1 / cos(lat): at 60 degrees a metre takes twice as many points as at the
 * equator.
 */
export const pointsPerMeter = (lat: number, zoom: number) =>
  worldWidth(zoom) / (EQUATOR_METERS * Math.cos(radians(lat)));

/** The camera after the map was dragged that far. */
export const dragBy = (camera: MapCamera, { x, y }: Point): MapCamera => ({
  ...camera,
  center: fromScreen({ x: -x, y: -y }, camera),
});

/** What lies under the given point of the view stays there. */
export function zoomAround(camera: MapCamera, levels: number, point: Point = { x: 0, y: 0 }): MapCamera {
  const zoom = clamp(camera.zoom + levels, MIN_ZOOM, MAX_ZOOM);
  // Puts the place under the point in the middle, then drags it back out at the new zoom. At a
  // zoom limit both steps cancel out.
  return dragBy({ center: fromScreen(point, camera), zoom }, point);
}

/**
 * Needs at least one place. An extent of 1/1024 of the world in 256 points of room gives
 * log2(1024) = level 10, and the tighter axis decides.
 */
export function frame(places: LatLng[], size: Size, { top, right, bottom, left } = FIT_PADDING): MapCamera {
  const points = places.map(toWorld);
  const extent = (axis: keyof Point, room: number) => {
    const values = points.map((point) => point[axis]);
    const [least, most] = [Math.min(...values), Math.max(...values)];
    return {
      middle: (least + most) / 2,
      zoom: Math.log2(Math.max(room, 1) / ((most - least) * WORLD_POINTS)),
    };
  };
  const [across, down] = [extent('x', size.width - left - right), extent('y', size.height - top - bottom)];
  const zoom = clamp(Math.min(across.zoom, down.zoom), MIN_ZOOM, CLOSEST_FIT);
  const center = fromWorld({ x: across.middle, y: down.middle });
  // Moves the places to the middle of the unpadded area: a larger bottom padding shifts them up by
  // half the difference.
  return dragBy({ center, zoom }, { x: (left - right) / 2, y: (top - bottom) / 2 });
}
