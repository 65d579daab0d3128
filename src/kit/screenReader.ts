import { AccessibilityInfo, findNodeHandle, type HostInstance } from 'react-native';

/** How a field and the group it is drawn in are named: the reader takes the group as one element. */
export const nameField = (label: string) => ({
  group: { accessible: true, accessibilityLabel: label },
  field: { accessible: false },
});

/** Lets the screen reader go on reading at an element. */
export function moveReaderTo(element: HostInstance | null) {
  const handle = findNodeHandle(element);
  if (handle) AccessibilityInfo.setAccessibilityFocus(handle);
}
