/*
 * Draws skeleton shapes to show while content loads. The card and list forms wrap their shapes in
 * `Placeholder`, which makes them a single accessible element with a progress role and the loading
 * label, so a screen reader doesn't step through the bars. The list form builds on `Section`, so
 * its rows get the same card and dividing lines as real ones.
 */
import type { PropsWithChildren } from 'react';
import { Box, Card, HStack, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { getTestID } from '../getTestID';
import { Section } from './Section';

export const Bar = ({ width, height = 14 }: { width: number | string; height?: number }) => (
  <Box width={width} height={height} borderRadius="xs" backgroundColor="skeleton" />
);

/** Is read out as one thing that is loading. */
export const Placeholder = ({ testID = 'placeholder', children }: PropsWithChildren<{ testID?: string }>) => (
  <Box
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={getCopy().controls.loading}
    testID={getTestID(testID)}
  >
    {children}
  </Box>
);

/**
 * The bars keep their heights of 14 and 24 whatever `height` is; in a card too low for them the
 * rest is cut off.
 */
export const CardPlaceholder = ({ height = 120, testID }: { height?: number; testID?: string }) => (
  <Placeholder testID={testID}>
    <Card height={height} p="20" rowGap="3" overflow="hidden">
      <Bar width="45%" />
      <Bar width="65%" height={24} />
    </Card>
  </Placeholder>
);

/** In the shape of a `Section` of `ListRow`s. */
export const ListPlaceholder = ({ rows = 4, testID }: { rows?: number; testID?: string }) => (
  <Placeholder testID={testID}>
    <Section>
      {[...Array(rows).keys()].map((row) => (
        <HStack key={row} height={68} space="3" alignItems="center">
          <Box width={40} height={40} borderRadius="full" backgroundColor="skeleton" />
          <VStack flex={1} space="2">
            <Bar width={row % 2 ? '50%' : '70%'} />
            <Bar width="35%" height={10} />
          </VStack>
          <Bar width={56} />
        </HStack>
      ))}
    </Section>
  </Placeholder>
);
