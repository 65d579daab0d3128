/*
 * Turns pointer, wheel and key events on an element into camera moves. While fingers move, the
 * camera is set directly; lifting the last one, a double click or a key starts a glide instead.
 * The fingers now down and the distance travelled since the first press are shared by the
 * listeners, which is how a click after a drag is told from a press.
 */
import type { WebMapCamera } from './mapCamera';
import { dragBy, type Point, zoomAround } from './projection';

const PRESS_SLOP = 6;
/** After a flick, the map moves on by the distance that it would cover in this time. */
const FLICK_MS = 110;
/**
 * A wheel delta of -120 zooms in by half a level.
 */
const WHEEL_POINTS_PER_LEVEL = 240;
const WHEEL_REST_MS = 150;
const KEY_STEP = 90;

/**
 * Shifts of the map, not of the view: ArrowLeft pushes the map to the right, which shows what lies
 * further west.
 */
const keyDrags: Partial<Record<string, Point>> = {
  ArrowLeft: { x: KEY_STEP, y: 0 },
  ArrowRight: { x: -KEY_STEP, y: 0 },
  ArrowUp: { x: 0, y: KEY_STEP },
  ArrowDown: { x: 0, y: -KEY_STEP },
};
const keyZooms: Partial<Record<string, number>> = { '+': 1, '=': 1, '-': -1 };

function measure(fingers: Map<number, Point>) {
  // One finger counts as both, so the spread is 0 and the middle is the finger itself. A third
  // finger has no effect while the first two are down.
  const [first = { x: 0, y: 0 }, second = first] = fingers.values();
  return {
    middle: { x: (first.x + second.x) / 2, y: (first.y + second.y) / 2 },
    spread: Math.hypot(first.x - second.x, first.y - second.y),
  };
}

/** Lets fingers, mouse and keys move the map. Gives the function that ends it. */
export function followGestures(
  surface: HTMLElement,
  camera: WebMapCamera,
  { onDragEnd, onPress }: { onDragEnd: () => void; onPress: () => void },
) {
  const fingers = new Map<number, Point>();
  let travelled = 0;
  let speed = { x: 0, y: 0, at: 0 };
  let wheelTimer: ReturnType<typeof setTimeout> | undefined;

  const following = new AbortController();
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    listener: (event: HTMLElementEventMap[Name]) => void,
  ) => surface.addEventListener(name, listener, { signal: following.signal, passive: false });
  const pointOf = ({ clientX, clientY }: MouseEvent): Point => {
    const { left, top, width, height } = surface.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  };

  /** Waits until the map has stopped, as on phones, because its position isn't reported before. */
  const endDragAtRest = () => {
    // Removes itself at the first rest, so later glides don't report this drag again.
    const stopWaiting = camera.onRest(() => {
      stopWaiting();
      if (!following.signal.aborted) onDragEnd();
    });
  };

  on('pointerdown', (event) => {
    if (event.button !== 0) return;
    // Reset only by the first finger, not after lifting, because the click that follows still
    // reads it.
    if (fingers.size === 0) travelled = 0;
    fingers.set(event.pointerId, pointOf(event));
    speed = { x: 0, y: 0, at: event.timeStamp };
  });

  on('pointermove', (event) => {
    if (!fingers.has(event.pointerId)) return;
    // Measured anew on each move, so a finger added or lifted in between doesn't make the map
    // jump.
    const before = measure(fingers);
    fingers.set(event.pointerId, pointOf(event));
    const { middle, spread } = measure(fingers);
    const shift = { x: middle.x - before.middle.x, y: middle.y - before.middle.y };
    travelled += Math.hypot(shift.x, shift.y) + Math.abs(spread - before.spread);
    if (travelled < PRESS_SLOP) return;
    // Not captured at the press already, because pins wouldn't get the click then.
    surface.setPointerCapture(event.pointerId);
    // At least 16 ms, so that two events in quick succession don't yield a huge speed.
    const elapsed = Math.max(event.timeStamp - speed.at, 16);
    speed = { x: shift.x / elapsed, y: shift.y / elapsed, at: event.timeStamp };
    // Fingers spread from 100 to 200 points zoom in by one level. With one finger the spread is 0,
    // and so is the zoom.
    const levels = spread && before.spread ? Math.log2(spread / before.spread) : 0;
    camera.set(zoomAround(dragBy(camera.get(), shift), levels, middle));
  });

  const lift = (event: PointerEvent) => {
    if (!fingers.delete(event.pointerId) || fingers.size > 0 || travelled < PRESS_SLOP) return;
    // A finger that paused for 60 ms or more before lifting isn't flicking. Otherwise 0.5 points
    // per ms carry the map 55 points further.
    const carry = event.timeStamp - speed.at < 60 ? FLICK_MS : 0;
    // Before the glide, because one without animation comes to rest within the call.
    endDragAtRest();
    camera.glideTo(dragBy(camera.get(), { x: speed.x * carry, y: speed.y * carry }));
  };
  on('pointerup', lift);
  on('pointercancel', lift);

  const isBesidePins = ({ target }: Event) => !(target as Element).closest('button');
  on('click', (event) => travelled < PRESS_SLOP && isBesidePins(event) && onPress());
  on(
    'dblclick',
    (event) => isBesidePins(event) && camera.glideTo(zoomAround(camera.get(), 1, pointOf(event))),
  );

  on('wheel', (event) => {
    event.preventDefault();
    camera.set(zoomAround(camera.get(), -event.deltaY / WHEEL_POINTS_PER_LEVEL, pointOf(event)));
    clearTimeout(wheelTimer);
    // Setting the camera doesn't tell of a rest, so a glide to the same spot does it once the
    // wheel is quiet.
    wheelTimer = setTimeout(() => camera.glideTo(camera.get()), WHEEL_REST_MS);
  });

  on('keydown', (event) => {
    const [drag, levels] = [keyDrags[event.key], keyZooms[event.key]];
    if (!drag && !levels) return;
    event.preventDefault();
    if (drag) endDragAtRest();
    camera.glideTo(drag ? dragBy(camera.get(), drag) : zoomAround(camera.get(), levels ?? 0));
  });

  return () => {
    following.abort();
    clearTimeout(wheelTimer);
  };
}
