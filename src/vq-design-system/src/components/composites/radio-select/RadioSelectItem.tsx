/*
 * Draws one tile: an outer box for the layout, a pressable with the radio role, and an animated
 * body whose background fades when the selection changes. Loading, disabled, selected and size are
 * gathered into one state, from which the border and text colours are picked. The tile does not
 * keep the selection itself; it shows the flag it is given and reports the press.
 */
import type { ComponentProps, ReactNode } from 'react';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { wordsOf } from '@/kit/childrenText';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { useFocusStyles } from '../../../theme/focusStyles';
import { Box } from '../../primitives/layout/Box';
import { Pressable } from '../../primitives/pressable/Pressable';
import { Text } from '../../primitives/text/Text';

/**
 * Props not named here, such as the width and bottom margin the group sets, go to the outer box.
 */
export type RadioSelectItemProps = Omit<ComponentProps<typeof Box>, 'children' | 'size'> & {
  selected: boolean;
  onPress: () => void;
  size?: string;
  isDisabled?: boolean;
  disableSkeleton?: boolean;
  children?: ReactNode;
};

/**
 * What the border and text colours depend on. isLoading is already false here when the skeleton is
 * disabled.
 */
interface TileState {
  isLoading: boolean;
  isDisabled: boolean;
  selected: boolean;
  isSmall: boolean;
}

/**
 * The order of the checks is the precedence: a tile that is disabled and selected gets
 * 'secondary_4'. Size counts just for a tile in none of the other states.
 */
function borderColorOf({ isLoading, isDisabled, selected, isSmall }: TileState) {
  if (isLoading) return 'surface_4';
  if (isDisabled) return 'secondary_4';
  if (selected) return 'secondary';
  return isSmall ? 'secondary_1' : 'secondary_4';
}

/**
 * The reverse of the background: 'surface_2' text on a selected tile's secondary body, and the
 * other way round when not selected.
 */
function textColorOf({ isDisabled, selected }: TileState) {
  if (isDisabled) return 'secondary_2';
  return selected ? 'surface_2' : 'secondary';
}

/** A tile of a radio select. */
export function RadioSelectItem({
  selected,
  onPress,
  size = 'small',
  isDisabled = false,
  disableSkeleton = false,
  testID = 'radioItem',
  children,
  ...props
}: RadioSelectItemProps) {
  const { colors, space, radii } = kit.useTheme();
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const focusStyles = useFocusStyles();
  const isSmall = size === 'small';
  const state = { isLoading, isDisabled, selected, isSmall };
  // The body is a plain animated view, so the colour token is resolved here, just as spacing and
  // radius are read from the theme below.
  const borderColor = kit.useColor(borderColorOf(state));

  // Runs between 0 and 1 over time whenever selected changes; the background is mixed from it, so
  // 0.5 lies halfway between the two colours.
  const progress = useDerivedValue(() => withTiming(selected ? 1 : 0));
  // Loading and disabled return a fixed colour before progress is read, so those tiles do not
  // fade.
  const colorStyle = useAnimatedStyle(() => {
    if (isLoading) return { backgroundColor: colors.surface_4 };
    if (isDisabled) return { backgroundColor: colors.secondary_5 };
    return {
      backgroundColor: interpolateColor(progress.get(), [0, 1], [colors.surface_2, colors.secondary]),
    };
  });
  // Without padding the placeholder can fill the tile up to its border. Height and border width do
  // not depend on loading, so the tile keeps its height when the content arrives.
  const bodyStyle = {
    height: isSmall ? space[5] : space[6],
    paddingHorizontal: isLoading ? 0 : space[2],
    borderRadius: radii.s,
    borderWidth: 2,
    borderColor,
    alignItems: 'center',
    justifyContent: 'center',
  } as const;

  // While loading, Text is drawn whatever the children are, to serve as the placeholder;
  // afterwards just children that amount to words are wrapped in it, and other content is drawn as
  // given. The body's height is fixed, hence the single line that shrinks to fit and the limit on
  // font scaling.
  return (
    <Box borderRadius="s" {...props}>
      <Pressable
        accessibilityRole="radio"
        accessibilityState={{ selected, checked: selected, disabled: isDisabled || isLoading }}
        disabled={isDisabled || isLoading}
        disableSkeleton={disableSkeleton}
        onPress={onPress}
        _focusVisible={focusStyles}
        testID={testID}
      >
        <Animated.View testID={`${testID}-select-item`} style={[bodyStyle, colorStyle]}>
          {isLoading || wordsOf(children) !== undefined ? (
            <Text
              variant={isSmall ? 'labelS' : 'labelMd'}
              color={textColorOf(state)}
              noOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1.4}
              disableSkeleton={disableSkeleton}
              testID={`${testID}-text`}
              {...(isLoading && { height: '110%', width: 'full' })}
            >
              {children}
            </Text>
          ) : (
            children
          )}
        </Animated.View>
      </Pressable>
    </Box>
  );
}
