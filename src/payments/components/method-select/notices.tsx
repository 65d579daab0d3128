/*
 * Draws the small notices that go with a payment method: a red badge that can be pressed, and a
 * line of warning text. Both use the same error icon, which is hidden from screen readers because
 * the words beside it carry the message.
 */
import { useIntl } from 'react-intl';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { Box, HStack, Icon, Pressable, Text, theme } from '@/universal-components';

const ErrorIcon = ({ color }: { color?: string }) => (
  <Icon variant="error" size={16} color={color} {...hiddenAccessibilityPlatformProps} />
);

/** Marks a card that must be stored again before it can pay. */
export function UnverifiedMethod({ onPress }: { onPress?: () => void }) {
  const { formatMessage } = useIntl();
  // Read once and given to both the icon and the text, so they stay the same red.
  const red = theme.token('text-error');
  return (
    <Pressable
      role="button"
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      minHeight={44}
      testID="unverified-method-badge"
    >
      <ErrorIcon color={red} />
      <Text fontSize="xs" fontWeight="bold" underline color={red} ml="1">
        {formatMessage({ id: 'unverified' })}
      </Text>
    </Pressable>
  );
}

/**
 * Without `iconFillColor` no colour is set from here. The text may shrink, so a long message wraps
 * beside the icon and isn't pushed past the edge.
 */
export const WarningMessage = ({ message, iconFillColor }: { message: string; iconFillColor?: string }) => (
  <HStack alignItems="flex-start" space="2">
    <Box testID="error-icon">
      <ErrorIcon color={iconFillColor} />
    </Box>
    <Text fontSize="xs" lineHeight={16} fontWeight="normal" textAlign="left" flexShrink={1}>
      {message}
    </Text>
  </HStack>
);
