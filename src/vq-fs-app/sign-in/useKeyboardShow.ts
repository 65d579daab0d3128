/*
 * Reports whether the keyboard is visible, through a subscription that is made on mount.
 */
import { useEffect, useState } from 'react';
import { onKeyboardChange } from '@/platform/device/keyboard';

export function useKeyboardShow() {
  const [isKeyboardVisible, setIsKeyboardVisible] = useState(false);
  useEffect(() => onKeyboardChange(setIsKeyboardVisible), []);
  return { isKeyboardVisible };
}
