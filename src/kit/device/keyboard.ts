/** On a phone a touch never focuses a control, so every focus comes from a keyboard and is shown. */
export const isFocusVisible = (_event: unknown) => true;

/** Props of a text that can be pressed. */
export const linkProps = (_press: unknown) => ({ accessibilityRole: 'link' as const });

/** Nothing to add on phones, where the space bar presses any control. */
export const pressedBySpace = (_press: unknown) => ({});
