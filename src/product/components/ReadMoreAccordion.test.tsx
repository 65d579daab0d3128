/*
 * Tests when long content is cut and when the button appears. The test renderer measures nothing,
 * so each test sends the heights itself. The limit is 25 at normal text size and grows with the
 * font scale.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { ReadMoreAccordion, ReadMoreSanityAccordion } from './ReadMoreAccordion';

const layOut = (height: number) =>
  fireEvent(screen.getByTestId('read-more-content'), 'layout', { nativeEvent: { layout: { height } } });

/**
 * Keeps the window's other measures and changes only the font scale.
 */
const setTextSize = (fontScale: number) =>
  Dimensions.set({ window: { ...Dimensions.get('window'), fontScale } });
// The window's measures outlast a test, so the larger text of one would otherwise reach the next.
beforeEach(() => setTextSize(1));

test('shows content that fits whole, with no button', async () => {
  await renderWithProviders(<ReadMoreAccordion />);
  await layOut(25);
  expect(screen.queryByTestId('read-more')).toBeNull();
});

test('starts taller content cut, and isn’t misled by its own cut height', async () => {
  await renderWithProviders(<ReadMoreAccordion />);
  // 26 is over the limit, so the content is cut to 25. The cut box then reports 25 itself, which
  // must not be taken for content that fits.
  for (const height of [0, 26, 25]) await layOut(height);
  expect(screen.getByTestId('read-more-content')).toHaveStyle({ height: 25 });

  await userEvent.press(screen.getByText('Read more'));
  expect(screen.getByTestId('read-more-content')).not.toHaveStyle({ height: 25 });
  expect(screen.getByText('Read less')).toBeOnTheScreen();
});

test('leaves a line of larger text its room', async () => {
  setTextSize(2);
  await renderWithProviders(<ReadMoreAccordion />);
  // At scale 2 the limit is 25 × 2 = 50, so a height of 80 is cut to 50.
  await layOut(80);
  expect(screen.getByTestId('read-more-content')).toHaveStyle({ height: 50 });
});

test('cuts block content by its height where no lines are reported', async () => {
  const content = [{ _type: 'block', children: [{ _type: 'span', text: 'A long story' }] }];
  await renderWithProviders(<ReadMoreSanityAccordion content={content} collapsed />);
  // Only a height is sent and no lines, so 80 against the limit of 25 has to bring up the button.
  await layOut(80);
  expect(screen.getByText('A long story')).toHaveProp('numberOfLines', 2);

  await userEvent.press(screen.getByText('Read more'));
  // Opened block content is still limited, to 4 lines instead of 2.
  expect(screen.getByText('A long story')).toHaveProp('numberOfLines', 4);
});
