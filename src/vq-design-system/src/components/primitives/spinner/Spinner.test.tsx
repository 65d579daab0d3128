/*
 * Drives the spinner through state requests on a fake clock and compares the order of its
 * callbacks. A helper renders it, logs both callbacks and offers steps to change the requested
 * state or let an animation run out.
 */
import { act, render } from '@testing-library/react-native';
import { Spinner } from './Spinner';
import { DURATIONS, type SpinnerState } from './spinnerStates';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function showSpinner(first: SpinnerState) {
  // One shared log for both callbacks, so their order can be checked as well.
  const heard: string[] = [];
  const draw = (spinnerState: SpinnerState) => (
    <Spinner
      spinnerState={spinnerState}
      onAnimationLooped={(state) => heard.push(`${state} looped`)}
      onAnimationFinished={(state) => heard.push(`${state} finished`)}
    />
  );
  const { rerender } = await render(draw(first));
  return {
    heard,
    request: (state: SpinnerState) => rerender(draw(state)),
    // Passes exactly one run of the given state. It runs inside act, so that the state updates and
    // the next timer are in place afterwards.
    playOut: (state: SpinnerState) => act(() => jest.advanceTimersByTime(DURATIONS[state])),
  };
}

// The success request is overtaken by fail before the loop ends, so success is neither shown nor
// reported.
test('takes the latest request when the loop ends, and plays the outcome once', async () => {
  const { heard, request, playOut } = await showSpinner('loading');
  await playOut('loading');
  await request('success');
  await request('fail');
  expect(heard).toEqual(['loading looped']);
  await playOut('loading');
  // splice(0) returns the log and empties it, so the last check sees the outcome's entries alone.
  // The final loop reports both looped and finished.
  expect(heard.splice(0)).toEqual(['loading looped', 'loading looped', 'loading finished']);
  await playOut('fail');
  await playOut('fail');
  expect(heard).toEqual(['fail finished']);
});

// The request is compared at the loop's end, so one withdrawn before then leaves no trace.
test('goes on looping after a request that was taken back', async () => {
  const { heard, request, playOut } = await showSpinner('loading');
  await request('success');
  await request('loading');
  await playOut('loading');
  await playOut('loading');
  expect(heard).toEqual(['loading looped', 'loading looped']);
});

test('an outcome is played to its end before loading starts again', async () => {
  const { heard, request, playOut } = await showSpinner('fail');
  await request('loading');
  expect(heard).toEqual([]);
  await playOut('fail');
  await playOut('loading');
  expect(heard).toEqual(['fail finished', 'loading looped']);
});
