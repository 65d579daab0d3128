/*
 * Draws a map on a canvas with the pins above it as HTML elements. The view lives in a camera
 * object outside React's state, which gestures, zoom buttons and the parent's handle all change.
 * Its `onMove` listeners redraw the canvas and reposition the pins, and `onRest` leads to
 * `onCameraChange`. A moving map therefore renders the pins again but not `MapView` itself.
 */
import {
  type CSSProperties,
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import type { MapCamera, MapPinProps, MapViewProps } from './mapTypes';
import { dayColors, drawMap, nightColors } from './web/drawMap';
import { followGestures } from './web/followGestures';
import { createMapCamera, type WebMapCamera } from './web/mapCamera';
import { toScreen, zoomAround } from './web/projection';

/**
 * Null outside a map, where `MapPin` renders nothing.
 */
const CameraContext = createContext<MapCamera | null>(null);

/**
 * The least width and height of anything to press, in pixels.
 */
const TARGET = 44;
const filling: CSSProperties = { position: 'absolute', inset: 0, width: '100%', height: '100%' };
const bareButton: CSSProperties = { border: 0, padding: 0, background: 'none', cursor: 'pointer' };

/**
 * Passes each new view to the pins. `camera.get` has to return the same object until the camera
 * moves, or React would keep rendering.
 */
function Pins({ camera, children }: Pick<MapViewProps, 'children'> & { camera: WebMapCamera }) {
  return <CameraContext value={useSyncExternalStore(camera.onMove, camera.get)}>{children}</CameraContext>;
}

function ZoomButtons({
  camera,
  labels,
  isDark,
}: Pick<MapViewProps, 'labels' | 'isDark'> & { camera: WebMapCamera }) {
  const { street, townLabel } = isDark ? nightColors : dayColors;
  // `levels` is relative to the current view: 1 zooms in by a level, -1 out by one.
  const zoomButton = (label: string, sign: string, levels: number) => (
    <button
      type="button"
      aria-label={label}
      style={{
        ...bareButton,
        display: 'block',
        width: TARGET,
        height: TARGET,
        fontSize: 22,
        color: townLabel,
      }}
      onClick={() => camera.glideTo(zoomAround(camera.get(), levels))}
    >
      {sign}
    </button>
  );
  return (
    <div
      style={{
        position: 'absolute',
        top: 12,
        right: 12,
        borderRadius: 12,
        background: street,
        boxShadow: '0 1px 5px #0003',
      }}
    >
      {zoomButton(labels.zoomIn, '+', 1)}
      {zoomButton(labels.zoomOut, '−', -1)}
    </div>
  );
}

/** A map of the miniature world, drawn on the spot. It fills its parent. */
export function MapView({
  ref,
  initialView,
  isInteractive = true,
  isDark,
  fontFamily = 'sans-serif',
  labels,
  onCameraChange,
  onDragEnd,
  onPress,
  children,
  testID,
}: MapViewProps) {
  // Created on the first render only, so a later change of `initialView` doesn't move the map.
  const [camera] = useState(() => createMapCamera(initialView));
  const surface = useRef<HTMLDivElement>(null);
  const canvas = useRef<HTMLCanvasElement>(null);
  const colors = isDark ? nightColors : dayColors;

  useImperativeHandle(
    ref,
    () => ({ panTo: camera.panTo, fitTo: camera.fitTo, getCamera: async () => camera.get() }),
    [camera],
  );

  // An effect event calls the newest `onCameraChange`, so the subscription below needn't be
  // renewed when the parent passes another function.
  const report = useEffectEvent(() => onCameraChange?.(camera.get()));
  useEffect(() => camera.onRest(() => report()), [camera]);

  // Draws at once, for the first view or new colours, and then on each move. Until the camera has
  // a size, drawing is skipped.
  useEffect(() => {
    const draw = () => {
      const size = camera.getSize();
      if (canvas.current && size) drawMap(canvas.current, camera.get(), size, colors);
    };
    draw();
    return camera.onMove(draw);
  }, [camera, colors]);

  useEffect(() => {
    // The observer also reports when it starts observing, which gives the camera its first size.
    const observer = new ResizeObserver(([entry]) => entry && camera.resize(entry.contentRect));
    if (surface.current) observer.observe(surface.current);
    return () => {
      observer.disconnect();
      camera.stop();
    };
  }, [camera]);

  const endDrag = useEffectEvent(() => onDragEnd?.());
  const press = useEffectEvent(() => onPress?.());
  useEffect(() => {
    // A map that is only looked at gets no gesture handling. If `isInteractive` turns false later,
    // the function returned by `followGestures` runs as the effect's cleanup.
    if (!isInteractive || !surface.current) return;
    return followGestures(surface.current, camera, { onDragEnd: () => endDrag(), onPress: () => press() });
  }, [camera, isInteractive]);

  // The zoom buttons stand beside the surface, not in it, so their clicks don't bubble to the
  // element that `followGestures` was given.
  return (
    <div style={{ ...filling, isolation: 'isolate', background: colors.town }} data-testid={testID}>
      {/* biome-ignore lint/a11y/useSemanticElements: no element means a map */}
      <div
        ref={surface}
        role="group"
        aria-label={labels.map}
        tabIndex={isInteractive ? 0 : undefined}
        style={{
          ...filling,
          isolation: 'isolate',
          overflow: 'clip',
          userSelect: 'none',
          ...(isInteractive && { cursor: 'grab', touchAction: 'none' }),
        }}
      >
        <canvas ref={canvas} style={{ ...filling, fontFamily }} />
        <Pins camera={camera}>{children}</Pins>
      </div>
      {isInteractive && <ZoomButtons camera={camera} labels={labels} isDark={isDark} />}
    </div>
  );
}

export function MapPin({
  location,
  anchor = 'center',
  zIndex,
  label,
  onPress,
  children,
  testID,
}: MapPinProps) {
  const camera = use(CameraContext);
  if (!camera) return null;
  // An offset in pixels from the middle of the map, which is why the style starts at 50% on both
  // axes. In a map of 400 by 800, an offset of (100, -50) is the point (300, 350). A
  // bottom-anchored pin of 44 by 60 is then moved by its own size, 22 left and 60 up, so its lower
  // edge is centred on that point.
  const { x, y } = toScreen(location, camera);
  const style: CSSProperties = {
    position: 'absolute',
    left: '50%',
    top: '50%',
    zIndex,
    display: 'grid',
    placeItems: 'center',
    minWidth: TARGET,
    minHeight: TARGET,
    filter: 'drop-shadow(0 1px 2px #0005)',
    transform: `translate(${x}px, ${y}px) translate(-50%, ${anchor === 'bottom' ? '-100%' : '-50%'})`,
  };
  const shared = { 'aria-label': label, 'data-testid': testID };
  // Only a pin with `onPress` is a button. Others let the pointer through, so a drag or press on
  // them reaches the map, and without a label they are hidden from screen readers.
  return onPress ? (
    <button type="button" {...shared} style={{ ...bareButton, ...style }} onClick={onPress}>
      {children}
    </button>
  ) : (
    <div role="img" {...shared} aria-hidden={!label} style={{ ...style, pointerEvents: 'none' }}>
      {children}
    </div>
  );
}
