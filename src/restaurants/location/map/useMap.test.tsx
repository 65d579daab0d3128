/*
 * Exercises the map hook through a small screen component, with the native map replaced by a plain
 * view and a handle of mock functions. The tests call the hook's functions through a shared
 * variable and raise native events on the element with the test id "map". They cover how markers
 * replace each other, how selection comes and goes, when framing takes effect and what counts as a
 * drag. The last test compares the drawings themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { renderWithProviders } from '#tests/renderWithProviders';
import { deriveMarkerIcon, generateMarker, MarkerTypes } from './markers';
import { type MapOptions, useMap } from './useMap';

const mockNativeMap = {
  animateCamera: jest.fn(),
  fitToCoordinates: jest.fn(),
  // The camera carries both an altitude and a zoom level, and the two differ, so a result shows
  // which one was read.
  getCamera: async () => ({ center: { latitude: 5, longitude: 6 }, altitude: 900, zoom: 15 }),
};
jest.mock('react-native-maps', () => {
  // Jest lifts this call above the imports, so the factory has to load its modules itself.
  const { useImperativeHandle } = require('react');
  const { View } = require('react-native');
  function NativeMap({ ref, ...props }: { ref: unknown }) {
    useImperativeHandle(ref, () => mockNativeMap);
    return <View {...props} />;
  }
  return { __esModule: true, default: NativeMap, Marker: View };
});

let map: ReturnType<typeof useMap>;

function Screen(options: MapOptions) {
  const value = useMap(options);
  // Without a dependency list the effect runs after every render, so `map` holds the latest value
  // of the hook.
  useEffect(() => {
    map = value;
  });
  return value.map;
}

const raise = (event: string, payload?: object) => fireEvent(screen.getByTestId('map'), event, payload);
const [mill, quay] = [
  { lat: 43.6, lng: -79.4 },
  { lat: 43.7, lng: -79.3 },
];

beforeEach(jest.clearAllMocks);

it('keeps one marker for each store’s place, and one for the guest', async () => {
  await renderWithProviders(<Screen />);
  await act(() => {
    // The guest's marker is created twice under the key "user" and ends at the quay, while the two
    // stores keep separate keys. The favourite then takes over the mill's key and its place in the
    // order.
    for (const location of [mill, quay]) {
      map.createMarker({ type: 'user', location });
      map.createMarker({ type: 'storeActive', location });
    }
    map.createMarker({ type: 'storeFavOpen', location: mill });
  });
  expect(
    screen.getAllByTestId(/^map-marker/).map(({ props }) => [props.testID, props.coordinate.latitude]),
  ).toEqual([
    ['map-marker-user', quay.lat],
    ['map-marker-storeFavOpen', mill.lat],
    ['map-marker-storeActive', quay.lat],
  ]);
  expect(() => generateMarker({ type: 'ufo' as never, location: mill })).toThrow('Unsupported type: ufo');
});

it('selects a pressed store and pans there, until the map itself is pressed', async () => {
  const [onPress, onMapPress] = [jest.fn(), jest.fn()];
  await renderWithProviders(<Screen eventListeners={{ onPress: [onMapPress] }} />);
  await raise('mapReady');
  await act(() => {
    map.createMarker({ type: 'storeActive', location: mill, onPress });
    map.createMarker({ type: 'driver', location: quay, onPress });
  });
  // The courier is a single-use kind, so it gets no press handler even though one was passed in.
  expect(screen.getByLabelText('Your courier').props.onPress).toBeUndefined();

  await fireEvent.press(screen.getByLabelText('Restaurant'));
  // A map press marked as coming from a marker must neither clear the selection nor reach the
  // map's own listener, which is why that listener has one call at the end.
  await raise('press', { nativeEvent: { action: 'marker-press' } });
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(mockNativeMap.animateCamera.mock.lastCall[0].center).toEqual({
    latitude: mill.lat,
    longitude: mill.lng,
  });
  expect(screen.getByLabelText('Restaurant').props.zIndex).toBeGreaterThan(0);

  await raise('press', { nativeEvent: {} });
  expect(screen.getByLabelText('Restaurant').props.zIndex).toBe(0);
  expect(onMapPress).toHaveBeenCalledTimes(1);
});

it('frames places once the map is ready, and tells only the guest’s own moves as drags', async () => {
  const dragend = jest.fn();
  await renderWithProviders(<Screen position={mill} eventListeners={{ dragend }} />);
  // Framing asked for before the map is ready is held back and carried out once by the ready
  // event.
  map.fitAndCenterFromCoords([mill, quay]);
  expect(mockNativeMap.fitToCoordinates).not.toHaveBeenCalled();
  await raise('mapReady');
  expect(mockNativeMap.fitToCoordinates).toHaveBeenCalledTimes(1);

  // A region change without a preceding pan stands for a move made by the program.
  await raise('regionChangeComplete');
  expect(dragend).not.toHaveBeenCalled();
  await raise('panDrag');
  await raise('regionChangeComplete');
  expect(dragend).toHaveBeenCalledTimes(1);
  // The zoom of 900 is the mock's altitude, which shows that this test runs with the iOS reading.
  expect(map).toMatchObject({ center: { lat: 5, lng: 6 }, zoom: 900 });
});

it('draws no two kinds of marker alike', async () => {
  const drawings = new Set<string>();
  for (const type of Object.values(MarkerTypes)) {
    drawings.add(JSON.stringify((await render(deriveMarkerIcon(type))).toJSON()));
  }
  expect(drawings.size).toBe(Object.keys(MarkerTypes).length);
});
