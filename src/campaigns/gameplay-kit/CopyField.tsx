/*
 * Shows a value in a read-only field with a button beside it that calls `onCopy`. The component
 * doesn't touch the clipboard itself.
 */
import { useIntl } from 'react-intl';
import Styles from '@/ui/legacy-styles/styles';
import { Box, HStack, Input } from '@/universal-components';
import { GameplayButton } from './buttons';

interface CopyFieldProps {
  /** For screen readers. */
  label: string;
  value: string;
  /**
   * Gets no value passed, so the caller has to copy the same text that it gives as `value`, and to
   * handle a failure.
   */
  onCopy: () => void;
  buttonTestID?: string;
}

export function CopyField({ label, value, onCopy, buttonTestID }: CopyFieldProps) {
  const { formatMessage } = useIntl();
  return (
    <HStack width="full" space="2" alignItems="center">
      <Box flex={1} bg={Styles.color.white} borderRadius={8} overflow="hidden">
        <Input isReadOnly value={value} accessibilityLabel={label} borderWidth={0} />
      </Box>
      <GameplayButton width="auto" testID={buttonTestID} onPress={onCopy}>
        {formatMessage({ id: 'copy' })}
      </GameplayButton>
    </HStack>
  );
}
