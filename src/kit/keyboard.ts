/** On a phone only a keyboard or a switch device moves the focus onto a control. */
export const isFocusVisible = (_event: unknown) => true;

/** Phones press any control by the space bar. */
export const pressedBySpace = (_press: unknown) => ({});
