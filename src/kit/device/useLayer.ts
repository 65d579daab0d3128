import { type RefObject, useEffect, useEffectEvent } from 'react';
import { BackHandler, type HostInstance } from 'react-native';
import { getFocusedField } from './keyboardRoom';
import { moveFocus } from './moveFocus';

/**
 * While something lies over the screen: a screen reader starts inside it, and the phone's back button calls `onBack`.
 * Leave that out while another screen lies over it. What takes time to appear says when it has, since a screen reader
 * finds nothing there before.
 */
export function useLayer(
  element: RefObject<HostInstance | null>,
  isOpen: boolean,
  onBack?: () => void,
  hasAppeared = isOpen,
) {
  const goBack = useEffectEvent(() => onBack?.());
  const takesBack = isOpen && onBack !== undefined;

  useEffect(() => {
    if (!hasAppeared) return;
    const field = getFocusedField();
    if (!field || !element.current?.contains(field)) moveFocus(element);
  }, [hasAppeared, element]);

  useEffect(() => {
    if (!takesBack) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [takesBack]);
}
