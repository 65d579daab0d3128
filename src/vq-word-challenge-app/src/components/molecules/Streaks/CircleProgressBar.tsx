/*
 * Draws a streak as a number inside a progress ring, either still or counting. StreakCircle does
 * the drawing from a number and a fill in percent. CircleProgressBar gives it the final values,
 * while AnimatedCircleProgressBar recomputes both on each animation frame and, once done, stores
 * the streak as the last one animated.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { BaseColour, CustomColour, InterfaceColour } from '../../../layout/colours';
import { isAndroid } from '../../../layout/platform';
import { scaled, square } from '../../../layout/sizes';
import { getCountingFill, getFill, getFireBadge, type Streak } from '../../../model/streaks';
import { setLastAnimatedStreak } from '../../../store/globalSlice';
import { useAppDispatch } from '../../../store/hooks';
import { GameImage } from '../../atoms/GameImage';
import { font, ResponsiveText } from '../../atoms/ResponsiveText';

const SIZE = scaled(70);
const STROKE = scaled(6);
/**
 * The radius stops half a stroke short of the edge, so the line is not cut off: for 70 and 6 it is
 * 32, and 32 plus half the stroke is 35.
 */
const ring = { cx: SIZE / 2, cy: SIZE / 2, r: (SIZE - STROKE) / 2, strokeWidth: STROKE };
const AROUND = 2 * Math.PI * ring.r;

function StreakCircle({ number, fill }: { number: Streak; fill: number }) {
  const badge = getFireBadge(number);
  // White on a badge, brown for a running streak, and a paler brown for 0 or no streak.
  const color = badge
    ? BaseColour.FRESH_WHITE
    : number
      ? BaseColour.COFFEE_BROWN
      : InterfaceColour.COFFEE_BROWN_56;
  // The filled arc is a single dash: a fill of 50 draws half of AROUND, and the gap is a full turn
  // so that no second dash appears. At 0 the arc is left out, as its round caps could still show a
  // dot. SVG circles start at the right, so the ring is turned back by 90 degrees to begin at the
  // top.
  return (
    <View style={styles.box}>
      <Svg width={SIZE} height={SIZE} style={styles.ring}>
        <Circle {...ring} fill={BaseColour.FRESH_WHITE} stroke={CustomColour.ProgressEmpty} />
        {fill > 0 && (
          <Circle
            {...ring}
            fill="none"
            stroke={CustomColour.ProgressFilled}
            strokeLinecap="round"
            strokeDasharray={[(AROUND * fill) / 100, AROUND]}
          />
        )}
      </Svg>
      {badge && <GameImage name={badge} style={styles.badge} />}
      <ResponsiveText
        allowFontScaling={false}
        style={[styles.number, { color }, badge && styles.onBadge, (number ?? 0) > 99 && styles.longOnBadge]}
      >
        {number}
      </ResponsiveText>
    </View>
  );
}

export const CircleProgressBar = ({ streaks }: { streaks: Streak }) => (
  <StreakCircle number={streaks} fill={getFill(streaks)} />
);

const COUNT_MS = 1500;

/** Counts up to the streak, or down from one that was lost. */
export function AnimatedCircleProgressBar({
  streaks,
  lostStreak,
  previousStreaks,
}: {
  streaks: Streak;
  lostStreak: boolean;
  previousStreaks: Streak;
}) {
  const dispatch = useAppDispatch();
  const [progress, setProgress] = useState(0);
  // Reads the current streak when the count ends, without restarting the effect.
  const finish = useEffectEvent(() => dispatch(setLastAnimatedStreak(streaks ?? null)));

  useEffect(() => {
    // Without a number there is no animation, and no streak is stored as animated.
    if (typeof streaks !== 'number') return;
    const startsAt = Date.now() + (lostStreak ? 1000 : 600);
    const step = () => {
      // Held at 0 until startsAt, so the frames also serve as the opening delay; 750 ms after it
      // the result is 0.5. Working from the clock keeps the length the same at any frame rate.
      const done = Math.min(Math.max((Date.now() - startsAt) / COUNT_MS, 0), 1);
      setProgress(done);
      if (done < 1) frame = requestAnimationFrame(step);
      else finish();
    };
    let frame = requestAnimationFrame(step);
    // frame holds the latest request, so a change of streak or an unmount stops the loop before
    // finish is reached.
    return () => cancelAnimationFrame(frame);
  }, [streaks, lostStreak]);

  // A lost streak of 8 shows 6 at a progress of 0.25; a gain to 4 starts from 0 and shows 2 at
  // 0.5. The number is rounded down, but the fill gets the exact value.
  const value = lostStreak ? (previousStreaks ?? 0) * (1 - progress) : (streaks ?? 0) * progress;
  return <StreakCircle number={Math.floor(value)} fill={getCountingFill(value, streaks, previousStreaks)} />;
}

/**
 * Moves the number and the badge up a little on Android only.
 */
const lift = isAndroid ? -scaled(3) : 0;

/**
 * A later style replaces the whole transform, so a number above 99 is scaled to 0.6, not to 0.6 of
 * 0.8.
 */
const styles = StyleSheet.create({
  box: { ...square(SIZE), alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
  badge: { position: 'absolute', top: -scaled(9) + lift, width: scaled(56), height: scaled(74) },
  number: { ...font('SofiaProBlack', 'xl'), fontSize: scaled(38), lineHeight: SIZE, top: lift },
  onBadge: { top: scaled(5) + lift, transform: [{ scale: 0.8 }] },
  longOnBadge: { transform: [{ scale: 0.6 }] },
});
