import type { ComponentProps, ReactNode } from 'react';
import { Box, Header, HStack, Pressable, Text, VStack } from '../components';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';
import { CardImage, type CardImageProps, UnavailableAlert } from './cardParts';

interface FactsProps {
  price?: string;
  calories?: string;
  rewardsBadge?: ReactNode;
}

export type VerticalCarouselItemProps = Omit<ComponentProps<typeof Pressable>, 'children' | 'variant'> &
  CardImageProps &
  FactsProps & {
    header?: string;
    cta?: ReactNode;
    unavailable?: boolean;
    unavailableMessage?: string;
    /** "category" shows nothing but picture and heading. */
    variant?: 'category';
  };

const WIDTH = { base: 126, sm: 203 };
const Fact = Text.withConfig({ variant: 'copyTwo', fontSize: { base: 12, sm: 14 } });

const Facts = ({ price, calories, rewardsBadge }: FactsProps) => (
  <VStack alignItems="center" space="2" pb="3">
    <HStack space="2">
      {price ? <Fact fontWeight={700}>{price}</Fact> : null}
      {calories ? <Fact>{calories}</Fact> : null}
    </HStack>
    {rewardsBadge}
  </VStack>
);

/** A picture over a heading, with price, calories and a call to action. */
function PlainVerticalCarouselItem({
  header,
  image,
  imageUri,
  imageAlt,
  price,
  calories,
  rewardsBadge,
  cta,
  onPress,
  unavailable = false,
  unavailableMessage,
  ...props
}: VerticalCarouselItemProps) {
  const [frame, others] = kit.useStyleProps(kit.useLookProps('VerticalCarouselItem', { ...props }));
  const isCategory = props.variant === 'category';
  const highlight = { bg: 'token.background-focus' };
  const footer = unavailable ? (
    <UnavailableAlert message={unavailableMessage} width={{ base: 150, sm: 229 }} maxWidth="full" />
  ) : (
    <Facts price={price} calories={calories} rewardsBadge={rewardsBadge} />
  );
  return (
    <Box flexGrow={1} mr="$4" style={frame}>
      <Pressable
        {...others}
        accessibilityRole="button"
        onPress={onPress}
        flexGrow={1}
        justifyContent="space-between"
        rounded={12}
        _focus={highlight}
        _pressed={onPress && !unavailable ? highlight : undefined}
      >
        {(_, { isHovered }) => (
          <>
            <VStack alignItems="center" pt="3" space="2">
              <CardImage
                image={image}
                imageUri={imageUri}
                imageAlt={imageAlt}
                width={WIDTH}
                height={{ base: 100, sm: 160 }}
              />
              <Header
                variant="headerThree"
                width={WIDTH}
                textAlign="center"
                mb={isCategory ? '$5' : '$2'}
                color={isHovered ? 'token.text-active' : 'token.text-default'}
              >
                {header}
              </Header>
            </VStack>
            {!isCategory && footer}
          </>
        )}
      </Pressable>
      {/* A button inside another can't be reached by screen readers. */}
      {cta && !isCategory && !unavailable ? (
        <Box alignItems="center" pb="3">
          {cta}
        </Box>
      ) : null}
    </Box>
  );
}

export const VerticalCarouselItem = addWithConfig(PlainVerticalCarouselItem);
