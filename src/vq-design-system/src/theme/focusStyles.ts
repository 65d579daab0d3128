/*
 * Gives an element its corner radius, and an outline while it has the focus. The focused styles
 * include the blurred ones, so the corners stay the same when the focus moves.
 */
import { useTheme } from '../kit';

export function useBlurredStyles(isRounded = false) {
  const { radii } = useTheme();
  return { borderRadius: isRounded ? radii.md : radii.s };
}

/** The outline of the element that has the focus. */
export function useFocusStyles(isRounded = false) {
  const { colors, space } = useTheme();
  return {
    ...useBlurredStyles(isRounded),
    outlineColor: colors.extendedSpectrum.waterfall[1],
    outlineStyle: 'solid' as const,
    outlineWidth: space['0.5'],
    outlineOffset: space['0.5'],
  };
}
