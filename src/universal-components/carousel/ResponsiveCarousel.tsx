/*
 * Shows items in a snapping carousel under an optional heading with a link, and stands in skeleton
 * cards while there is nothing to show. The box measures itself on layout and passes its width to
 * the carousel, which needs it in pixels. Which data, which renderer and which keys are used is
 * settled from data and isLoading together. On the web it renders nothing.
 */
import { type ComponentProps, useState } from 'react';
import { isWebPlatform } from '@/core/config/environment';
import { type RenderSlide, SnapCarousel } from '@/kit/carousel/SnapCarousel';
import { Box, Header, HStack, Pressable, Text } from '../components';
import { addWithConfig } from '../config/withConfig';
import { Icon } from '../icons/Icon';
import { CarouselSkeletonItem } from './CarouselSkeletonItem';

interface HeadingProps {
  header?: string;
  /**
   * Shown only if linkAction is given too.
   */
  linkText?: string;
  linkAction?: () => void;
}

export type ResponsiveCarouselProps<Item> = Omit<ComponentProps<typeof Box>, 'children'> &
  HeadingProps & {
    data?: readonly Item[];
    /** Without `data` it is given five empty items. */
    renderItem?: RenderSlide<Item>;
    keyExtractor?: (item: Item, index: number) => string;
    /**
     * Zero or nothing means 164.
     */
    itemWidth?: number;
    noBGColor?: boolean;
    /**
     * Draws skeletons in place of the items, as many as data holds, or five if it is empty.
     */
    isLoading?: boolean;
    /**
     * Also steps in when there is no renderItem.
     */
    customSkeletonItem?: RenderSlide<Item>;
  };

/**
 * Five undefined entries: enough for the carousel to have slides, with nothing in them to read.
 */
const PLACEHOLDERS: readonly unknown[] = Array.from({ length: 5 });

const renderSkeleton = () => <CarouselSkeletonItem />;

const Heading = ({ header, linkText, linkAction }: HeadingProps) => (
  <HStack mr="$4" justifyContent="space-between" alignItems="baseline">
    <Header variant="headerOne" flexShrink={1} accessibilityLabel={header} accessibilityHint="Carousel title">
      {header}
    </Header>
    {linkText && linkAction ? (
      <Pressable accessibilityRole="link" flexDirection="row" onPress={linkAction}>
        <Text mr="$2">{linkText}</Text>
        <Icon variant="forward" size="$5" aria-hidden />
      </Pressable>
    ) : null}
  </HStack>
);

/** Cards side by side under a heading. It begins at the first. */
function PlainResponsiveCarousel<Item>({
  header,
  linkText,
  linkAction,
  data,
  renderItem,
  keyExtractor,
  itemWidth,
  noBGColor = false,
  isLoading = false,
  customSkeletonItem = renderSkeleton,
  ...props
}: ResponsiveCarouselProps<Item>) {
  // A width of 1 stands in until the first layout reports the real one.
  const [sliderWidth, setSliderWidth] = useState(1);
  // Must stay below the useState call, since hooks have to run in every render.
  if (isWebPlatform()) return null;
  // An empty array counts as items once loading is over, so the carousel is then empty and not
  // filled with skeletons. Without items keyExtractor is withheld, because it would be handed
  // undefined.
  const hasItems = data !== undefined && !(isLoading && data.length === 0);
  return (
    <Box
      bg={noBGColor ? 'transparent' : 'token.background-pattern'}
      width="full"
      maxWidth="1050px"
      mx="auto"
      py="$6"
      mb="$5"
      pl="$4"
      // The carousel is as wide as this box, so with the padding it is wider than the content area.
      overflow="hidden"
      {...props}
      onLayout={(event) => {
        // This handler follows the spread of props and would hide a caller's onLayout, so it calls
        // that one itself.
        setSliderWidth(event.nativeEvent.layout.width);
        props.onLayout?.(event);
      }}
    >
      {header ? <Heading header={header} linkText={linkText} linkAction={linkAction} /> : null}
      <SnapCarousel
        data={hasItems ? data : (PLACEHOLDERS as readonly Item[])}
        renderItem={isLoading ? customSkeletonItem : (renderItem ?? customSkeletonItem)}
        keyExtractor={hasItems ? keyExtractor : undefined}
        sliderWidth={sliderWidth}
        itemWidth={itemWidth || 164}
        alignment="start"
        inactiveSlideScale={1}
        inactiveSlideOpacity={0.7}
      />
    </Box>
  );
}

export const ResponsiveCarousel = addWithConfig(PlainResponsiveCarousel);
