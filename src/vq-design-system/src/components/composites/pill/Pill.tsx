/*
 * Draws a rounded label with optional sections on both sides. The theme turns variant, size and
 * the other props into one look, whose text part goes to the words and whose rest goes to the box.
 * While loading, the pill becomes a plain block, except for the understated one, which keeps its
 * background.
 */
import type { ComponentProps, ReactNode } from 'react';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { Box } from '../../primitives/layout/Box';
import type { TextProps } from '../../primitives/text/Text';
import { Words } from '../words/Words';
import type { PillOverride } from './pillOverride';

type BoxProps = ComponentProps<typeof Box>;

export type PillProps = Omit<BoxProps, 'variant' | 'size'> & {
  /**
   * Taken from the theme entry's keys, so a variant added there is accepted here too.
   */
  variant?: keyof typeof PillOverride.variants;
  size?: keyof typeof PillOverride.sizes;
  leftSection?: ReactNode;
  rightSection?: ReactNode;
  /** The text whose extent the placeholder takes, in place of the label's. */
  loadingText?: string;
  /**
   * Keeps the pill's real look while the area around it is loading.
   */
  disableSkeleton?: boolean;
};

export function Pill({
  children,
  leftSection,
  rightSection,
  loadingText,
  disableSkeleton = false,
  testID = 'pill',
  ...props
}: PillProps) {
  // The hook stands first so that it runs in every render, whatever disableSkeleton says.
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const { _text, ...look } = kit.useLookProps('Pill', props) as BoxProps & { _text?: TextProps };
  // The block colour is spread after the look and so wins over the variant's colour and over one
  // passed as a prop.
  const isBlock = isLoading && props.variant !== 'understated';
  return (
    <Box {...look} {...(isBlock && { backgroundColor: 'surface_4' })} testID={testID}>
      {leftSection && (
        <Box testID={`${testID}-left-section`} alignItems="center" justifyContent="center" mr="1">
          {leftSection}
        </Box>
      )}
      <Box flexGrow={2} flexShrink={1} alignItems="center" justifyContent="center">
        <Words
          testID={`${testID}-content-text`}
          textAlign="center"
          {..._text}
          disableSkeleton={disableSkeleton}
          loadingText={loadingText}
        >
          {children}
        </Words>
      </Box>
      {rightSection && (
        <Box testID={`${testID}-right-section`} alignItems="center" justifyContent="center" ml="1">
          {rightSection}
        </Box>
      )}
    </Box>
  );
}
