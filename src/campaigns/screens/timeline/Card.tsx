/*
 * Draws one timeline entry as a row: a picture, a line with date and heading, the description and,
 * if there is a text for it, a button. It holds no state and decides nothing about a press; the
 * whole card goes back to the parent.
 */
import Styles from '@/ui/legacy-styles/styles';
import Picture from '@/ui/picture/Picture';
import { Box, HStack, Text } from '@/universal-components';
import { Button } from '@/vq-design-system/src';
import { displayFont } from '../../gameplay-kit/parts';
import { describeCard, type TimelineCard } from '../../model/timelineCards';
import { CARD_HEIGHT, TIMELINE_CARD_MIN_WIDTH } from './timelineParts';

interface CardProps {
  data: TimelineCard;
  /**
   * Gets the full card, since the parent chooses the action from its fields.
   */
  handleCardPress: (card: TimelineCard) => void;
}

export function Card({ data, handleCardPress }: CardProps) {
  const { createdAt, image, buttonText } = data;
  // Worked out once for three uses: the body text, the picture's alternative text when it has none
  // of its own, and the button's label. With "Get it" and "You won" a screen reader hears "Get it,
  // You won", which tells apart cards whose buttons read the same.
  const description = describeCard(data);
  return (
    <HStack
      testID="lltw-card"
      minHeight={`${CARD_HEIGHT}px`}
      minWidth={TIMELINE_CARD_MIN_WIDTH}
      maxWidth="full"
      p="3"
      space="2"
      alignItems="center"
      borderRadius={16}
      bg={Styles.color.white}
      shadow={1}
    >
      <Box size="12">
        <Picture
          image={image}
          alt={data.imageDescription ?? description}
          width="12"
          height="12"
          resolutionMultiplier={2}
        />
      </Box>
      <Box flex={1}>
        <HStack flexWrap="wrap" alignItems="center">
          {createdAt !== '' && (
            <Text {...displayFont} fontSize="xs">
              {createdAt}
            </Text>
          )}
          <Text fontSize="xs" aria-hidden>
            {' | '}
          </Text>
          <Text bold fontSize="xs" textTransform="uppercase" color={data.headerColor} numberOfLines={1}>
            {data.header}
          </Text>
        </HStack>
        <Text fontSize="md">{description}</Text>
      </Box>
      {buttonText && (
        <Button
          testID="lltw-card-button"
          variant="secondary"
          size="small"
          accessibilityLabel={`${buttonText}, ${description}`}
          isDisabled={data.disabled}
          onPress={() => handleCardPress(data)}
        >
          {buttonText}
        </Button>
      )}
    </HStack>
  );
}
