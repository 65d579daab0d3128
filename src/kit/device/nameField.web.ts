/** A browser's reader stops at what can be typed into, not at what is around it. */
export const nameField = (label: string) => ({ group: {}, field: { accessibilityLabel: label } });
