import type { KeyboardEvent } from 'react';
import type { FocusEvent, GestureResponderEvent } from 'react-native';

/** A tap focuses a control too; only a focus that came by keyboard is to be shown. */
export const isFocusVisible = (event: FocusEvent) =>
  (event.target as unknown as HTMLElement).matches(':focus-visible');

type Press = ((event: GestureResponderEvent) => void) | null;

/** Text that can be pressed is a link in a paragraph, which a browser has to be told. */
export const linkProps = (press: Press) => ({
  accessibilityRole: 'link' as const,
  tabIndex: 0 as const,
  onKeyDown(event: KeyboardEvent) {
    if (event.key === 'Enter') press?.(event as unknown as GestureResponderEvent);
  },
});

/** In a browser the space bar presses buttons, but not controls with these roles. */
const DEAF_ROLES = ['checkbox', 'radio', 'switch', 'tab', 'combobox'];

export const pressedBySpace = (press?: Press) => ({
  onKeyDown(event: KeyboardEvent) {
    const { key, target, currentTarget } = event;
    if (key !== ' ' || target !== currentTarget) return;
    if (!DEAF_ROLES.includes(currentTarget.getAttribute('role') ?? '')) return;
    // Keeps the page from scrolling.
    event.preventDefault();
    press?.(event as unknown as GestureResponderEvent);
  },
});
