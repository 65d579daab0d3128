/*
 * Draws one toast as an alert inside a pressable that covers it whole, so a press anywhere on it
 * calls `onClose`. It keeps no state and doesn't hide itself: whoever renders it must take it
 * away.
 */
import { useIntl } from 'react-intl';
import type { AlertStatus } from '@/kit/components/Alert';
import { Alert, HStack, Pressable, Text } from '../components';
import { kit } from '../kit';

interface ToastTemplateProps {
  /**
   * Drawn on the alert and also given as its accessibility label.
   */
  text: string;
  /**
   * Left out, the toast has no icon.
   */
  status?: AlertStatus;
  onClose: () => void;
}

/** A toast, which goes when it is pressed. */
export const ToastTemplate = ({ text, status, onClose }: ToastTemplateProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityHint={useIntl().formatMessage({ id: 'closeAlert' })}
    width="full"
    px="3"
    onPress={onClose}
  >
    <Alert
      variant="black"
      status={status}
      maxWidth="full"
      alignSelf="center"
      flexDirection="row"
      accessibilityLiveRegion="polite"
      accessibilityLabel={text}
      accessibilityHint=""
      mx={0}
      mb={0}
    >
      <HStack space="2" flexGrow={1} flexShrink={1} alignItems="center">
        {status && <kit.Alert.Icon />}
        <Text fontSize="md" fontWeight="medium" color="white" flexShrink={1}>
          {text}
        </Text>
      </HStack>
    </Alert>
  </Pressable>
);
