import { type RefObject, useEffect, useEffectEvent } from 'react';
import { BackHandler, type HostInstance } from 'react-native';
import { moveFocus } from './moveFocus';

/**
 * While something lies over the screen: a screen reader starts inside it, and the phone's back button calls `onBack`.
 * Leave that out while another screen lies over it.
 */
export function useLayer(element: RefObject<HostInstance | null>, isOpen: boolean, onBack?: () => void) {
  const goBack = useEffectEvent(() => onBack?.());
  const takesBack = isOpen && onBack !== undefined;

  useEffect(() => {
    if (isOpen) moveFocus(element);
  }, [isOpen, element]);

  useEffect(() => {
    if (!takesBack) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [takesBack]);
}
