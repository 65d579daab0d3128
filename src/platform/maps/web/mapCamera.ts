/*
 * Holds the camera and tells listeners when it moves and when it comes to rest. Direct changes go
 * through set, animated ones through glideTo, which calls set for each frame. The first view is
 * settled only when resize brings a size that isn't empty; until then glides are instant and
 * points to fit are kept waiting.
 */
import type { LatLng, MapCamera, MapViewProps } from '../mapTypes';
import { frame, type Size } from './projection';

const GLIDE_MS = 350;
const LEVEL_UNTIL_MEASURED = 13;
const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };

/** Where the browser's map looks. It lives outside React, since it changes with every frame of a drag. */
export function createMapCamera({ center, latDelta, lngDelta, level }: MapViewProps['initialView']) {
  let camera: MapCamera = { center, zoom: level ?? LEVEL_UNTIL_MEASURED };
  let size: Size | undefined;
  let animation = 0;
  let pointsToFit: LatLng[] | undefined;
  const listeners = { move: new Set<() => void>(), rest: new Set<() => void>() };

  const tell = (event: keyof typeof listeners) => {
    // A listener may remove itself while it runs; a Set allows that during the loop.
    for (const listener of listeners[event]) listener();
  };
  const on = (event: keyof typeof listeners) => (listener: () => void) => {
    listeners[event].add(listener);
    return () => void listeners[event].delete(listener);
  };
  const stop = () => cancelAnimationFrame(animation);

  function set(next: MapCamera) {
    // Lets a drag cut a running glide short. That glide then doesn't tell of a rest.
    stop();
    camera = next;
    tell('move');
  }

  function glideTo(target: MapCamera) {
    const from = camera;
    const start = performance.now();
    const isInstant = !size || matchMedia('(prefers-reduced-motion: reduce)').matches;
    const step = () => {
      const progress = isInstant ? 1 : Math.min((performance.now() - start) / GLIDE_MS, 1);
      // Fast at first, then slowing: at half the time, 1 - 0.5 ** 3 = 87.5% of the way is done.
      const between = (a: number, b: number) => a + (b - a) * (1 - (1 - progress) ** 3);
      set({
        center: {
          lat: between(from.center.lat, target.center.lat),
          lng: between(from.center.lng, target.center.lng),
        },
        zoom: between(from.zoom, target.zoom),
      });
      // Requested after set, which would cancel it otherwise.
      if (progress < 1) animation = requestAnimationFrame(step);
      else tell('rest');
    };
    step();
  }

  function getFirstView(room: Size) {
    // Waiting points win over a given level, and that over the deltas, which only choose the zoom.
    if (pointsToFit) return frame(pointsToFit, room);
    if (level !== undefined) return camera;
    const { lat, lng } = camera.center;
    const corners = [-0.5, 0.5].map((side) => ({ lat: lat + side * latDelta, lng: lng + side * lngDelta }));
    return { ...camera, zoom: frame(corners, room, NO_PADDING).zoom };
  }

  return {
    get: () => camera,
    getSize: () => size,
    set,
    stop,
    glideTo,
    onMove: on('move'),
    onRest: on('rest'),
    panTo(place: LatLng) {
      // The later call wins over a fit that still waits for a size.
      pointsToFit = undefined;
      glideTo({ ...camera, center: place });
    },
    fitTo(points: LatLng[]) {
      if (points.length === 0) return;
      if (size) glideTo(frame(points, size));
      else pointsToFit = points;
    },
    resize(room: Size) {
      // A hidden map keeps its view.
      if (room.width === 0 || room.height === 0) return;
      const isFirst = !size;
      size = room;
      if (isFirst) camera = getFirstView(room);
      tell('move');
      if (isFirst) tell('rest');
    },
  };
}

export type WebMapCamera = ReturnType<typeof createMapCamera>;
