import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import noop from '@/core/utils/noop';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useFsNavigation } from './useFsNavigation';

/** Takes the phone's back button while the screen is on top. Without a handler, neither it nor a swipe leaves. */
export function useBackHandler(handler?: () => void) {
  const navigation = useFsNavigation();
  const onBack = useStableCallback(handler ?? noop);
  const disableSwipe = useCallback(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  const isHeld = !handler;

  useFocusEffect(
    useCallback(() => {
      if (isHeld) disableSwipe();
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        onBack();
        return true;
      });
      return () => subscription.remove();
    }, [isHeld, disableSwipe, onBack]),
  );

  return { disableSwipe };
}
