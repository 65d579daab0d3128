import type { AccessibilityState } from 'react-native';
import type { LookProps } from '../theme/theme';

/**
 * The browser knows an element's accessibility state by its single attributes, and takes "search" for a part of the
 * page, where phones mean a text field.
 */
export function accessibleProps(props: LookProps): LookProps {
  const { accessibilityState, accessibilityRole } = props;
  const role = accessibilityRole === 'search' ? { role: 'searchbox' } : undefined;
  if (!accessibilityState) return role ? { ...role, ...props } : props;
  const { disabled, selected, checked, busy, expanded } = accessibilityState as AccessibilityState;
  return {
    ...role,
    'aria-disabled': disabled,
    'aria-selected': selected,
    'aria-checked': checked,
    'aria-busy': busy,
    'aria-expanded': expanded,
    ...props,
  };
}
