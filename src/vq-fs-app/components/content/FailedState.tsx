/*
 * Shows an error icon, a title, a message and a retry button, centred in the space available. It
 * keeps no state: the caller reloads in `onRetry` and reports progress through `isRetrying`.
 */
import { Icons, Text, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { CTAButton } from '../controls/CTAButton';
import { getTestID } from '../getTestID';

interface FailedStateProps {
  /**
   * Falls back to the general copy only when null or undefined, so an empty string leaves the
   * title blank; `message` works the same way.
   */
  title?: string;
  message?: string;
  /**
   * Called without arguments, so a loader with optional parameters doesn't receive the press
   * event.
   */
  onRetry: () => void;
  isRetrying?: boolean;
  testID?: string;
}

/** Stands in the place of what could not be loaded. */
export function FailedState({
  title,
  message,
  onRetry,
  isRetrying,
  testID = 'failed-state',
}: FailedStateProps) {
  const copy = getCopy().controls;
  return (
    <VStack
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      space="4"
      p="4.5"
      testID={getTestID(testID)}
    >
      <VStack alignItems="center" space="2" accessibilityRole="alert">
        <Icons.Error color="secondary_2" />
        <Text variant="headingS" textAlign="center">
          {title ?? copy.failedTitle}
        </Text>
        <Text color="secondary_1" textAlign="center">
          {message ?? copy.failedMessage}
        </Text>
      </VStack>
      <CTAButton
        variant="secondary"
        minWidth={160}
        label={copy.retry}
        isLoading={isRetrying}
        onPress={() => onRetry()}
      />
    </VStack>
  );
}
