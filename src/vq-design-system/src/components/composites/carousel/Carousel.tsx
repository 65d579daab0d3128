import {
  Children,
  type ComponentProps,
  isValidElement,
  type PropsWithChildren,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import noop from '@/core/utils/noop';
import { kit } from '../../../kit';
import { Box } from '../../primitives/layout/Box';
import { PaginationDots, type PaginationDotsProps } from '../pagination-dots/PaginationDots';
import { CarouselItem } from './CarouselItem';
import { SlideStrip, type SlideStripHandle } from './SlideStrip';

type BoxProps = ComponentProps<typeof Box>;

export type CarouselProps = Omit<BoxProps, 'ref' | 'gap' | 'variant'> & {
  ref?: Ref<SlideStripHandle>;
  /** Room at both sides of each slide. */
  gap?: BoxProps['px'];
  /** How many slides share the width. */
  itemsInView: number;
  /** How much of the next slide shows. */
  peek?: number;
  /** Whether the strip comes to rest at a slide's edge. */
  enableSnap?: boolean;
  /** How many dots are visible at once. */
  displayDot?: number;
  /** "positive" draws the dots for light backgrounds. */
  variant?: string;
  onSnapToItem?: (index: number) => void;
  hidePagination?: boolean;
  _paginationDotsContainer?: Partial<PaginationDotsProps>;
};

/** Slides of equal width to swipe through, with a dot for each. */
export function Carousel({
  ref,
  gap = 0,
  itemsInView,
  peek = 0,
  enableSnap = true,
  displayDot,
  variant,
  onSnapToItem = noop,
  hidePagination = false,
  _paginationDotsContainer,
  testID = 'carousel',
  children,
  ...props
}: CarouselProps) {
  const { space } = kit.useTheme();
  const strip = useRef<SlideStripHandle>(null);
  const [width, setWidth] = useState(0);
  const [curPage, setCurPage] = useState(0);
  useImperativeHandle(ref, () => ({ snapToItem: (index) => strip.current?.snapToItem(index) }), []);

  const slides = Children.toArray(children)
    .filter((child) => isValidElement<PropsWithChildren>(child))
    .map((child) => (
      <CarouselItem key={child.key} px={gap} flexGrow={1}>
        {child.props.children}
      </CarouselItem>
    ));
  return (
    <Box flex={1} {...props} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {width > 0 && (
        <Box alignItems="center" testID={testID}>
          <SlideStrip
            ref={strip}
            slides={slides}
            width={width}
            slideWidth={width / itemsInView - peek}
            bottomPadding={space[4]}
            // Slides that fill the width would be cut off by it.
            startPadding={Math.min(space[4], peek)}
            enableSnap={enableSnap}
            onIndexChange={(index) => {
              setCurPage(index);
              onSnapToItem(index);
            }}
          />
          {!hidePagination && (
            <PaginationDots
              testID={`${testID}-pagination-dots`}
              maxPage={slides.length}
              curPage={curPage}
              displayDot={displayDot ?? slides.length}
              variant={variant}
              mb="5"
              justifyContent="center"
              onDotPress={(index) => {
                setCurPage(index);
                strip.current?.snapToItem(index);
              }}
              {..._paginationDotsContainer}
            />
          )}
        </Box>
      )}
    </Box>
  );
}

Carousel.Item = CarouselItem;
