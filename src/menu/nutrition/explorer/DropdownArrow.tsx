/*
 * Draws a chevron that turns when open changes, in a size chosen by breakpoint. The drawing itself
 * points right, and all its directions come from rotation.
 */
import Svg, { Path } from 'react-native-svg';
import { RotateAnimatedView } from '@/ui/motion/RotateAnimatedView';
import { useBreakpointValue } from '@/universal-components';
import { useTheme } from '@/vq-design-system/src';

type Size = { width: number; height: number };

/**
 * Both sizes keep the 8 to 14 ratio of the viewBox, as 12 to 21 does, so the arrow fills its box
 * without empty margins.
 */
export const defaultSize = { base: { width: 8, height: 14 }, md: { width: 12, height: 21 } };
/**
 * From right when closed to down when open.
 */
export const defaultOrientation = { from: 0, to: 90 };

interface DropdownArrowProps {
  open: boolean;
  disabled?: boolean;
  size?: Record<'base' | 'md', Size>;
  /** Degrees, closed and open; at 0 it points to the right. */
  orientation?: { from: number; to: number };
}

export function DropdownArrow({
  open,
  disabled,
  size = defaultSize,
  orientation = defaultOrientation,
}: DropdownArrowProps) {
  const { colors } = useTheme();
  // False below md, where the base size applies.
  const isWide = useBreakpointValue({ base: false, md: true });
  return (
    <RotateAnimatedView isRotated={open} fromDeg={orientation.from} toDeg={orientation.to}>
      <Svg {...(isWide ? size.md : size.base)} viewBox="0 0 8 14" aria-hidden>
        <Path
          d="M1 1l6 6-6 6"
          fill="none"
          stroke={disabled ? colors.secondary_4 : colors.secondary}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </RotateAnimatedView>
  );
}
