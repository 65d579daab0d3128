const LONGEST_DELAY_MS = 10_000;

/** When a touch was made, by the clock of `performance.now()`. A time that can't be true counts as the present. */
export function toOurClock(touchTime: number) {
  const present = performance.now();
  const isPossible = touchTime <= present && touchTime > present - LONGEST_DELAY_MS;
  return isPossible ? touchTime : present;
}
