import { type PropsWithChildren, type Ref, useImperativeHandle } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScrollableView } from '../scroll/scrollContext';
import { useRevealFocusedField } from './useRevealFocusedField';

interface Props extends PropsWithChildren {
  /** What is kept free under the focused field. */
  extraScrollHeight?: number;
  ref?: Ref<ScrollableView>;
}

/** For a form in a shell that doesn't scroll: scrolls to the focused field as soon as the keyboard stands. */
export function KeyboardAwareScrollView({ extraScrollHeight, ref, children }: Props) {
  const scrollView = useRevealFocusedField(extraScrollHeight);
  useImperativeHandle(ref, () => ({ scrollTo: (target) => scrollView.current?.scrollTo(target) }), [
    scrollView,
  ]);

  return (
    <ScrollView
      ref={scrollView}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
