/*
 * Checks the projection by comparing where places appear on the screen before and after a camera
 * change, and how frame fits several places or one.
 */
import { FIT_PADDING } from '../mapTypes';
import { dragBy, frame, toScreen, zoomAround } from './projection';

const camera = { center: { lat: 43.65, lng: -79.38 }, zoom: 14 };
const shop = { lat: 43.644, lng: -79.402 };
const near = (value: number) => expect.closeTo(value, 3);

it('keeps a place under the finger through a drag and a pinch', () => {
  const { x, y } = toScreen(shop, camera);
  expect(toScreen(shop, dragBy(camera, { x: 30, y: -80 }))).toEqual({ x: near(x + 30), y: near(y - 80) });
  expect(toScreen(shop, zoomAround(camera, 1.5, { x, y }))).toEqual({ x: near(x), y: near(y) });
});

it('frames places as closely as the padding allows, and a single one from a distance', () => {
  const size = { width: 390, height: 170 };
  const view = frame([shop, { lat: 43.66, lng: -79.4 }], size);
  expect(toScreen(shop, view).y).toBeCloseTo(size.height / 2 - FIT_PADDING.bottom);
  // A single place has no extent, so only the upper limit of frame keeps the zoom finite.
  expect(frame([shop], size).zoom).toBe(16);
});
