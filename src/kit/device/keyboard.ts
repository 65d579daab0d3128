/** On a phone only a keyboard or a switch device moves the focus onto a control. */
export const isFocusVisible = (_event: unknown) => true;

/** Text that can be pressed is a link in a paragraph. */
export const linkProps = (_press: unknown) => ({ accessibilityRole: 'link' as const });

/** Phones press any control by the space bar. */
export const pressedBySpace = (_press: unknown) => ({});
