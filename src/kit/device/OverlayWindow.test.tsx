/*
 * Checks which overlays become native windows and which become layers when they open together or
 * one after another. The count of open overlays belongs to the module and outlasts a single test,
 * so fake timers have to run down its delay of 500 ms.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OverlayWindow } from './OverlayWindow';

const draw = (...open: string[]) => (
  <>
    {['Confirm', 'Payment failed', 'Call us'].map((text) => (
      <OverlayWindow key={text} visible={open.includes(text)} animationType="fade">
        <Text>{text}</Text>
      </OverlayWindow>
    ))}
  </>
);
/**
 * Climbs from the text to the root in search of the layer's host element. A text that isn't drawn
 * makes `getByText` throw, so false means it stands in a window.
 */
const isLayer = (text: string) => {
  let element = screen.getByText(text).parent;
  while (element && element.type !== 'RNSFullWindowOverlay') element = element.parent;
  return element !== null;
};

beforeAll(() => jest.useFakeTimers());
// Overlays unmounted after the previous test stay in the count until this time has passed.
beforeEach(() => jest.advanceTimersByTime(500));

test('of two that open in the same moment, an iPhone is given the second as a layer', async () => {
  await render(draw('Payment failed', 'Call us'));
  expect(['Payment failed', 'Call us'].map(isLayer)).toEqual([false, true]);
});

test('an iPhone, which shows one window at a time, is given any further one as a layer', async () => {
  const { rerender } = await render(draw('Confirm'));
  expect(isLayer('Confirm')).toBe(false);
  await rerender(draw('Confirm', 'Payment failed'));
  expect(isLayer('Payment failed')).toBe(true);

  // While a layer is open, no native window can open.
  await rerender(draw('Payment failed'));
  // Now "Confirm" has left the count, and the layer alone keeps it at 1.
  await act(async () => jest.advanceTimersByTime(500));
  await rerender(draw('Payment failed', 'Call us'));
  expect(isLayer('Call us')).toBe(true);

  await rerender(draw());
  await act(async () => jest.advanceTimersByTime(500));
  await rerender(draw('Confirm'));
  expect(isLayer('Confirm')).toBe(false);

  // The first window is still disappearing.
  await rerender(draw('Payment failed'));
  expect(isLayer('Payment failed')).toBe(true);
});
