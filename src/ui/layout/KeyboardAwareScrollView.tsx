import { type PropsWithChildren, useEffect, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewInstance, TextInput } from 'react-native';

interface Props extends PropsWithChildren {
  /** What is kept free between the focused field and the keyboard. */
  extraScrollHeight: number;
}

/** Scrolls to the focused field as soon as the keyboard stands. */
export function KeyboardAwareScrollView({ extraScrollHeight, children }: Props) {
  const scrollView = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () => {
      const field = TextInput.State.currentlyFocusedInput();
      if (field) {
        scrollView.current?.scrollResponderScrollNativeHandleToKeyboard(field, extraScrollHeight, true);
      }
    });
    return () => subscription.remove();
  }, [extraScrollHeight]);

  return (
    <ScrollView
      ref={scrollView}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {children}
    </ScrollView>
  );
}
