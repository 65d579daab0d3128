import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import type { BlurEvent, FocusEvent } from 'react-native';
import type { TextInputProps } from './TextInput';

/** Focus handlers that tell the sheet around a field to make room for the keyboard. */
export function useSheetKeyboard({ onFocus, onBlur }: Pick<TextInputProps, 'onFocus' | 'onBlur'>) {
  const { animatedKeyboardState } = useBottomSheetInternal();
  return {
    onFocus: (event: FocusEvent) => {
      const { target } = event.nativeEvent;
      animatedKeyboardState.set((keyboard) => ({ ...keyboard, target }));
      onFocus?.(event);
    },
    onBlur: (event: BlurEvent) => {
      // Only if no other field has taken the focus already.
      if (animatedKeyboardState.get().target === event.nativeEvent.target) {
        animatedKeyboardState.set((keyboard) => ({ ...keyboard, target: undefined }));
      }
      onBlur?.(event);
    },
  };
}
