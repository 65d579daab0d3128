/*
 * Draws a one-line label with an optional icon on either side, styled by the 'Chip' look. In a
 * loading area the background turns to the placeholder's colour, and `disableSkeleton` is handed
 * down so that text and icons follow the same choice.
 */
import type { ComponentProps } from 'react';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import type { LineIconProps } from '../../icons/createLineIcon';
import { type IconKey, Icons } from '../../icons/icons';
import { HStack } from '../../primitives/layout/layout';
import { Text, type TextProps } from '../../primitives/text/Text';
import type { ChipOverride } from './chipOverride';

export type ChipProps = Omit<ComponentProps<typeof HStack>, 'variant' | 'children'> & {
  variant?: keyof typeof ChipOverride.variants;
  /**
   * A plain string, because it also serves as `loadingText` when none is given.
   */
  children?: string;
  leftIcon?: IconKey;
  rightIcon?: IconKey;
  /** The text whose width the placeholder takes, in place of the label's. */
  loadingText?: string;
  disableSkeleton?: boolean;
  _text?: TextProps;
  _icon?: LineIconProps;
};

/** A short label for a state. */
export function Chip({
  testID = 'chip',
  children,
  leftIcon,
  rightIcon,
  loadingText,
  disableSkeleton = false,
  ...props
}: ChipProps) {
  // The hook has to stand first: behind `!disableSkeleton &&` it would run on some renders only,
  // which React forbids.
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  // `variant`, `_text` and `_icon` are still within `props` here, which lets a caller's text
  // colour win over the variant's.
  const { _text, _icon, ...look } = kit.useLookProps('Chip', props) as ChipProps;

  // Draws nothing for an absent or unknown name. `Object.hasOwn` also turns down inherited keys
  // such as `toString`, which a plain lookup would find.
  const drawIcon = (side: string, name?: IconKey) => {
    // The name may come from a server, so it may be unknown.
    const Icon = name && Object.hasOwn(Icons, name) ? Icons[name] : undefined;
    return Icon && <Icon testID={`${testID}-${side}-icon`} disableSkeleton={disableSkeleton} {..._icon} />;
  };
  return (
    <HStack
      space="1"
      height={24}
      px="2"
      {...(look as ComponentProps<typeof HStack>)}
      {...(isLoading && { backgroundColor: 'surface_4' })}
      testID={testID}
    >
      {drawIcon('left', leftIcon)}
      <Text
        variant="bodyXs"
        numberOfLines={1}
        flexShrink={1}
        maxFontSizeMultiplier={1.5}
        testID={`${testID}-content-text`}
        loadingText={loadingText ?? children}
        disableSkeleton={disableSkeleton}
        {..._text}
      >
        {children}
      </Text>
      {drawIcon('right', rightIcon)}
    </HStack>
  );
}
