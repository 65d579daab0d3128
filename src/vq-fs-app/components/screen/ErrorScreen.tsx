/*
 * Draws a screen without scrolling whose centred text is the copy's general message, then a line
 * break, then the `message` route parameter exactly as the navigating code passed it.
 */
import { Text } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { getTestID } from '../getTestID';
import { BaseScreen } from './BaseScreen';

export function ErrorScreen() {
  const { message } = useFsParams('ErrorScreen');
  const copy = getCopy().errorScreen;
  return (
    <BaseScreen
      title={copy.title}
      shouldScroll={false}
      paddingX="4"
      rightSlotDefaultClose={false}
      testID={getTestID('Error Screen')}
    >
      <Text variant="bodyMd" textAlign="center">{`${copy.message}\n${message}`}</Text>
    </BaseScreen>
  );
}
