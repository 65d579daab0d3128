import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';
import { type PropsWithChildren, useEffect, useState, useSyncExternalStore } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { Freeze } from './Freeze';

/** Time for the screen to slide away, and to hear that it has lost the focus. */
const FREEZE_AFTER_MS = 700;

const onOptionsChange = (listener: () => void) => navigationRef.addListener('options', listener);

function isModalOnTop() {
  const options: NativeStackNavigationOptions | undefined = navigationRef.current?.getCurrentOptions();
  return (options?.presentation ?? 'card') !== 'card';
}

/** True during a swipe back, when the screen beneath can be seen but has no focus yet. */
function useIsBeingUncovered() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const [isAppearing, setIsAppearing] = useState(false);
  useEffect(() => {
    const stops = [
      navigation.addListener('transitionStart', ({ data }) => setIsAppearing(!data.closing)),
      navigation.addListener('transitionEnd', () => setIsAppearing(false)),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);
  return isAppearing;
}

/**
 * A screen that can't be seen keeps its state and stops drawing. The navigators' own freezing stays off: it leaves
 * out the tabs and the screen under the top one, and its screens miss what changes meanwhile (see `Freeze`).
 */
export function FreezeWhenCovered({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();
  const showsThrough = useSyncExternalStore(onOptionsChange, isModalOnTop);
  const isBeingUncovered = useIsBeingUncovered();
  const isCovered = !isFocused && !showsThrough && !isBeingUncovered;
  const [hasSettled, setHasSettled] = useState(false);

  useEffect(() => {
    if (!isCovered) return;
    const timer = setTimeout(() => setHasSettled(true), FREEZE_AFTER_MS);
    return () => {
      clearTimeout(timer);
      setHasSettled(false);
    };
  }, [isCovered]);

  return <Freeze freeze={isCovered && hasSettled}>{children}</Freeze>;
}
