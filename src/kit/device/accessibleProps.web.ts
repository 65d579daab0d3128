import type { AccessibilityState } from 'react-native';
import type { LookProps } from '../theme/theme';

const AUTO_COMPLETE: Record<string, string | undefined> = {
  'birthdate-full': 'bday',
  'birthdate-year': 'bday-year',
  'birthdate-month': 'bday-month',
  'birthdate-day': 'bday-day',
};

/** The attribute for `selected`. In a browser it depends on the role. */
function selection(role: unknown, selected: boolean | undefined) {
  if (role === 'radio' || role === 'checkbox') return { 'aria-checked': selected };
  if (role === 'tab' || role === 'option') return { 'aria-selected': selected };
  return { 'aria-current': selected || undefined };
}

function stateAttributes(role: unknown, { disabled, selected, checked, busy, expanded }: AccessibilityState) {
  return {
    ...selection(role, selected),
    ...(checked !== undefined && { 'aria-checked': checked }),
    'aria-disabled': disabled,
    'aria-busy': busy,
    'aria-expanded': expanded,
  };
}

const TRANSLATED = [
  'role',
  'accessibilityRole',
  'accessibilityState',
  'autoComplete',
  'accessibilityElementsHidden',
  'importantForAccessibility',
];

/** Translates React Native's accessibility and autofill props into those of a browser. */
export function accessibleProps(given: LookProps): LookProps {
  if (!TRANSLATED.some((prop) => prop in given)) return given;
  const { accessibilityElementsHidden: _ios, importantForAccessibility: _android, ...props } = given;
  const role = props.role ?? props.accessibilityRole;
  const state = props.accessibilityState as AccessibilityState | undefined;
  const autoComplete = AUTO_COMPLETE[props.autoComplete as string];
  return {
    // In a browser the role "search" means a region of the page.
    ...(role === 'search' && { role: 'searchbox' }),
    ...(state && stateAttributes(role, state)),
    ...props,
    ...(autoComplete && { autoComplete }),
    // A browser reads out a select's content, and `aria-valuetext` would hide that.
    ...(role === 'combobox' && { 'aria-valuetext': undefined }),
  };
}
