import { type PropsWithChildren, useEffect, useImperativeHandle, useRef } from 'react';
import { Keyboard, ScrollView, type ScrollViewInstance, StyleSheet, TextInput } from 'react-native';
import { useScrollContext } from '@/ui/scroll/scrollContext';

interface Props extends PropsWithChildren {
  /** What is kept free between the focused field and the keyboard, for the button below the field. */
  extraScrollHeight: number;
}

/** Keeps the focused field and its button above the keyboard, and lets the forms scroll it. */
export function AuthScrollView({ extraScrollHeight, children }: Props) {
  const { scrollRef } = useScrollContext();
  const scrollView = useRef<ScrollViewInstance>(null);
  useImperativeHandle(scrollRef, () => ({ scrollTo: (target) => scrollView.current?.scrollTo(target) }), []);

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () => {
      const field = TextInput.State.currentlyFocusedInput();
      if (!field) return;
      scrollView.current?.scrollResponderScrollNativeHandleToKeyboard(field, extraScrollHeight, true);
    });
    return () => subscription.remove();
  }, [extraScrollHeight]);

  return (
    <ScrollView
      ref={scrollView}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
