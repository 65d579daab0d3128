import { useState } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';
import { isFocusVisible } from '@/kit/keyboardFocus';

/** Whether an element has the focus and should show it, and the handlers that find out. */
export function useFocusMark() {
  const [isFocused, setIsFocused] = useState(false);
  return {
    isFocused,
    handleFocus: (event: FocusEvent) => setIsFocused(isFocusVisible(event)),
    handleBlur: (_event: BlurEvent) => setIsFocused(false),
  };
}
