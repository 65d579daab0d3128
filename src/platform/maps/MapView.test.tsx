/*
 * Tests the phone's map with `react-native-maps` replaced by a bare element whose ref is
 * `mockMap`. Commands are checked as calls on `mockMap`. Events travel the other way: `send` calls
 * the handler that `MapView` passed to the element.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform, Text } from 'react-native';
import { MapPin, MapView } from './MapView';
import type { MapHandle, MapViewProps } from './mapTypes';

const mockMap = { animateCamera: jest.fn(), fitToCoordinates: jest.fn(), getCamera: jest.fn() };
jest.mock('react-native-maps', () => {
  // Jest moves this factory above the imports, so it has to require React itself.
  const { createElement, useImperativeHandle } = require('react');
  function NativeMap({ ref, ...props }: { ref: unknown }) {
    useImperativeHandle(ref, () => mockMap);
    return createElement('NativeMap', props);
  }
  return { __esModule: true, default: NativeMap, Marker: 'Marker' };
});

const king = { lat: 43.64, lng: -79.4 };
const queen = { lat: 43.65, lng: -79.39 };
/**
 * The same two places in the field names that the native map uses.
 */
const nativeKing = { latitude: 43.64, longitude: -79.4 };
const nativeQueen = { latitude: 43.65, longitude: -79.39 };

async function showMap(props: Partial<MapViewProps> = {}) {
  const ref = createRef<MapHandle>();
  await render(
    <MapView
      ref={ref}
      initialView={{ center: king, latDelta: 0.1, lngDelta: 0.1 }}
      labels={{ map: 'Map', zoomIn: '', zoomOut: '' }}
      {...props}
    />,
  );
  // `MapView` passes `labels.map` on as the accessibility label, which finds the element. The
  // asynchronous `act` lets the camera's promise settle before the test goes on.
  const send = (event: string, nativeEvent = {}) =>
    act(async () => screen.getByLabelText('Map').props[event]({ nativeEvent }));
  return { map: ref.current as MapHandle, send };
}

beforeEach(() => {
  jest.clearAllMocks();
  // Set again for each test, because clearing the mocks keeps their implementations and one test
  // makes this reject. Altitude and zoom differ so that a test can tell which was read.
  mockMap.getCamera.mockResolvedValue({ center: nativeKing, altitude: 900, zoom: 14 });
});
afterEach(() => jest.restoreAllMocks());

test('makes the last move that was asked for once the map is ready, and later ones at once', async () => {
  const { map, send } = await showMap();
  map.panTo(king);
  // Replaces the waiting `panTo`, which is why `animateCamera` has a single call at the end, from
  // `fitTo([queen])`.
  map.fitTo([king, queen]);
  expect(mockMap.fitToCoordinates).not.toHaveBeenCalled();
  await send('onMapReady');
  expect(mockMap.fitToCoordinates.mock.calls).toEqual([[[nativeKing, nativeQueen], expect.anything()]]);

  // No points means no move, and a single point is panned to instead of fitted.
  map.fitTo([]);
  map.fitTo([queen]);
  expect(mockMap.animateCamera.mock.calls).toEqual([[{ center: nativeQueen }, expect.anything()]]);
});

test.each([
  ['ios', 900],
  ['android', 14],
] as const)(
  'tells a drag from a move of its own, and gives the camera as %s measures it',
  async (os, zoom) => {
    // Undone by `restoreAllMocks` after the test, so the platform doesn't leak into the next one.
    jest.replaceProperty(Platform, 'OS', os);
    const handlers = { onCameraChange: jest.fn(), onDragEnd: jest.fn() };
    const { map, send } = await showMap(handlers);
    await send('onPanDrag');
    await send('onRegionChangeComplete');
    // The map comes to rest twice after one drag; only the first counts as the drag's end.
    await send('onRegionChangeComplete');
    expect(handlers.onDragEnd).toHaveBeenCalledTimes(1);
    expect(handlers.onCameraChange).toHaveBeenLastCalledWith({ center: king, zoom });

    mockMap.getCamera.mockRejectedValue(new Error('The view is gone'));
    expect(await map.getCamera()).toBeUndefined();
  },
);

test('takes a press on a pin for none beside it', async () => {
  const [onPin, onPress] = [jest.fn(), jest.fn()];
  const children = (
    <MapPin location={king} label="King" onPress={onPin}>
      <Text>K</Text>
    </MapPin>
  );
  const { send } = await showMap({ onPress, children });
  await fireEvent.press(screen.getByLabelText('King'));
  // The map hears of a press on a pin too, marked by this action, and has to ignore it.
  await send('onPress', { action: 'marker-press' });
  expect([onPin.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
  await send('onPress');
  expect(onPress).toHaveBeenCalledTimes(1);
});
