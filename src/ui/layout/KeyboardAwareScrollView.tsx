import { type PropsWithChildren, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewInstance, StyleSheet, TextInput } from 'react-native';
import type { ScrollableView } from '@/ui/scroll/scrollContext';

interface Props extends PropsWithChildren {
  /** What is kept free between the focused field and the keyboard. */
  extraScrollHeight: number;
  ref?: Ref<ScrollableView>;
}

/** Scrolls to the focused field as soon as the keyboard stands. */
export function KeyboardAwareScrollView({ extraScrollHeight, ref, children }: Props) {
  const scrollView = useRef<ScrollViewInstance>(null);
  useImperativeHandle(ref, () => ({ scrollTo: (target) => scrollView.current?.scrollTo(target) }), []);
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
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
