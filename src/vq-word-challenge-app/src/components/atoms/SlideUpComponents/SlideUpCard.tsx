/*
 * Wraps a SlideContent in a box that slides between its place and one window height below it, as
 * the animation prop says. The owner has to change that prop: onClose moves nothing by itself.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimationDurations } from '../../../layout/animation';
import { scaled, WINDOW } from '../../../layout/sizes';
import { SlideContent, type SlideContentProps } from './SlideContent';

export const SlideUpCardAnimationMode = { None: 0, Up: 1, Down: 2 } as const;
const { None, Up } = SlideUpCardAnimationMode;

type Props = Omit<SlideContentProps, 'onShown'> & { animation?: 0 | 1 | 2 };

/** A card that moves in or out by itself, without an overlay. */
export function SlideUpCard({ animation = Up, style, onClose, ...card }: Props) {
  // Begins below, so a card that is mounted with None stays down until it gets Up.
  const offset = useSharedValue(WINDOW.height);
  // None starts no move, so the card stays where the last one took it.
  useEffect(() => {
    if (animation !== None)
      offset.set(
        withTiming(animation === Up ? 0 : WINDOW.height, { duration: AnimationDurations.slideContent }),
      );
  }, [animation, offset]);
  const moving = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  // The wrapper gives SlideContent an onClose even if the caller has none, so this card has a
  // close button and takes the closing drag in either case.
  return (
    <Animated.View style={[styles.card, style, moving]}>
      <SlideContent {...card} onClose={() => onClose?.()} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    height: '100%',
    borderTopLeftRadius: scaled(24),
    borderTopRightRadius: scaled(24),
    overflow: 'hidden',
  },
});
