import type { AccessibilityState } from 'react-native';
import type { LookProps } from '../theme/theme';

const AUTO_COMPLETE: Record<string, string | undefined> = {
  'birthdate-full': 'bday',
  'birthdate-year': 'bday-year',
  'birthdate-month': 'bday-month',
  'birthdate-day': 'bday-day',
};

/** Phones let anything be selected; a browser has another word for it by role. */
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

/** Says in a browser's words what the props say to a phone's screen reader and autofill. */
export function accessibleProps(given: LookProps): LookProps {
  if (!TRANSLATED.some((prop) => prop in given)) return given;
  const { accessibilityElementsHidden: _ios, importantForAccessibility: _android, ...props } = given;
  const role = props.role ?? props.accessibilityRole;
  const state = props.accessibilityState as AccessibilityState | undefined;
  const autoComplete = AUTO_COMPLETE[props.autoComplete as string];
  return {
    // To a browser "search" is a part of the page, not a text field.
    ...(role === 'search' && { role: 'searchbox' }),
    ...(state && stateAttributes(role, state)),
    ...props,
    ...(autoComplete && { autoComplete }),
    // It reads a select's value from what stands in it.
    ...(role === 'combobox' && { 'aria-valuetext': undefined }),
  };
}
