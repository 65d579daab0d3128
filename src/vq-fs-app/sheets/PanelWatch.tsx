import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export interface Panel {
  isUp(): boolean;
}

interface PanelWatchProps {
  ref: Ref<Panel>;
  isEmpty: boolean;
  onUpWhileEmpty: () => void;
}

/**
 * Reports whether the panel is really up. The sheet library can be wrong: if the content's height changes while the
 * panel rises, it reports a close although the panel is open.
 */
export function PanelWatch({ ref, isEmpty, onUpWhileEmpty }: PanelWatchProps) {
  const { animatedPosition, animatedDetentsState } = useBottomSheetInternal();
  const heightShown = () => {
    'worklet';
    return (animatedDetentsState.get().closedDetentPosition ?? 0) - animatedPosition.get();
  };

  useImperativeHandle(ref, () => ({ isUp: () => heightShown() >= 1 }));
  useAnimatedReaction(
    () => (isEmpty ? heightShown() : 0),
    (height) => {
      if (height >= 1) scheduleOnRN(onUpWhileEmpty);
    },
  );
  return null;
}
