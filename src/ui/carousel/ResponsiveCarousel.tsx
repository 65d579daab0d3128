import { useEffect, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { type RenderSlide, SnapCarousel, type SnapCarouselHandle } from '@/kit/carousel/SnapCarousel';
import { useColor } from '@/kit/kitCore';
import { Box } from '@/universal-components';
import { kit } from '@/universal-components/kit';
import { useIsMobileBp } from '../breakpoints/breakpoints';
import Styles from '../legacy-styles/styles';
import { ItemWidth } from './itemWidth';
import { ResponsiveCarouselSkeletonItem } from './ResponsiveCarouselSkeletonItem';

export interface ResponsiveCarouselProps<Item> {
  /** Skeleton cards stand in while there is none. */
  data?: readonly Item[] | null;
  renderItem?: RenderSlide<Item>;
  keyExtractor?: (item: Item, index: number) => string;
  itemWidth?: number;
  bgColor?: string;
  centerCards?: boolean;
  loop?: boolean;
  inactiveSlideOpacity?: number;
  inactiveSlideScale?: number;
  /** Drives the carousel to a card. */
  activeItemIndex?: number;
  isLoading?: boolean;
  /** Told the index of each card at which the carousel settles. */
  snapOnItem?: (index: number) => void;
}

const PLACEHOLDERS: readonly unknown[] = Array.from({ length: 5 });
const PADDING = 16;
const MAX_WIDTH = 1050;

const Container = Box.withConfig({ width: 'full', maxWidth: MAX_WIDTH, alignItems: 'center' });

const renderSkeleton = () => <ResponsiveCarouselSkeletonItem />;

/** One card for each item, the neighbours of the active one dimmed and shrunk. */
export function ResponsiveCarousel<Item>({
  data,
  renderItem = renderSkeleton,
  keyExtractor,
  itemWidth,
  bgColor = Styles.color.white,
  centerCards = false,
  loop = true,
  inactiveSlideOpacity = 0.7,
  inactiveSlideScale = 0.9,
  activeItemIndex,
  isLoading = false,
  snapOnItem,
}: ResponsiveCarouselProps<Item>) {
  const carousel = useRef<SnapCarouselHandle>(null);
  // Until it is measured. Without a width the cards would first show as a thin line.
  const windowWidth = useWindowDimensions().width;
  const [width, setWidth] = useState(Math.min(windowWidth, MAX_WIDTH));
  const isMobile = useIsMobileBp();
  const backgroundColor = useColor(kit, bgColor);
  const items = data && !(isLoading && data.length === 0) ? data : undefined;
  const count = data?.length ?? 0;

  // biome-ignore lint/correctness/useExhaustiveDependencies: other data begins at its first card
  useEffect(() => {
    if (!isMobile) carousel.current?.snapToItem(0);
  }, [data, isMobile]);

  const appliedIndex = useRef(activeItemIndex ?? 0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another alignment moves the active card
  useEffect(() => {
    if (activeItemIndex === undefined) return;
    const leavesLastCard = appliedIndex.current === count - 1 && activeItemIndex !== count - 1;
    // Moves on from the last card to the repeated first one instead of scrolling all the way back.
    if (loop && leavesLastCard && count > 2) carousel.current?.snapToNext();
    else carousel.current?.snapToItem(activeItemIndex);
    appliedIndex.current = activeItemIndex;
  }, [activeItemIndex, centerCards, count, loop]);

  return (
    <Container
      testID="responsive-carousel"
      // A covered screen has no width; it comes back as it was.
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setWidth(layout.width)}
    >
      <SnapCarousel
        ref={carousel}
        data={items ?? (PLACEHOLDERS as readonly Item[])}
        renderItem={items && !isLoading ? renderItem : renderSkeleton}
        keyExtractor={items ? keyExtractor : undefined}
        sliderWidth={width}
        itemWidth={itemWidth || ItemWidth.VERTICAL_CAROUSEL_ITEM_MOBILE}
        alignment={centerCards ? 'center' : 'start'}
        inset={PADDING}
        loop={loop}
        inactiveSlideOpacity={inactiveSlideOpacity}
        inactiveSlideScale={inactiveSlideScale}
        onSnapToItem={snapOnItem}
        style={{ backgroundColor, paddingVertical: PADDING }}
        slideStyle={{ justifyContent: 'center' }}
      />
    </Container>
  );
}
