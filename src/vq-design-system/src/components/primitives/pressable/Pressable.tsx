import type { ComponentProps } from 'react';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { useFocusStyles } from '../../../theme/focusStyles';
import { useFocusMark } from './useFocusMark';

export type PressableProps = ComponentProps<typeof kit.Pressable> & { disableSkeleton?: boolean };

export function Pressable({ disableSkeleton = false, style, ...props }: PressableProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const focusStyles = useFocusStyles(true);
  const { isFocused, handleFocus, handleBlur } = useFocusMark();
  if (isLoading) return <kit.Pressable {...props} style={style} disabled />;
  return (
    <kit.Pressable
      accessibilityState={{ disabled: Boolean(props.isDisabled || props.disabled) }}
      onFocus={handleFocus}
      onBlur={handleBlur}
      {...props}
      style={isFocused ? focusStyles : style}
    />
  );
}
