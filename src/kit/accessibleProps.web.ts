import type { AccessibilityState } from 'react-native';
import type { LookProps } from './theme';

/** The browser knows an element's accessibility state by its single attributes. */
export function accessibleProps({ accessibilityState, ...props }: LookProps): LookProps {
  if (!accessibilityState) return props;
  const { disabled, selected, checked, busy, expanded } = accessibilityState as AccessibilityState;
  return {
    'aria-disabled': disabled,
    'aria-selected': selected,
    'aria-checked': checked,
    'aria-busy': busy,
    'aria-expanded': expanded,
    ...props,
  };
}
