import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OverlayWindow } from './OverlayWindow';

const draw = (...open: string[]) => (
  <>
    {['Confirm', 'Payment failed'].map((text) => (
      <OverlayWindow key={text} visible={open.includes(text)} animationType="fade">
        <Text>{text}</Text>
      </OverlayWindow>
    ))}
  </>
);
const isLayer = (text: string) => {
  let element = screen.getByText(text).parent;
  while (element && element.type !== 'RNSFullWindowOverlay') element = element.parent;
  return element !== null;
};

test('an iPhone, which shows one window at a time, is given a second one as a layer', async () => {
  jest.useFakeTimers();
  const { rerender } = await render(draw('Confirm'));
  expect(isLayer('Confirm')).toBe(false);
  await rerender(draw('Confirm', 'Payment failed'));
  expect(isLayer('Payment failed')).toBe(true);

  // The first one is still fading out.
  await rerender(draw());
  await rerender(draw('Payment failed'));
  expect(isLayer('Payment failed')).toBe(true);

  await rerender(draw());
  await act(async () => jest.advanceTimersByTime(500));
  await rerender(draw('Payment failed'));
  expect(isLayer('Payment failed')).toBe(false);
});
