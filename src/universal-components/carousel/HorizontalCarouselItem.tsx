/*
 * Lays out a card with a picture on one side and a heading, up to two lines of items and a call to
 * action on the other. One flag, unavailable, changes the whole card: the items and the call to
 * action give way to an alert below, and the spacing follows.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { Box, Header, HStack, Text, VStack } from '../components';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';
import { CardImage, type CardImageProps, UnavailableAlert } from './cardParts';

export type HorizontalCarouselItemProps = Omit<ComponentProps<typeof Box>, 'children'> &
  CardImageProps & {
    /**
     * Cut off after two lines.
     */
    header?: string;
    /** Distinct texts, of which the first two are shown. */
    items?: readonly string[];
    /**
     * Not drawn while the card is unavailable.
     */
    cta?: ReactNode;
    unavailable?: boolean;
    /**
     * Has an effect only together with unavailable.
     */
    unavailableMessage?: string;
  };

const SHOWN_ITEMS = 2;

/**
 * Each text is also its line's React key, so two equal texts among the first two would clash.
 */
function ItemLines({ items }: { items: readonly string[] }) {
  const { formatMessage } = useIntl();
  // Five items show two lines and a third that counts 3 more. With two items or fewer the count is
  // zero or below, and that line is left out.
  const count = items.length - SHOWN_ITEMS;
  return (
    <>
      {items.slice(0, SHOWN_ITEMS).map((item) => (
        <Text key={item} variant="copyTwo" noOfLines={1}>
          {item}
        </Text>
      ))}
      {count > 0 && <Text variant="copyTwo">{formatMessage({ id: 'furtherItems' }, { count })}</Text>}
    </>
  );
}

/** A picture beside a heading, a short list and a call to action. */
function PlainHorizontalCarouselItem({
  header,
  image,
  imageUri,
  imageAlt,
  items,
  cta,
  unavailable = false,
  unavailableMessage,
  ...props
}: HorizontalCarouselItemProps) {
  // The kit gets unavailable as well, so the theme can style such a card differently.
  const look = kit.useLookProps('HorizontalCarouselItem', { unavailable, ...props });
  // An empty items array still counts as present: it adds no lines, yet takes the smaller top
  // padding.
  return (
    // A browser's "menu" may hold nothing but commands.
    <Box {...look} accessibilityRole="menu" _web={{ role: 'group' }} mr="$4">
      <HStack alignItems="center" space="3" px="3" pt="2" flexShrink={1}>
        <CardImage image={image} imageUri={imageUri} imageAlt={imageAlt} size={{ base: 70, sm: 100 }} />
        <VStack
          justifyContent="space-between"
          flexGrow={1}
          flexShrink={1}
          pb={5}
          pt={items && !unavailable ? '$0' : '$6'}
          minHeight={unavailable ? undefined : { base: 132, sm: 154 }}
        >
          <Box>
            <Header variant="headerThree" noOfLines={2} mb="$2">
              {header}
            </Header>
            {items && !unavailable && <ItemLines items={items} />}
          </Box>
          {!unavailable && cta}
        </VStack>
      </HStack>
      {unavailable && <UnavailableAlert message={unavailableMessage} />}
    </Box>
  );
}

export const HorizontalCarouselItem = addWithConfig(PlainHorizontalCarouselItem);
