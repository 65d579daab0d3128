import { type RefObject, useEffect, useEffectEvent } from 'react';
import { BackHandler, type HostInstance } from 'react-native';

/**
 * What keys do while something lies over the screen: the phone's back button calls `onBack`. Leave it out
 * while another screen lies over that.
 */
export function useLayer(_element: RefObject<HostInstance | null>, isOpen: boolean, onBack?: () => void) {
  const goBack = useEffectEvent(() => onBack?.());
  const takesBack = isOpen && onBack !== undefined;

  useEffect(() => {
    if (!takesBack) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [takesBack]);
}
