/*
 * Puts the app's own map props and handle in front of `react-native-maps`. The parent's commands
 * pass through `move`, which holds back the latest one until the map is ready. The map's events
 * come back as camera reports, drag ends and presses. Readiness, the waiting move and the drag
 * flag are refs because none of them changes what is rendered.
 */
import { useImperativeHandle, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import { FIT_PADDING, type LatLng, type MapHandle, type MapPinProps, type MapViewProps } from './mapTypes';

const PAN_MS = 400;
/**
 * The height assumed for a pin that stands on its tip, used to shift it on Apple's map.
 */
const PIN_HEIGHT = 60;

const toNative = ({ lat, lng }: LatLng) => ({ latitude: lat, longitude: lng });

async function readCamera(map: NativeMap | null) {
  // It rejects for a map that is leaving the screen.
  const camera = await map?.getCamera().catch(() => undefined);
  if (!camera) return undefined;
  // The unit depends on the platform, so a zoom read on iOS can't be used as a level elsewhere.
  const zoom = (Platform.OS === 'ios' ? camera.altitude : camera.zoom) ?? 0;
  return { center: { lat: camera.center.latitude, lng: camera.center.longitude }, zoom };
}

function getStartingView({ center, latDelta, lngDelta, level, altitude }: MapViewProps['initialView']) {
  // Only the platform's own measure counts. With `level: 14` and no `altitude`, Android starts
  // from a camera at zoom 14, while iOS falls back to the region made from the deltas.
  return (Platform.OS === 'ios' ? altitude : level) === undefined
    ? { initialRegion: { ...toNative(center), latitudeDelta: latDelta, longitudeDelta: lngDelta } }
    : { initialCamera: { center: toNative(center), zoom: level, altitude, heading: 0, pitch: 0 } };
}

/** The phone's own map. It fills its parent. */
export function MapView({
  ref,
  initialView,
  isInteractive = true,
  isDark,
  labels,
  onCameraChange,
  onDragEnd,
  onPress,
  children,
  testID,
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const isReady = useRef(false);
  // Room for one move, not a queue: a later request before readiness replaces the earlier one.
  const waitingMove = useRef<() => void>(undefined);
  const wasDragged = useRef(false);

  useImperativeHandle(ref, (): MapHandle => {
    const move = (run: () => void) => {
      if (isReady.current) run();
      else waitingMove.current = run;
    };
    const panTo = (center: LatLng) =>
      move(() => map.current?.animateCamera({ center: toNative(center) }, { duration: PAN_MS }));
    return {
      panTo,
      fitTo([first, ...others]) {
        // An empty list leaves the view alone. One point has no extent to fit, so it is panned to
        // and the zoom stays.
        if (!first) return;
        if (others.length === 0) return panTo(first);
        move(() =>
          map.current?.fitToCoordinates([first, ...others].map(toNative), { edgePadding: FIT_PADDING }),
        );
      },
      getCamera: () => readCamera(map.current),
    };
  }, []);

  const reportCamera = async () => {
    const camera = await readCamera(map.current);
    if (camera) onCameraChange?.(camera);
  };

  return (
    <NativeMap
      ref={map}
      style={StyleSheet.absoluteFill}
      accessibilityLabel={labels.map}
      testID={testID}
      {...getStartingView(initialView)}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
      scrollEnabled={isInteractive}
      zoomEnabled={isInteractive}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onMapReady={() => {
        isReady.current = true;
        waitingMove.current?.();
        // Reports the starting view even if no region change follows.
        void reportCamera();
      }}
      onPanDrag={() => {
        wasDragged.current = true;
      }}
      onRegionChangeComplete={() => {
        void reportCamera();
        // Runs before `onCameraChange`, since `reportCamera` is still waiting for the camera. The
        // flag is then cleared, so the next move made by code isn't taken for a drag.
        if (wasDragged.current) onDragEnd?.();
        wasDragged.current = false;
      }}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
    >
      {children}
    </NativeMap>
  );
}

/**
 * The native view is drawn once, as `tracksViewChanges` is off. A new `look` changes the key,
 * which mounts the marker afresh and so redraws it.
 */
export function MapPin({
  location,
  anchor = 'center',
  zIndex,
  look,
  label,
  onPress,
  children,
  testID,
}: MapPinProps) {
  // Google's map places a pin by `anchor`, where y 1 is the lower edge. Apple's goes by
  // `centerOffset`: the centre moves up 60 / 2 = 30 points, which puts the tip on the location.
  const standsOnTip = anchor === 'bottom';
  return (
    <Marker
      key={look}
      coordinate={toNative(location)}
      anchor={{ x: 0.5, y: standsOnTip ? 1 : 0.5 }}
      centerOffset={{ x: 0, y: standsOnTip ? -PIN_HEIGHT / 2 : 0 }}
      zIndex={zIndex}
      tracksViewChanges={false}
      stopPropagation
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
    >
      {children}
    </Marker>
  );
}
