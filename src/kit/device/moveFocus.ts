import type { RefObject } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';

/** Moves a screen reader to an element. */
export function moveFocus(target: RefObject<HostInstance | null> | undefined) {
  if (target?.current) AccessibilityInfo.sendAccessibilityEvent(target.current, 'focus');
}
