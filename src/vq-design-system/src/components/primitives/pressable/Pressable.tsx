/*
 * Wraps the kit's pressable with a focus outline, a disabled state for screen readers and a form
 * for loading areas. Apart from that form, the caller's props are spread last and win.
 */
import type { ComponentProps } from 'react';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { useFocusStyles } from '../../../theme/focusStyles';

export type PressableProps = ComponentProps<typeof kit.Pressable> & { disableSkeleton?: boolean };

/** Outlines itself while it has the keyboard's focus, unless its caller sees to the focus. */
export function Pressable({ disableSkeleton = false, ...props }: PressableProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const outline = useFocusStyles(true);
  // Here disabled follows the spread, so a caller's own value can't make a loading element
  // respond.
  if (isLoading) return <kit.Pressable {...props} disabled />;
  return (
    <kit.Pressable
      accessibilityState={{ disabled: Boolean(props.isDisabled || props.disabled) }}
      _focusVisible={props.onFocus || props._focus ? undefined : outline}
      {...props}
    />
  );
}
