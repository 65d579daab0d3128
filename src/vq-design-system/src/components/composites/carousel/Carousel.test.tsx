/*
 * Drives the carousel with layout and scroll events made by hand, as the test renderer neither
 * measures nor scrolls. Each test calls `setUp` first, because slides and dots are drawn only once
 * a width is known.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderWithProviders } from '#tests/renderWithProviders';
import { colors } from '../../../theme/themeConfig';
import { Text } from '../../primitives/text/Text';
import { Carousel } from './Carousel';

const TITLES = ['Order', 'Pay', 'Collect'];

async function setUp(props: { hidePagination?: boolean } = {}) {
  const onSnapToItem = jest.fn();
  await renderWithProviders(
    <Carousel
      itemsInView={1}
      peek={70}
      displayDot={3}
      variant="positive"
      onSnapToItem={onSnapToItem}
      style={{ margin: 0 }}
      aria-label="Stories"
      {...props}
    >
      {TITLES.map((title) => (
        <Carousel.Item key={title}>
          <Text>{title}</Text>
        </Carousel.Item>
      ))}
    </Carousel>,
  );
  expect(screen.queryByText('Order')).toBeNull();
  // With one slide in view and a peek of 70, a width of 390 gives slides of 390 / 1 - 70 = 320,
  // the step behind the offsets used below.
  await fireEvent(screen.getByLabelText('Stories'), 'layout', { nativeEvent: { layout: { width: 390 } } });
  return onSnapToItem;
}

/**
 * Relies on the scroll view being the first child of the carousel's box, ahead of the dots.
 */
const scrollTo = (x: number) => {
  const [strip] = screen.getByTestId('carousel').children;
  return fireEvent.scroll(strip as Parameters<typeof fireEvent.scroll>[0], {
    nativeEvent: { contentOffset: { x, y: 0 } },
  });
};
/**
 * Tells the current page by its dot's colour; -1 would mean that no dot has it.
 */
const currentDot = () =>
  TITLES.findIndex(
    (_, page) =>
      screen.getByTestId(`pagination-dots-${page}`).props.style.backgroundColor === colors.secondary,
  );

test('the dots follow the slides, each slide being reported once', async () => {
  const onSnapToItem = await setUp();
  // Divided by 320 and rounded, these offsets give slides 0, 1, 1 and 2. Only a change is
  // reported, hence two calls.
  for (const x of [100, 300, 330, 640]) await scrollTo(x);
  expect(onSnapToItem.mock.calls).toEqual([[1], [2]]);
  expect(currentDot()).toBe(2);
});

test('a pressed dot leads to its slide, past the others', async () => {
  const onSnapToItem = await setUp();
  // Labels count from 1, so this is index 2. Its dot lights up at once, while the report waits
  // until the strip gets there.
  await userEvent.press(screen.getByRole('button', { name: 'Item 3' }));
  expect(currentDot()).toBe(2);
  expect(onSnapToItem).not.toHaveBeenCalled();
  // 200 and 320 both round to slide 1, which is passed without a report on the way to 2.
  for (const x of [200, 320, 640]) await scrollTo(x);
  expect(onSnapToItem.mock.calls).toEqual([[2]]);
});

test('the dots can be left out', async () => {
  await setUp({ hidePagination: true });
  expect(screen.getByText('Order')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Item 1' })).toBeNull();
});
