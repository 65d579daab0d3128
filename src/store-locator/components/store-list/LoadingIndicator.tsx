/*
 * Centres a loading animation in the free space and gives it the caller's label for screen
 * readers.
 */
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { Center } from '@/universal-components';

export const LoadingIndicator = ({ ariaLabel }: { ariaLabel: string }) => (
  <Center width="full" flex={1} mt="$12" testID="store-locator-loading">
    <LoadingAnimation accessibilityLabel={ariaLabel} />
  </Center>
);
