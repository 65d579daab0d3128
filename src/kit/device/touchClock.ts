import { AppState } from 'react-native';

/** How far the touches' clock is behind ours. It stands still while an iPhone sleeps. */
let behind = Number.POSITIVE_INFINITY;
let isWatching = false;

function learnAnewAfterEachSleep() {
  if (isWatching) return;
  isWatching = true;
  AppState.addEventListener('change', () => {
    behind = Number.POSITIVE_INFINITY;
  });
}

/** When a touch was made, by the clock of `performance.now()`. The one that took least to arrive tells the difference. */
export function toOurClock(touchTime: number) {
  learnAnewAfterEachSleep();
  behind = Math.min(behind, performance.now() - touchTime);
  return touchTime + behind;
}
