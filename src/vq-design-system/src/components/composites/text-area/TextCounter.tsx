/*
 * Shows how many characters a text has against its limit, and changes to the overshoot alone once
 * the limit is passed. It only displays: nothing here stops the text from growing.
 */
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { Box } from '../../primitives/layout/Box';
import { Text } from '../../primitives/text/Text';

interface TextCounterProps {
  characterLimit: number;
  characterCount: number;
  testID?: string;
  boxProps?: ComponentProps<typeof Box>;
  disableSkeleton?: boolean;
}

/** How much of a text's limit is used; beyond it, by how much. */
export function TextCounter({
  characterLimit,
  characterCount,
  testID = 'textCounter',
  boxProps,
  disableSkeleton,
}: TextCounterProps) {
  const { formatMessage } = useIntl();
  // Reaching the limit is still within it: 150 of 150 reads "150/150", while 153 reads "-3" in the
  // other colour.
  const isWithin = characterCount <= characterLimit;
  // Screen readers get the count and the limit in both cases, not the bare negative number.
  return (
    <Box {...boxProps}>
      <Text
        variant="bodyS"
        color={isWithin ? 'secondary' : 'primary'}
        accessibilityLabel={formatMessage(
          { id: 'characterCount' },
          { count: characterCount, limit: characterLimit },
        )}
        disableSkeleton={disableSkeleton}
        testID={testID}
      >
        {isWithin ? `${characterCount}/${characterLimit}` : characterLimit - characterCount}
      </Text>
    </Box>
  );
}
