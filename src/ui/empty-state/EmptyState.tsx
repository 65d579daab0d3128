/*
 * Stacks a picture, a heading, a subheading and up to two buttons in a centred column. It keeps no
 * state, and presses go straight to the parent's handlers.
 */
import { Button } from '@/vq-design-system/src/components/primitives/button/Button';
import { VStack } from '@/vq-design-system/src/components/primitives/layout/layout';
import { Text } from '@/vq-design-system/src/components/primitives/text/Text';
import { EmptyCup } from './EmptyCup';

/** Two buttons with short labels come out equally wide. */
const BUTTON_WIDTH = 200;

/**
 * The label alone decides whether a button is drawn: an action without a label shows nothing, and
 * a label without an action shows a button with no handler.
 */
interface EmptyStateProps {
  heading: string;
  subheading: string;
  primaryButtonLabel?: string;
  primaryButtonAction?: () => void;
  secondaryButtonLabel?: string;
  secondaryButtonAction?: () => void;
}

/** Says why there is nothing to see, and what to do next. */
export function EmptyState({
  heading,
  subheading,
  primaryButtonLabel,
  primaryButtonAction,
  secondaryButtonLabel,
  secondaryButtonAction,
}: EmptyStateProps) {
  // The heading doubles as the picture's accessibility label. The button width is a minimum, so a
  // long label can still widen its button.
  return (
    <VStack space="4" px="4.5" py="4" alignItems="center">
      <EmptyCup alt={heading} />
      <Text variant="headingMd" textAlign="center" accessibilityRole="header">
        {heading}
      </Text>
      <Text variant="bodyMd" color="secondary_1" textAlign="center">
        {subheading}
      </Text>
      {primaryButtonLabel && (
        <Button variant="primary" minWidth={BUTTON_WIDTH} onPress={primaryButtonAction}>
          {primaryButtonLabel}
        </Button>
      )}
      {secondaryButtonLabel && (
        <Button variant="secondary" minWidth={BUTTON_WIDTH} onPress={secondaryButtonAction}>
          {secondaryButtonLabel}
        </Button>
      )}
    </VStack>
  );
}
