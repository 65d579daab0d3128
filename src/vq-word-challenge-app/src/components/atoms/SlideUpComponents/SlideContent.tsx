/*
 * Draws a sheet's card with its grab bar, heading, close button and children. On mount a shared
 * offset runs from 1 to 0 and lifts the card into place. Touches are followed apart from that: the
 * start height waits in a ref until the end is compared with it. The card only calls onClose;
 * taking it away is up to the owner.
 */
import { useEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay } from 'react-native-reanimated';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useInsets } from '@/kit/device/useInsets';
import { AnimationDelays, AnimationDurations, moveTo } from '../../../layout/animation';
import { BaseColour, InterfaceColour } from '../../../layout/colours';
import { scaled, TOUCH_TARGET, vScaled, WINDOW } from '../../../layout/sizes';
import { CloseButton } from '../buttons/barButtons';
import { font, ResponsiveText } from '../ResponsiveText';

export interface SlideContentProps extends Pick<ViewProps, 'style' | 'children'> {
  heading?: string;
  /** Without it the card has no close button, and no drag closes it. */
  onClose?: () => void;
  /** The card has come to rest. */
  onShown?: () => void;
}

/**
 * The drag has to be longer than this, so 150 does nothing and 151 closes.
 */
const CLOSING_DRAG = 150;
const windowHeight = WINDOW.height;

/**
 * Prefers the touch that changed, as that is the finger that went down or up, and takes the
 * event's own pageY when there is no such list.
 */
const heightOf = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.changedTouches?.[0]?.pageY ?? nativeEvent.pageY;

/** The card of every sheet. It rises when it is first shown. */
export function SlideContent({ style, heading, children, onClose, onShown }: SlideContentProps) {
  const { bottom } = useInsets();
  // A share of the window's height: 1 is a whole window down, 0 is at rest, and 0.5 in a window of
  // 800 is 400 down.
  const offset = useSharedValue(1);
  // Undefined while no touch is being followed.
  const touchedAt = useRef<number>(undefined);
  // Kept stable because the effect depends on it; a new onShown must not start the rise again.
  const reportShown = useStableCallback(() => onShown?.());
  useEffect(() => {
    offset.set(
      withDelay(
        AnimationDelays.slideContent,
        moveTo(0, { duration: AnimationDurations.slideContent }, reportShown),
      ),
    );
  }, [offset, reportShown]);
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() * windowHeight }] }));

  // Compares the two end points only, and the card doesn't follow the finger. From 400 to 551 is
  // 151 and closes; from 400 up to 100 is -300 and doesn't.
  function endTouch(event: GestureResponderEvent) {
    if (touchedAt.current !== undefined && heightOf(event) - touchedAt.current > CLOSING_DRAG) onClose?.();
    // Cleared so that an end without a new start has nothing to be measured against.
    touchedAt.current = undefined;
  }

  return (
    <Animated.View
      testID="slide-content"
      style={[styles.card, { paddingBottom: bottom }, style, rising]}
      onTouchStart={(event) => {
        touchedAt.current = heightOf(event);
      }}
      onTouchEnd={endTouch}
    >
      <View style={styles.grabBar} />
      <View style={styles.header}>
        <ResponsiveText accessibilityRole="header" style={styles.heading}>
          {heading}
        </ResponsiveText>
        {onClose && <CloseButton style={styles.close} onPress={onClose} />}
      </View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    width: '100%',
    borderTopLeftRadius: scaled(14),
    borderTopRightRadius: scaled(14),
    backgroundColor: BaseColour.FRENCH_VANILLA,
  },
  grabBar: {
    alignSelf: 'center',
    width: scaled(45),
    height: vScaled(4),
    marginTop: vScaled(10),
    borderRadius: 2,
    backgroundColor: InterfaceColour.COFFEE_BROWN_32,
  },
  header: {
    minHeight: TOUCH_TARGET + vScaled(8),
    justifyContent: 'center',
    paddingHorizontal: TOUCH_TARGET + scaled(8),
  },
  heading: { ...font('SofiaProBold', 'h2'), textAlign: 'center' },
  close: { position: 'absolute', right: scaled(8) },
});
