/*
 * Checks that a guarded button ignores a press as soon as it appears, accepts one after 400 ms,
 * and starts that wait again after being covered. Fake timers stand in for the clock, so each step
 * moves time by hand and the order of presses and waits is what is tested.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Button } from 'react-native';
import { DoubleTapGuard } from './DoubleTapGuard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a button takes touches only once it has been in sight for a moment, also after a screen has covered it', async () => {
  const pay = jest.fn();
  // Rendering the same tree with another flag keeps the guard mounted, so its state carries over
  // between steps.
  const guarded = (isInSight: boolean) => (
    <DoubleTapGuard isInSight={isInSight}>
      <Button title="Pay" onPress={pay} />
    </DoubleTapGuard>
  );
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const press = () => user.press(screen.getByRole('button', { name: 'Pay' }));
  // The timer sets state in the guard, so time moves inside act to have the new render applied
  // before the next press.
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  const { rerender } = await render(guarded(true));
  await press();
  expect(pay).not.toHaveBeenCalled();
  await wait(400);
  await press();
  expect(pay).toHaveBeenCalledTimes(1);

  await rerender(guarded(false));
  // Well over 400 ms, which proves that time spent covered does not count towards the wait.
  await wait(1000);
  await rerender(guarded(true));
  await press();
  expect(pay).toHaveBeenCalledTimes(1);
  await wait(400);
  await press();
  expect(pay).toHaveBeenCalledTimes(2);
});
