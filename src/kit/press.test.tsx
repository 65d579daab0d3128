/*
 * Checks on a fake clock which presses of a kit's buttons count. `draw` shows buttons, `tap` sends
 * each one a touch and then a press, and the `press` mock collects the words of those that got
 * through. The rule keeps its state in module variables that outlast a test, so the tests share
 * one clock that only moves forward.
 */
import { act, fireEvent, render, screen, userEvent, within } from '@testing-library/react-native';
import { createKit } from './createKit';
import { noteNewSight } from './press';
import { defaultTheme } from './theme/defaultTheme';

const { KitProvider, Pressable, Text } = createKit(defaultTheme);

const press = jest.fn();
const pressed = () => press.mock.calls.flat();
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/**
 * `judgeTouch` looks up an element's age by identity, so a tap must carry the very object that the
 * `ref` received.
 */
const elements = new Map<string, object>();

const draw = (buttons: Record<string, string>) => (
  <KitProvider>
    {Object.entries(buttons).map(([key, words]) => (
      <Pressable
        key={key}
        ref={(element) => {
          if (element) elements.set(key, element);
        }}
        accessibilityLabel={key}
        onPress={() => press(words)}
      >
        <Text>{words}</Text>
      </Pressable>
    ))}
  </KitProvider>
);

/** Taps as a finger does. A busy phone delivers the touch later than it was made. */
async function tap(key: string, { y = 600, lateBy = 0 } = {}) {
  const button = screen.getByRole('button', { name: key });
  const textContent = within(button).getByText(/./).props.children;
  const event = {
    nativeEvent: { changedTouches: [{ pageX: 100, pageY: y }] },
    currentTarget: Object.assign(elements.get(key)!, { textContent }),
    timeStamp: performance.now() - lateBy,
  };
  // The touch goes first, since it decides whether the press that follows counts.
  await fireEvent(button, 'touchStart', event);
  await fireEvent(button, 'press', event);
}

// One clock for all tests: time never goes back.
beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());
// Ten seconds put the last touch of the previous test far outside the 400 ms in which it could
// still matter.
beforeEach(async () => {
  press.mockClear();
  await wait(10_000);
});

test('a finger presses only what has stood there for a moment when it comes down, however late the phone hears of it', async () => {
  const { rerender } = await render(draw({ pay: 'Pay' }));
  await wait(350);
  await tap('pay');
  await wait(2000);
  // Made at 350 ms and delivered at 2350 ms: the touch's own time counts, so it is still too
  // early.
  await tap('pay', { lateBy: 2000 });
  expect(pressed()).toEqual([]);
  // Drawing again hands over a new `ref` function, which must not make the button count as new.
  await rerender(draw({ pay: 'Pay' }));
  await tap('pay');
  expect(pressed()).toEqual(['Pay']);

  // The button is old by now, but the later of its appearance and the change of cover counts, and
  // that is 350 ms ago.
  noteNewSight();
  await wait(350);
  await tap('pay');
  expect(pressed()).toEqual(['Pay']);
});

test.each([3_600_000, -3_600_000])('a touch with a time that is %i ms off presses now', async (lateBy) => {
  await render(draw({ pay: 'Pay' }));
  await wait(1000);
  await tap('pay', { lateBy });
  expect(pressed()).toEqual(['Pay']);
});

test('a screen reader presses at once', async () => {
  await render(draw({ pay: 'Pay' }));
  // User Event waits between the steps of a press, so it needs a way to move the fake clock.
  await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(screen.getByRole('button'));
  expect(pressed()).toEqual(['Pay']);
});

test('a tap right after another one counts on the same button, or elsewhere, but not on what has come to its place', async () => {
  const { rerender } = await render(draw({ latte: 'Latte', tea: 'Tea', step: 'Next' }));
  await wait(1000);
  await tap('latte');
  await wait(200);
  await tap('latte');
  await tap('tea', { y: 700 });
  expect(pressed()).toEqual(['Latte', 'Latte', 'Tea']);

  // The second row slides into the place of the first.
  await wait(1000);
  await tap('latte');
  await wait(200);
  await tap('tea');
  await wait(100);
  await tap('tea');
  expect(pressed().slice(3)).toEqual(['Latte']);
  await wait(200);
  // 500 ms after the tap on Latte. The two refused taps were not stored as the last touch;
  // otherwise this one would come only 200 ms after its predecessor.
  await tap('tea');
  expect(pressed().slice(4)).toEqual(['Tea']);

  await wait(1000);
  await tap('step');
  // The key keeps the same element, so only its changed words tell that it is another button now.
  await rerender(draw({ latte: 'Latte', tea: 'Tea', step: 'Transfer $250' }));
  await wait(350);
  await tap('step');
  expect(pressed().slice(5)).toEqual(['Next']);
});
