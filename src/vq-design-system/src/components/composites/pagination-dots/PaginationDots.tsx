/*
 * Draws a row of pressable dots, one for each page, in a horizontal strip that shows at most
 * displayDot of them and that a finger cannot scroll. The window of visible dots is worked out
 * while rendering, from the window before it and the new props, and its first page then drives the
 * scroll offset. A press is merely reported through onDotPress: the current dot moves when the
 * parent passes a new curPage.
 */
import { type ComponentProps, useState } from 'react';
import { useIntl } from 'react-intl';
import Animated, { scrollTo, useAnimatedReaction, useAnimatedRef } from 'react-native-reanimated';
import noop from '@/core/utils/noop';
import { Box } from '../../primitives/layout/Box';
import { Pressable } from '../../primitives/pressable/Pressable';
import { isSmallDot, moveWindow, type Pages } from './dotWindow';

/** A dot with its margins. */
const STEP = 16;

export type PaginationDotsProps = Omit<ComponentProps<typeof Box>, 'variant' | 'children'> &
  Pages & {
    /** "positive" draws the current dot for light backgrounds. */
    variant?: string;
    onDotPress?: (page: number) => void;
  };

/** The window of dots follows the pages from one render to the next. */
function useDotWindow(pages: Pages) {
  // The pages are kept beside the window, so that a later render can tell whether the window still
  // belongs to them.
  const [state, setState] = useState({ pages, smallDots: moveWindow(undefined, pages) });
  // The caller builds a new pages object in each render, so the fields are compared one by one.
  // Comparing the objects themselves would set state in every render and never settle.
  const isSame = (Object.keys(pages) as (keyof Pages)[]).every((key) => pages[key] === state.pages[key]);
  // Setting state while rendering makes React render again before it paints, so the outdated
  // window is not seen. The old window matters: with 10 pages and 5 dots, going from page 0 to
  // page 4 gives [1, 5], while opening at page 4 gives [2, 6].
  if (!isSame) setState({ pages, smallDots: moveWindow(state.smallDots, pages) });
  return state.smallDots;
}

/** One dot for each page. Where there are more pages than dots, those near the current page are shown. */
export function PaginationDots({
  maxPage,
  curPage,
  displayDot,
  variant,
  onDotPress = noop,
  testID = 'pagination-dots',
  ...props
}: PaginationDotsProps) {
  const { formatMessage } = useIntl();
  const pages = { maxPage, curPage, displayDot };
  const smallDots = useDotWindow(pages);
  const strip = useAnimatedRef<Animated.ScrollView>();
  const [first] = smallDots;
  // The window may begin before the first page: 10 pages with 5 dots, opened at page 1, give [-1,
  // 3], so the offset is held at 0. A window that begins at page 3 gives 3 * 16 = 48.
  useAnimatedReaction(
    () => Math.max(first, 0) * STEP,
    (offset, previous) => {
      if (offset !== previous) scrollTo(strip, offset, 0, true);
    },
  );

  const currentColor = variant === 'positive' ? 'secondary' : 'surface_2';
  return (
    <Box height="4.5" testID={testID} {...props}>
      <Animated.ScrollView
        ref={strip}
        horizontal
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ alignItems: 'center' }}
        style={{ width: STEP * Math.min(maxPage, displayDot), flexGrow: 0 }}
      >
        {Array.from({ length: maxPage }, (_, page) => {
          const extent = isSmallDot(page, smallDots, pages)
            ? ({ size: 6, borderRadius: 3, my: '1px' } as const)
            : ({ size: '2', borderRadius: 'xs' } as const);
          return (
            <Pressable
              key={page}
              accessibilityRole="button"
              accessibilityLabel={formatMessage({ id: 'pageOfCarousel' }, { page: page + 1 })}
              accessibilityHint={formatMessage({ id: 'goToPage' }, { page: page + 1 })}
              hitSlop={{ top: 18, bottom: 18 }}
              onPress={() => onDotPress(page)}
            >
              <Box
                mx="1"
                backgroundColor={page === curPage ? currentColor : 'secondary_4'}
                testID={`pagination-dots-${page}`}
                {...extent}
              />
            </Pressable>
          );
        })}
      </Animated.ScrollView>
    </Box>
  );
}
