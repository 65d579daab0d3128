import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useRef } from 'react';
import { noteNewSight } from '@/kit/press';

/**
 * What the calling screen uncovers by leaving counts as new: during a swipe back from its start, since the guest sees
 * it from then on, otherwise from the moment when the screen goes.
 */
export function useUncovering() {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const isSwipedAway = useRef(false);

  useEffect(() => {
    const stops: (() => void)[] = [];
    // The swipe may take away the whole navigator.
    for (let moved: typeof navigation | undefined = navigation; moved; moved = moved.getParent()) {
      const { addListener, isFocused } = moved;
      stops.push(
        addListener('transitionStart', ({ data }) => {
          // A screen that goes by a press isn't on top any more when it begins to move.
          isSwipedAway.current = Boolean(data?.closing) && isFocused();
          if (isSwipedAway.current) noteNewSight();
        }),
        // The guest gave the swipe up. No other event tells of it.
        addListener('gestureCancel', () => {
          isSwipedAway.current = false;
        }),
      );
    }
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);

  useEffect(
    () => () => {
      if (!isSwipedAway.current) noteNewSight();
    },
    [],
  );
}
