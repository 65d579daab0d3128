import { Keyboard } from 'react-native';

/** Calls when the on-screen keyboard has come or gone; the function it gives ends that. */
export function onKeyboardChange(listener: (isVisible: boolean) => void) {
  const shown = Keyboard.addListener('keyboardDidShow', () => listener(true));
  const hidden = Keyboard.addListener('keyboardDidHide', () => listener(false));
  return () => {
    shown.remove();
    hidden.remove();
  };
}
