/*
 * Checks when waiting actions happen as the clock jumps, without real waiting; the tests share one
 * clock, emptied after each.
 */
import { afterEach, it } from 'node:test';
import { expect } from 'expect';
import { WorldClock } from './clock.ts';
import { TOWN_TIME_ZONE } from './townTime.ts';

const MINUTE = 60 * 1000;

const clock = new WorldClock();
afterEach(() => clock.reset());

it('lets everything due happen in order when time is moved on', () => {
  const seen: string[] = [];
  clock.after(10 * MINUTE, () => {
    seen.push('picked up');
    clock.after(5 * MINUTE, () => seen.push('delivered'));
  });
  clock.after(2 * MINUTE, () => seen.push('ready'));
  // The second pair of brackets calls the action off at once, so it must not show up below.
  clock.after(3 * MINUTE, () => seen.push('called off'))();
  clock.advance(11 * MINUTE);
  expect(seen).toEqual(['ready', 'picked up']);
  // 'delivered' was set while the clock already showed minute 11, so it is due at 16, not 15.
  clock.advance(5 * MINUTE);
  expect(seen).toEqual(['ready', 'picked up', 'delivered']);
});

it('keeps the remaining time of what waits when time is moved back', () => {
  let hasHappened = false;
  clock.after(2 * MINUTE, () => {
    hasHappened = true;
  });
  // The due time moves back by the same hour, which leaves two minutes to wait.
  clock.advance(-60 * MINUTE);
  clock.advance(1 * MINUTE);
  expect(hasHappened).toBe(false);
  clock.advance(1 * MINUTE);
  expect(hasHappened).toBe(true);
});

for (const hour of [0, 5, 23]) {
  it(`can make it ${hour} o’clock in the town`, () => {
    clock.setHour(hour);
    const shown = clock.now().toLocaleTimeString('en-GB', { timeZone: TOWN_TIME_ZONE });
    expect(Number(shown.slice(0, 2))).toBe(hour);
  });
}
