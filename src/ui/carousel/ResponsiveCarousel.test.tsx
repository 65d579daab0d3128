/*
 * Covers two things: when skeleton cards stand in for items, and which way the carousel scrolls
 * when the active card changes from the last to the first. Scrolling is observed through a spy on
 * the scroll view, with cards 100 wide so that offsets are easy to count.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { ResponsiveCarousel, type ResponsiveCarouselProps } from './ResponsiveCarousel';

const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');

const carousel = (props: ResponsiveCarouselProps<string>) => (
  <ResponsiveCarousel
    renderItem={({ item }) => <Text>{item}</Text>}
    keyExtractor={(item) => item.trim()}
    itemWidth={100}
    {...props}
  />
);

test.each([
  ['no data', {}, 5],
  ['an empty list that is loading', { data: [], isLoading: true }, 5],
  ['items that are loading', { data: ['Tea', 'Coffee'], isLoading: true }, 2],
  ['an empty list', { data: [] }, 0],
  ['items', { data: ['Tea', 'Coffee'] }, 0],
])('skeleton cards for %s', async (_, props, count) => {
  await render(carousel(props));
  expect(screen.queryAllByTestId('carousel-skeleton')).toHaveLength(count);
});

// A looping carousel repeats two slides before the first one.
test.each([
  ['goes on round a loop', true, 400, 500],
  ['goes back where there is no loop', false, 200, 0],
])('from the last card it %s', async (_, loop, last, next) => {
  // The same array serves every render, since new data could send the carousel back to its first
  // card and hide the scroll under test.
  const data = ['Tea', 'Coffee', 'Cocoa'];
  await render(carousel({ data, loop }));
  await fireEvent(screen.getByTestId('responsive-carousel'), 'layout', {
    nativeEvent: { layout: { width: 100 } },
  });
  await screen.rerender(carousel({ data, loop, activeItemIndex: 2 }));
  // In the loop the third card follows two repeated slides, so it lies at (2 + 2) × 100 = 400, and
  // one step on is 500. Without the loop it lies at 2 × 100 = 200, and the first card at 0.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: last, animated: true });
  await screen.rerender(carousel({ data, loop, activeItemIndex: 0 }));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: next, animated: true });
});
