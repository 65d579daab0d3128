import type { ComponentProps } from 'react';
import { Box, Text } from '@/vq-design-system/src';
import { FakeSearch as SearchLook } from '@/vq-design-system/src/components/composites/dropdown/FakeSearch';

type FakeSearchProps = ComponentProps<typeof SearchLook> & { errorText?: string };

/** Lies over the field that is typed into, which also gets the touches and the screen readers. */
export const FakeSearch = ({ errorText, ...look }: FakeSearchProps) => (
  <>
    <Box position="absolute" top={0} left={0} right={0} pointerEvents="none" aria-hidden>
      <SearchLook {...look} />
    </Box>
    {look.isInvalid && (
      <Text variant="bodyS" color="error" px="4" mt="1" accessibilityRole="alert">
        {errorText}
      </Text>
    )}
  </>
);
