/*
 * Draws one offer as a card built from up to three stacked parts: a strip with the applied badge
 * and a remove button, the pressable row itself, and an alert for an unavailable offer.
 * `showsApplied` is worked out once and steers both the strip and the row, which gives up its top
 * padding and rounded top corners when the strip sits above it, so that the two read as one
 * surface. The row's render function receives `isHovered` and uses it to recolour the header.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Badge } from '../badge/Badge';
import { Button } from '../button/Button';
import { CardImage, type CardImageProps, UnavailableAlert } from '../carousel/cardParts';
import { Box, Header, HStack, Pressable, VStack } from '../components';
import { addWithConfig } from '../config/withConfig';

/**
 * `children` is left out because the row builds its own content. Props not named in the component
 * land on the `Pressable` after its own settings, so a caller can override padding, corners or
 * `_focus`.
 */
export type OfferListItemProps = Omit<ComponentProps<typeof Pressable>, 'children'> &
  CardImageProps & {
    /**
     * Also serves as the row's `dd-action-name`. On screen it is cut off with an ellipsis after
     * two lines.
     */
    header: string;
    /**
     * Placed as it is between the header and the badges, so plain text has to come wrapped in a
     * text component.
     */
    description?: ReactNode;
    offerApplied?: boolean;
    /** With these three an applied offer says so, and can be removed. */
    offerText?: string;
    removeOfferText?: string;
    /**
     * Called without arguments, since the button wraps it and keeps the press event back.
     */
    handleRemove?: () => void;
    promoCodeLabel?: string;
    serviceModeText?: string;
    /** A variant of `Badge`. */
    serviceModeStyle?: string;
    /**
     * Brings up the alert only while `offerApplied` is false. The row keeps its `onPress` either
     * way.
     */
    unavailable?: boolean;
    unavailableMessage?: string;
  };

const PADDING = { base: '$3', sm: '$4' };
const highlight = { bg: 'token.background-focus' };

/** One offer in a list. */
function PlainOfferListItem({
  header,
  description,
  image,
  imageUri,
  imageAlt,
  onPress,
  offerApplied = false,
  offerText,
  removeOfferText,
  handleRemove,
  promoCodeLabel,
  serviceModeText,
  serviceModeStyle = 'default-solid',
  unavailable = false,
  unavailableMessage,
  ...props
}: OfferListItemProps) {
  // All four are needed, as a strip without its text or its action would be of no use. `Boolean`
  // matters because the chain can end in an empty string: with `offerText` set to '' the JSX would
  // otherwise get '' as a child of a `Box`, and React Native accepts strings only inside text.
  const showsApplied = Boolean(offerApplied && offerText && handleRemove && removeOfferText);
  return (
    <Box
      mb="$2.5"
      width={{ base: 'full', sm: 382 }}
      bg="token.background-pattern"
      rounded={10}
      borderWidth={offerApplied ? 2 : 0}
      borderColor="token.border-color-offer-applied"
    >
      {/* Above the row's own button: one inside another can't be reached by screen readers. */}
      {showsApplied && (
        <Box px={PADDING} pt="$1">
          <HStack justifyContent="space-between" alignItems="center" pl="$2" mb="$2">
            <Badge variant="default-subtle" iconName="checkFill" alignSelf="center">
              {offerText}
            </Badge>
            <Button variant="ghost" size="md" onPress={() => handleRemove?.()}>
              {removeOfferText}
            </Button>
          </HStack>
        </Box>
      )}
      <Pressable
        accessibilityRole="button"
        dd-action-name={header}
        onPress={onPress}
        flexDirection="row"
        p={PADDING}
        pt={showsApplied ? 0 : '$3'}
        borderTopRadius={showsApplied ? 0 : 10}
        borderBottomRadius={unavailable ? 0 : 10}
        _focus={highlight}
        _pressed={onPress ? highlight : undefined}
        {...props}
      >
        {(_, { isHovered }) => (
          <>
            <CardImage
              image={image}
              imageUri={imageUri}
              imageAlt={imageAlt}
              size={{ base: '$24', sm: 112 }}
            />
            <VStack flexShrink={1} ml="$3" space="1" alignItems="flex-start" justifyContent="center">
              <Header
                variant="headerThree"
                mb={0}
                color={isHovered ? 'token.text-active' : 'token.text-default'}
                noOfLines={2}
                ellipsizeMode="tail"
              >
                {header}
              </Header>
              {description}
              <HStack flexWrap="wrap" alignItems="center" rowGap="1">
                {promoCodeLabel ? (
                  <Badge variant="default-outline" iconName="offer" mr="$2">
                    {promoCodeLabel}
                  </Badge>
                ) : null}
                {serviceModeText ? <Badge variant={serviceModeStyle}>{serviceModeText}</Badge> : null}
              </HStack>
            </VStack>
          </>
        )}
      </Pressable>
      {unavailable && !offerApplied && (
        <UnavailableAlert message={unavailableMessage} borderBottomRadius={10} />
      )}
    </Box>
  );
}

export const OfferListItem = addWithConfig(PlainOfferListItem);
