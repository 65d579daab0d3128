/*
 * Draws a pressable tile from two panels, a picture above and a text with a forward icon below.
 * The kit supplies the tile's look, and the press state handed to its child function colours both
 * panels together, so they read as one card.
 */
import type { ComponentProps, ReactNode } from 'react';
import { TextChildren } from '@/kit/components/TextChildren';
import { Box, Center, Header, HStack, Pressable, VStack } from '../components';
import { addWithConfig } from '../config/withConfig';
import { Icon } from '../icons/Icon';
import { kit } from '../kit';
import { CardImage, type CardImageProps } from './cardParts';

/**
 * Children are left out because the tile fills its Pressable itself; header and content take their
 * place.
 */
export type MarketingCarouselItemProps = Omit<ComponentProps<typeof Pressable>, 'children'> &
  CardImageProps & { header?: string; content?: ReactNode };

/**
 * Shared by both panels, so that their edges continue one another.
 */
const border = { borderColor: 'token.border-color-default', borderWidth: 1 };

/**
 * Has no bottom border and rounds only the top corners. The zero must follow the spread, or the
 * shared width of 1 would win.
 */
const ImagePanel = Center.withConfig({ ...border, borderBottomWidth: 0, borderTopRadius: 12, pt: '3' });

/**
 * The counterpart of the panel above: no top border, rounded bottom corners. Its width also sets
 * how wide the tile's text can run.
 */
const TextPanel = HStack.withConfig({
  ...border,
  borderTopWidth: 0,
  borderBottomRadius: 12,
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'space-between',
  space: '2',
  pl: { base: 18, sm: '$8' },
  pr: { base: 23, sm: 34 },
  pb: { base: 27, sm: 31 },
  pt: '$3',
  width: { base: 253, sm: 276 },
});

/** A tile that leads somewhere. */
function PlainMarketingCarouselItem({
  header,
  content,
  image,
  imageUri,
  imageAlt,
  onPress,
  ...props
}: MarketingCarouselItemProps) {
  // onPress was taken out beforehand, so it does not pass through the look but goes straight to
  // the Pressable.
  const look = kit.useLookProps('MarketingCarouselItem', { ...props });
  // Press and focus tint both backgrounds, while hovering changes only the heading's colour. The
  // role stands after the look and so cannot be replaced by it.
  return (
    <Pressable {...look} accessibilityRole="button" onPress={onPress}>
      {(_, { isPressed, isFocused, isHovered }) => (
        <VStack rounded={12} flexGrow={1}>
          <ImagePanel bg={isPressed || isFocused ? 'blackOpacity.10' : 'transparent'}>
            <CardImage image={image} imageUri={imageUri} imageAlt={imageAlt} size={100} />
          </ImagePanel>
          <TextPanel bg={isPressed || isFocused ? 'token.background-focus' : 'white'}>
            <Box flexShrink={1}>
              <Header
                variant="headerThree"
                mb="$2"
                color={isHovered ? 'token.text-active' : 'token.text-default'}
              >
                {header}
              </Header>
              <TextChildren kit={kit} look={{ variant: 'copyTwo' }}>
                {content}
              </TextChildren>
            </Box>
            <Icon variant="forward" size="sm" />
          </TextPanel>
        </VStack>
      )}
    </Pressable>
  );
}

export const MarketingCarouselItem = addWithConfig(PlainMarketingCarouselItem);
