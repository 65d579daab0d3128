/*
 * Draws the letters of the wheel and the line that joins the selected ones, leaving touches to its
 * parent. Letters, positions and the finger's point come in as props, while the selection and the
 * points of the line are read from the store. A changed position makes a letter glide to its new
 * place, and a screen reader's double tap is passed up as the letter's index.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Defs, LinearGradient, Polyline, Stop } from 'react-native-svg';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { AnimationDurations } from '../../layout/animation';
import { BaseColour, CustomColour } from '../../layout/colours';
import { isAndroid } from '../../layout/platform';
import { scaled, square } from '../../layout/sizes';
import type { Point } from '../../model/wheel';
import { useGameModeState } from '../../store/hooks';
import { customT } from '../../texts/i18n';

/**
 * Side of a letter's box, and so the diameter of the disc behind a selected letter.
 */
const BADGE = scaled(60);

/** A double tap with a screen reader. Android reports it as an action, which iOS would offer in a menu. */
const onDoubleTap = (press: () => void): ViewProps =>
  isAndroid
    ? { accessibilityActions: [{ name: 'activate' }], onAccessibilityAction: press }
    : { onAccessibilityTap: press };

function Letter({
  letter,
  x,
  y,
  isSelected,
  onActivate,
}: Point & { letter: string; isSelected: boolean; onActivate: () => void }) {
  // Starting at the given point means that a letter appears in its place and moves only when x or
  // y changes later.
  const left = useSharedValue(x);
  const top = useSharedValue(y);
  // Both coordinates run for the same time, so the letter moves in a straight line. A change on
  // the way starts from wherever the letter is by then.
  useEffect(() => {
    left.set(withTiming(x, { duration: AnimationDurations.letterShuffle }));
    top.set(withTiming(y, { duration: AnimationDurations.letterShuffle }));
  }, [x, y, left, top]);
  const placed = useAnimatedStyle(() => ({
    transform: [{ translateX: left.get() }, { translateY: top.get() }],
  }));
  // The letter does not grow with the phone's font setting, as its box has a fixed size.
  return (
    <Animated.View
      accessible
      accessibilityHint={customT('wheelLetterHint')}
      {...onDoubleTap(onActivate)}
      testID="wheel-letter"
      style={[styles.place, isSelected && styles.badge, placed]}
    >
      <ResponsiveText allowFontScaling={false} style={styles.letter}>
        {letter}
      </ResponsiveText>
    </Animated.View>
  );
}

interface LetterWheelProps {
  size: number;
  letters: string;
  positions: readonly Point[];
  /** While it is on the wheel. */
  finger?: Point;
  /** A screen reader's way to take a letter. */
  onActivate: (index: number) => void;
}

/** Tells two of one letter apart, so that each moves to its new place at a shuffle. */
const keyOf = (letters: string, index: number) =>
  letters[index] + letters.slice(0, index).split(letters[index]).length;

/**
 * The keys number equal letters from the left: "TOOT" gives T1, O1, O2, T2. Shuffled to "OTTO" it
 * gives O1, T1, T2, O2, the same four keys, so React keeps the four Letter instances and they can
 * animate. With the index as key, the letters would change on the spot instead.
 */
export function LetterWheel({ size, letters, positions, finger, onActivate }: LetterWheelProps) {
  const selectedPositions = useGameModeState('selectedPositions');
  const dragPath = useGameModeState('dragPath');
  // A finger that has not reached a letter draws nothing. After the first letter its point is
  // added last, so the line ends under it; once lifted, the line ends at the last point of
  // dragPath.
  const line = selectedPositions.includes(true) ? [...dragPath, ...(finger ? [finger] : [])] : [];
  // The gradient is measured in the wheel's coordinates, from corner to corner, so a colour
  // belongs to a place on the wheel. Measured against the line's own box it would fail for a level
  // line, whose box has no height. One point alone makes no line and is skipped.
  return (
    <View style={styles.wheel}>
      <Svg width={size} height={size} style={styles.line}>
        <Defs>
          <LinearGradient id="swipe" gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={size} y2={size}>
            <Stop offset={0} stopColor={CustomColour.GradientStart} />
            <Stop offset={1} stopColor={CustomColour.ProgressFilled} />
          </LinearGradient>
        </Defs>
        {line.length > 1 && (
          <Polyline
            points={line.map(({ x, y }) => `${x},${y}`).join(' ')}
            fill="none"
            stroke="url(#swipe)"
            strokeWidth={scaled(10)}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
      </Svg>
      {positions.map(({ x, y }, index) => (
        <Letter
          key={keyOf(letters, index)}
          letter={letters[index]}
          x={x}
          y={y}
          isSelected={selectedPositions[index] ?? false}
          onActivate={() => onActivate(index)}
        />
      ))}
    </View>
  );
}

/**
 * A letter's x and y mark its centre, since the box is first shifted by half its side. With a side
 * of 60, the point (100, 80) puts the box at 70 to 130 across and 50 to 110 down.
 */
const styles = StyleSheet.create({
  // Touches are measured against the wheel's box, so nothing in it may take them.
  wheel: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  line: { position: 'absolute' },
  place: {
    position: 'absolute',
    left: -BADGE / 2,
    top: -BADGE / 2,
    ...square(BADGE),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE,
  },
  badge: {
    backgroundColor: CustomColour.LetterSelected,
    boxShadow: `${scaled(1)}px ${scaled(2)}px 0 rgba(0, 0, 0, 0.35)`,
  },
  letter: {
    ...font('MuseoSans900', 'xl', BaseColour.FRESH_WHITE),
    fontSize: scaled(36),
    lineHeight: scaled(50),
  },
});
