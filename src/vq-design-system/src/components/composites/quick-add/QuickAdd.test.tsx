/*
 * Plays a whole round of adding: the parent starts loading, tells the outcome through the ref,
 * stops loading, and then the spinner, the tint and the return to the first look are followed over
 * time.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { colors } from '../../../theme/themeConfig';
import { QuickAdd } from './QuickAdd';
import type { QuickAddHandle } from './useAddingState';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Inside act, so that state set by the timers is rendered before the next check.
 */
const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
const tint = () => screen.getByTestId('pill').props.style.backgroundColor;
const isBusy = () => screen.queryByTestId('spinner') !== null;

test.each([
  ['showSuccess', colors.success_1],
  ['showFail', colors.error_1],
] as const)('%s: first the animation, then a tint, then all is as before', async (outcome, color) => {
  const card = createRef<QuickAddHandle>();
  const draw = (isLoading: boolean) => (
    <QuickAdd ref={card} label="Dark roast" pillText="$2" isLoading={isLoading} />
  );
  const { rerender } = await render(draw(false));
  expect(screen.getByText('$2')).toBeTruthy();

  // However long the loading lasts, the spinner stays and no tint appears.
  await rerender(draw(true));
  await wait(5000);
  expect(isBusy()).toBe(true);
  expect(screen.queryByText('$2')).toBeNull();
  expect(tint()).toBe(colors.surface_2);

  // The outcome is told before the loading ends, so the card stays busy across the next render.
  await act(async () => card.current?.[outcome]());
  await rerender(draw(false));
  expect(isBusy()).toBe(true);
  // A set keeps the order of first appearance and drops repeats, so 50 samples over five seconds
  // shrink to the sequence of colours seen after the spinner has gone.
  const tints = new Set<string>();
  for (let step = 0; step < 50; step += 1) {
    await wait(100);
    if (!isBusy()) tints.add(tint());
  }
  expect([...tints]).toEqual([colors.surface_2, color]);
  expect(isBusy()).toBe(false);
  expect(tint()).toBe(colors.surface_2);
});
