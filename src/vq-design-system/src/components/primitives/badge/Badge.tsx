/*
 * Draws a badge: a bare dot, or a circle or pill with text. The look comes from the theme through
 * useLookProps; its _text part goes to the label and the rest to the box, where it can replace the
 * default shape.
 */
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';
import type { LookProps } from '@/kit/theme/theme';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { Box } from '../layout/Box';
import { Text } from '../text/Text';

export type BadgeProps = Omit<ComponentProps<typeof Box>, 'children' | 'size'> & {
  /** "small" is a dot without text. */
  size?: 'small' | 'medium' | 'large';
  children?: string | number;
  disableSkeleton?: boolean;
};

export function Badge({ children = '', disableSkeleton = false, testID = 'badge', ...props }: BadgeProps) {
  const { _text, ...look } = kit.useLookProps('Badge', props);
  // A loading badge keeps its text at opacity 0, so that it stays as wide as the real one.
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  // Converted first, so that a count of 0 is still drawn as "0".
  const text = String(children);
  const hasLabel = props.size === 'medium' || props.size === 'large';
  // One character fits a circle: "7" stays round, while "12" gets side padding and a smaller
  // radius.
  const isPill = hasLabel && text.length > 1;
  return (
    <Box
      borderRadius={isPill ? 'md' : 'full'}
      px={isPill ? '1' : 0}
      {...look}
      {...(isLoading && { backgroundColor: 'surface_4' })}
      testID={testID}
    >
      {hasLabel && (
        <Text
          {...(_text as LookProps)}
          disableSkeleton
          maxFontSizeMultiplier={1.2}
          opacity={isLoading ? '0' : '1'}
          pr={Platform.OS === 'android' && text.length === 1 ? '0.5px' : 0}
          testID={`${testID}-text`}
        >
          {text}
        </Text>
      )}
    </Box>
  );
}
