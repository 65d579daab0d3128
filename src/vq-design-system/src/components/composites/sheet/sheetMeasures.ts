import { type KEYBOARD_STATUS, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import {
  useAnimatedProps,
  useAnimatedReaction,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';

/** The height of a sheet's header. What scrolls beneath it leaves this much room at the top. */
export const HEADER_HEIGHT = 48;

/** A number, because the sheet library's mock for tests doesn't have the enumeration. */
const KEYBOARD_SHOWN: KEYBOARD_STATUS.SHOWN = 1;

type LayoutState = NonNullable<ReturnType<typeof useBottomSheetInternal>>['animatedLayoutState'];

/** Runs on the UI thread, like the sheet library's own changes. Otherwise the two could overwrite each other. */
export const changeLayout = (state: LayoutState, change: Partial<ReturnType<LayoutState['get']>>) =>
  scheduleOnUI(() => {
    'worklet';
    state.set({ ...state.get(), ...change });
  });

/** The enclosing sheet's measures, as animated values: read them on the interface thread. */
export function useSheetMeasures() {
  const { animatedLayoutState, animatedKeyboardState, animatedIndex } = useBottomSheetInternal();
  const isKeyboardShown = useDerivedValue(() => animatedKeyboardState.get().status === KEYBOARD_SHOWN);
  const footerHeight = useDerivedValue(() => Math.max(0, animatedLayoutState.get().footerHeight ?? 0));
  /** What the content may take up at most. */
  const roomForContent = useDerivedValue(() => {
    const { containerHeight, handleHeight } = animatedLayoutState.get();
    const keyboard = isKeyboardShown.get() ? animatedKeyboardState.get().heightWithinContainer : 0;
    return Math.max(0, containerHeight - handleHeight - keyboard);
  });
  return { animatedLayoutState, animatedIndex, isKeyboardShown, footerHeight, roomForContent };
}

/** Animated props that hide a closed sheet from screen readers. It is still mounted below the screen's edge. */
export function useHiddenWhileClosed() {
  const { animatedIndex } = useBottomSheetInternal();
  return useAnimatedProps(() => {
    const isClosed = animatedIndex.get() === -1;
    return {
      accessibilityElementsHidden: isClosed,
      importantForAccessibility: isClosed ? ('no-hide-descendants' as const) : ('auto' as const),
    };
  });
}

/**
 * The content's height before the keyboard was closed, or 0. Keeps the sheet from collapsing if a search finds
 * little.
 */
export function useKeptHeight() {
  const { animatedLayoutState, animatedIndex, isKeyboardShown } = useSheetMeasures();
  const largest = useSharedValue(0);
  useAnimatedReaction(
    () => isKeyboardShown.get(),
    (isShown, wasShown) => {
      if (isShown && !wasShown) {
        largest.set(Math.max(largest.get(), animatedLayoutState.get().contentHeight));
      }
    },
  );
  return useDerivedValue(() => (isKeyboardShown.get() || animatedIndex.get() === -1 ? 0 : largest.get()));
}
