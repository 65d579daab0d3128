import { StyleSheet, type ViewStyle } from 'react-native';
import { kit } from '../../../kit';
import { Box } from '../../primitives/layout/Box';
import { HeaderBackdrop } from './HeaderBackdrop';
import { HeaderRow } from './HeaderRow';
import { HeaderTitle } from './HeaderTitle';
import type { HeaderBarProps } from './headerProps';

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
      {/* Nothing scrolls it unless its owner takes the handler. */}
      {ref && <HeaderBackdrop ref={ref} style={transparent ? undefined : [{ backgroundColor }, backdrop]} />}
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
