import type { HostInstance } from 'react-native';

/** The browser names what can be typed into, not what is around it. */
export const nameField = (label: string) => ({ group: {}, field: { accessibilityLabel: label } });

/** Here the reader follows the keyboard's focus by itself. */
export const moveReaderTo = (_element: HostInstance | null) => {};
