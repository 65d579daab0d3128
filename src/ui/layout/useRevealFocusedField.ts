import { useEffect, useRef } from 'react';
import type { HostInstance, ScrollViewInstance } from 'react-native';
import { getFocusedField, onKeyboardShown } from '@/kit/device/keyboardRoom';

/** Enough for the message under a field. */
const USUAL_GAP = 48;

function reveal(scrollView: ScrollViewInstance, field: HostInstance, gap: number) {
  const content = scrollView.getInnerViewRef();
  const viewport = scrollView.getNativeScrollRef();
  if (!content || !viewport || !content.contains(field)) return;
  const { bottom } = field.getBoundingClientRect();
  const seen = viewport.getBoundingClientRect();
  if (bottom + gap <= seen.bottom) return;
  const bottomInContent = bottom - content.getBoundingClientRect().top;
  scrollView.scrollTo({ y: bottomInContent + gap - seen.height, animated: true });
}

type Target = HostInstance | null;

const followers = new Set<(target?: Target) => void>();

/** For a form that has just focused a wrong field, whose message is about to appear beneath it. */
export const revealFocusedField = () =>
  requestAnimationFrame(() => {
    for (const follow of followers) follow();
  });

/** For an answer that has just appeared, perhaps beneath the screen's edge. */
export const revealAnswer = (answer: Target) =>
  requestAnimationFrame(() => {
    for (const follow of followers) follow(answer);
  });

/** Gives the ref for a scroll view in a `KeyboardRoom`: it follows the focused field when the room shrinks. */
export function useRevealFocusedField(gap = USUAL_GAP) {
  const scrollView = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    const follow = (target: Target = getFocusedField() ?? null) => {
      if (target && scrollView.current) reveal(scrollView.current, target, gap);
    };
    followers.add(follow);
    const stopListening = onKeyboardShown(() => follow());
    return () => {
      followers.delete(follow);
      stopListening();
    };
  }, [gap]);
  return scrollView;
}
