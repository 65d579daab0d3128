import type { ComponentProps } from 'react';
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
  const isWithin = characterCount <= characterLimit;
  return (
    <Box {...boxProps}>
      <Text
        variant="bodyS"
        color={isWithin ? 'secondary' : 'primary'}
        accessibilityLabel={`You have ${characterCount} characters out of the ${characterLimit} character limit `}
        disableSkeleton={disableSkeleton}
        testID={testID}
      >
        {isWithin ? `${characterCount}/${characterLimit}` : characterLimit - characterCount}
      </Text>
    </Box>
  );
}
