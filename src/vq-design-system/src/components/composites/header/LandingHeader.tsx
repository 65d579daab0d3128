/*
 * Crossfades a large title into a small one while the header shrinks. `useScrollTracking` hands
 * the scroll handler out through the ref and returns the shared offset, from which
 * `useLandingStyles` derives the height and both opacities. Without a handler attached to a scroll
 * view, the offset stays 0 and the header stays expanded.
 */
import Animated, { Easing, type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { kit } from '../../../kit';
import { HeaderRow } from './HeaderRow';
import { HeaderTitle } from './HeaderTitle';
import type { HeaderProps } from './headerProps';
import { LANDING_TRACKING, valueAt } from './scrollTracking';
import { useScrollTracking } from './useScrollTracking';

const EASE_OUT = { duration: 200, easing: Easing.out(Easing.linear) };
const EASE_IN = { duration: 200, easing: Easing.in(Easing.linear) };

/**
 * Halfway, at an offset of 120, the height heads for 72 and both opacities for 0.5. The timing
 * matters most on short screens, where the offset jumps between 96 and 144 and the header would
 * otherwise snap.
 */
function useLandingStyles(scrollClamp: SharedValue<number>) {
  return {
    header: useAnimatedStyle(() => ({
      height: withTiming(valueAt(scrollClamp.get(), LANDING_TRACKING, [96, 48]), EASE_OUT),
    })),
    largeTitle: useAnimatedStyle(() => ({
      opacity: withTiming(valueAt(scrollClamp.get(), LANDING_TRACKING, [1, 0]), EASE_OUT),
    })),
    smallTitle: useAnimatedStyle(() => ({
      opacity: withTiming(valueAt(scrollClamp.get(), LANDING_TRACKING, [0, 1]), EASE_IN),
    })),
  };
}

/** A large title that makes way for a small one while the content scrolls. It lies over the top of the screen. */
export function LandingHeader({
  ref,
  title,
  disableSkeleton,
  testID = 'landingHeader',
  style,
  leftSlot,
  primaryRightSlot,
  secondaryRightSlot,
  accessibilityRole,
  ...props
}: HeaderProps) {
  const { colors, space, shadows } = kit.useTheme();
  const animated = useLandingStyles(useScrollTracking(LANDING_TRACKING, ref));

  // Hidden overflow clips the large title, which stands below the row, while the height goes from
  // 96 to 48.
  const frame = {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 10,
    width: '100%',
    backgroundColor: colors.surface_2,
    paddingHorizontal: space[4],
    paddingTop: space[3],
    overflow: 'hidden',
  } as const;
  // The zero opacity keeps this title unseen until the animated style, later in the array, takes
  // over.
  const smallTitle = { flex: 1, paddingHorizontal: space[4], justifyContent: 'center', opacity: 0 } as const;
  // Both titles stay mounted, but only the large one receives the accessibility role.
  return (
    <Animated.View {...props} testID={testID} style={[frame, animated.header, shadows[0], style]}>
      <HeaderRow {...{ leftSlot, primaryRightSlot, secondaryRightSlot }} mb="4">
        <Animated.View testID={`${testID}-collapsed-title`} style={[smallTitle, animated.smallTitle]}>
          <HeaderTitle disableSkeleton={disableSkeleton}>{title}</HeaderTitle>
        </Animated.View>
      </HeaderRow>
      <Animated.View
        testID={`${testID}-main-title`}
        style={[{ flex: 1, height: space[5] }, animated.largeTitle]}
      >
        <HeaderTitle isLarge accessibilityRole={accessibilityRole} disableSkeleton={disableSkeleton}>
          {title}
        </HeaderTitle>
      </Animated.View>
    </Animated.View>
  );
}
