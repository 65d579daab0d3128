import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { kit } from '../../../kit';
import { Box } from '../../primitives/layout/Box';
import { HeaderRow } from './HeaderRow';
import { HeaderTitle } from './HeaderTitle';
import type { HeaderBarProps } from './headerProps';
import { BAR_TRACKING, valueAt } from './scrollTracking';
import { useScrollTracking } from './useScrollTracking';

function Backdrop({ ref, style }: Pick<HeaderBarProps, 'ref' | 'style'>) {
  const scrollClamp = useScrollTracking(BAR_TRACKING, ref);
  const appearing = useAnimatedStyle(() => ({
    opacity: valueAt(scrollClamp.get(), BAR_TRACKING, [0, 1]),
  }));
  return style ? <Animated.View style={[StyleSheet.absoluteFill, style, appearing]} /> : null;
}

/** One line with the title between the slots. What lies behind it appears while the content scrolls. */
export function HeaderBar({
  ref,
  title,
  disableSkeleton,
  transparent = false,
  style,
  leftSlot,
  primaryRightSlot,
  secondaryRightSlot,
  backdrop,
  accessibilityRole,
  ...props
}: HeaderBarProps & { backdrop: ViewStyle }) {
  const { surface_2 } = kit.useTheme().colors;
  const { backgroundColor = surface_2 } = StyleSheet.flatten(style) ?? {};
  return (
    <Box {...props} zIndex={10} px="4" py="3" style={style}>
      {/* Nothing scrolls it unless its owner takes the handler, and most screens are spared the animation library. */}
      {ref && <Backdrop ref={ref} style={transparent ? undefined : [{ backgroundColor }, backdrop]} />}
      <HeaderRow {...{ leftSlot, primaryRightSlot, secondaryRightSlot }}>
        <Box flex={1} px="4">
          <HeaderTitle accessibilityRole={accessibilityRole} disableSkeleton={disableSkeleton}>
            {title}
          </HeaderTitle>
        </Box>
      </HeaderRow>
    </Box>
  );
}
