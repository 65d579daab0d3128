import { type Ref, useEffect } from 'react';
import type { GestureResponderEvent, HostInstance } from 'react-native';
import { isFinger } from './device/isFinger';
import { toOurClock } from './device/touchClock';

// A finger presses what it saw. Its press counts only if the element had stood in its place for a moment when the
// finger came down, by the touch's own time: a busy phone may deliver it much later. So the second half of a double
// tap never presses what the first half has brought there. Keys and screen readers always press, and nothing is
// disabled meanwhile.

const MOMENT_MS = 400;

/** Two touches no further apart, in points, are at the same spot. */
const SPOT = 24;

interface Touch {
  time: number;
  x: number;
  y: number;
  element: HostInstance;
  /** A button that says something else now is another one to the finger. */
  words: string | null;
}

const appearedAt = new WeakMap<HostInstance, number>();
/** When a screen or layer last came over everything else or went away. */
let coverChangedAt = Number.NEGATIVE_INFINITY;

let judged: unknown;
let hitsWhatItSaw = true;
let lastTouch: Touch | undefined;

/** A list has jumped, or a step has taken the place of the one before. */
const hitsAnother = (touch: Touch, last: Touch) =>
  touch.time - last.time < MOMENT_MS &&
  Math.hypot(touch.x - last.x, touch.y - last.y) <= SPOT &&
  (touch.element !== last.element || touch.words !== last.words);

function judgeTouch({ nativeEvent, currentTarget, timeStamp }: GestureResponderEvent) {
  // The elements around the touched one hear of the same touch.
  if (nativeEvent === judged) return;
  judged = nativeEvent;
  const { pageX: x, pageY: y } = nativeEvent.changedTouches[0];
  const element = currentTarget as HostInstance & { textContent: string | null };
  const time = toOurClock(timeStamp);
  const touch = { time, x, y, element, words: element.textContent };
  const isAnother = lastTouch !== undefined && hitsAnother(touch, lastTouch);
  const stoodSince = Math.max(appearedAt.get(element) ?? 0, coverChangedAt);
  hitsWhatItSaw = !isAnother && time - stoodSince >= MOMENT_MS;
  if (!isAnother) lastTouch = touch;
}

function noteAppearance(element: HostInstance | null) {
  // React hands over an element again whenever it is drawn with another `ref`.
  if (element && !appearedAt.has(element)) appearedAt.set(element, performance.now());
}

function withAppearance(ref: Ref<HostInstance>) {
  return (element: HostInstance | null) => {
    noteAppearance(element);
    if (typeof ref === 'function') return ref(element);
    if (ref) ref.current = element;
  };
}

type Press = ((event: GestureResponderEvent) => void) | null | undefined;

function ifSeen(press: Press) {
  if (!press) return undefined;
  return (event: GestureResponderEvent) => {
    if (hitsWhatItSaw || !isFinger(event)) press(event);
  };
}

interface Pressing {
  ref?: Ref<HostInstance>;
  onPress?: Press;
  onLongPress?: Press;
}

/** The props by which an element holds the rule above. */
export const pressProps = ({ ref, onPress, onLongPress }: Pressing) => ({
  ref: ref ? withAppearance(ref) : noteAppearance,
  onTouchStart: judgeTouch,
  onPress: ifSeen(onPress),
  onLongPress: ifSeen(onLongPress),
});

/** Whatever can be pressed now has only just come into sight. */
export function noteNewSight() {
  coverChangedAt = performance.now();
}

/** For a layer over the screens: what it uncovers, and what it holds, counts as new. */
export function useCovering(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return undefined;
    noteNewSight();
    return noteNewSight;
  }, [isOpen]);
}
