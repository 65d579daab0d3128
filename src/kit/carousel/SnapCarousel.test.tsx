/*
 * Drives the carousel with made-up scroll offsets and a fake clock, then looks at the reported
 * slides and the scroll calls. Slider and slides are both 100 wide, so an offset divided by 100 is
 * a slot number.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView, Text } from 'react-native';
import { SnapCarousel, type SnapCarouselHandle } from './SnapCarousel';

jest.useFakeTimers();
const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');

async function setUp(loop: boolean) {
  const ref = createRef<SnapCarouselHandle>();
  const onSnapToItem = jest.fn();
  await render(
    <SnapCarousel
      ref={ref}
      data={['Tea', 'Coffee', 'Cocoa']}
      renderItem={({ item }) => <Text>{item}</Text>}
      sliderWidth={100}
      itemWidth={100}
      alignment="start"
      loop={loop}
      inactiveSlideOpacity={0.7}
      inactiveSlideScale={0.9}
      onSnapToItem={onSnapToItem}
    />,
  );
  // Drops calls made while mounting, so the tests see only later ones.
  scrollTo.mockClear();
  return { ref, onSnapToItem };
}

/**
 * One call is one gesture. The clock stands still between offsets and then moves 200 ms, past the
 * 120 ms after which the strip counts as resting.
 */
async function swipe(...offsets: number[]) {
  for (const x of offsets) {
    await fireEvent.scroll(screen.getByTestId('carousel-strip'), {
      nativeEvent: { contentOffset: { x, y: 0 } },
    });
  }
  await act(() => jest.advanceTimersByTime(200));
}

test('reports a slide once the strip rests at it, and stops at the last', async () => {
  const { ref, onSnapToItem } = await setUp(false);
  // 160 lies between slides, so nothing is reported, not even slide 1 at 100, which was only
  // passed.
  await swipe(40, 100, 160);
  expect(onSnapToItem).not.toHaveBeenCalled();
  await swipe(200);
  // Returning to the same slide isn't reported again.
  await swipe(180, 200);
  expect(onSnapToItem.mock.calls).toEqual([[2]]);
  // The next index would be 3, which is held at 2 and so at offset 200.
  ref.current?.snapToNext();
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 200, animated: true });
});

test('goes round in both directions, and has each slide read out once', async () => {
  const { onSnapToItem } = await setUp(true);
  expect(screen.getAllByText('Tea')).toHaveLength(1);
  // A looping carousel repeats two slides before the first one.
  await swipe(100);
  // Offset 100 is slot 1, less two repeats place -1, which is slide 2. Its original stands at (2 +
  // 2) * 100 = 400.
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 400, animated: false });
  // Slot 5 is place 3, the repeat of slide 0, whose original stands at 200.
  await swipe(500);
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 200, animated: false });
  expect(onSnapToItem.mock.calls).toEqual([[2], [0]]);
});
