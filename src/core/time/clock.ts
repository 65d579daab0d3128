import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const MINUTE_MS = 60_000;

/** The device's time. Rules take it as an argument; a test sets it with `jest.setSystemTime`. */
export const now = () => new Date();

const listeners = new Set<() => void>();
let shownTime: Date | undefined;
let readAt = 0;
let stopWatching: (() => void) | undefined;

const minuteOf = (time: Date) => Math.floor(time.getTime() / MINUTE_MS);

/** React calls this twice in a row and needs the same result, even if a new minute begins between the calls. */
function readTime() {
  const time = now();
  const wasJustRead = Math.abs(time.getTime() - readAt) < 1000;
  readAt = time.getTime();
  if (!shownTime || (!wasJustRead && minuteOf(shownTime) !== minuteOf(time))) shownTime = time;
  return shownTime;
}

/** Timers stop in the background, so this also ticks when the app returns. */
function watchMinutes() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(tick, MINUTE_MS - (now().getTime() % MINUTE_MS) + 1);
  };
  const tick = () => {
    wait();
    readAt = 0;
    for (const listener of listeners) listener();
  };
  const appState = AppState.addEventListener('change', (state) => state === 'active' && tick());
  // A new minute may have begun since the first subscriber was rendered.
  readAt = 0;
  wait();
  return () => {
    clearTimeout(timer);
    appState?.remove();
  };
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  stopWatching ??= watchMinutes();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopWatching?.();
    stopWatching = undefined;
  };
}

/**
 * The time for drawing: the same `Date` for a whole minute, and a redraw when the next begins. The compiler
 * would keep the result of `now()` in a component for good.
 */
export const useNow = () => useSyncExternalStore(subscribe, readTime);
