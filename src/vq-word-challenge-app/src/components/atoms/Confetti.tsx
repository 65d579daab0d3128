/*
 * Draws a layer of picture pieces that fall once from above the window to just below it and take
 * no touches. Confetti measures the window, Pieces rolls the random throw and keeps it, and each
 * Confetto runs one clock from which its style works out place and angle.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import type { ImageName } from '../../assets/imageFiles';
import { AdjustedIconSize, WINDOW } from '../../layout/sizes';
import { GameImage } from './GameImage';

/**
 * With 28 pieces the first ten start at once, the next ten after 0.5 s and the last eight after 1
 * s.
 */
const DEFAULT_NUM_OF_CONFETTI = 28;
/**
 * The names run from Confetti1 to Confetti25, so the 26th piece shows Confetti1 again.
 */
const PICTURES = 25;
const COLUMNS = [0.2, 0.4, 0.6, 0.8];
const size = AdjustedIconSize.medium;

const between = (least: number, most: number) => least + Math.random() * (most - least);

/** Speeds are a second's, the delay is in seconds. */
const throwPieces = (count: number, width: number) =>
  Array.from({ length: count }, (_, index) => ({
    name: `Confetti${(index % PICTURES) + 1}` as ImageName,
    x: width * COLUMNS[index % COLUMNS.length] - size / 2,
    y: -4 * size,
    xVelocity: between(-200, 200),
    yVelocity: between(165, 330),
    angleVelocity: between(-1.5, 1.5) * Math.PI,
    delay: Math.floor(index / 10) * 0.5,
    elasticity: between(0.1, 0.4),
    rightWall: width - size,
  }));

function Confetto({
  name,
  x,
  y,
  xVelocity,
  yVelocity,
  angleVelocity,
  delay,
  elasticity,
  rightWall,
}: ReturnType<typeof throwPieces>[number]) {
  const seconds = useSharedValue(0);
  // Seconds until the piece reaches the window's lower edge: with a height of 800, a y of -200 and
  // a speed of 250 it is 4. Moving linearly to 4 in 4000 ms makes the shared value a clock in
  // seconds.
  const fall = (WINDOW.height - y) / yVelocity;
  useEffect(() => {
    seconds.set(withDelay(delay * 1000, withTiming(fall, { duration: fall * 1000, easing: Easing.linear })));
  }, [seconds, delay, fall]);
  const flight = useAnimatedStyle(() => {
    const time = seconds.get();
    const free = x + xVelocity * time;
    // With a right wall at 300, a free x of 340 and an elasticity of 0.25, the piece is drawn at
    // 290.
    const inside = Math.min(Math.max(free, 0), rightWall);
    // Pieces bounce off the sides of the screen and lose some speed.
    const translateX = inside + (inside - free) * elasticity;
    return {
      transform: [
        { translateX },
        { translateY: y + yVelocity * time },
        { rotate: `${angleVelocity * time}rad` },
      ],
    };
  });
  return (
    <Animated.View style={[styles.piece, flight]}>
      <GameImage name={name} size={size} />
    </Animated.View>
  );
}

function Pieces({ count, width }: { count: number; width: number }) {
  // Thrown once per mount, so that a new render doesn't change the pieces in flight. The key that
  // Confetti sets holds the count and the width, and a change of either mounts a new throw.
  const [pieces] = useState(() => throwPieces(count, width));
  return pieces.map((piece, index) => <Confetto key={index} {...piece} />);
}

export function Confetti({
  style,
  numOfConfetti = DEFAULT_NUM_OF_CONFETTI,
}: Pick<ViewProps, 'style'> & { numOfConfetti?: number }) {
  const { width } = useWindowDimensions();
  return (
    <View style={[styles.layer, style]}>
      <Pieces key={`${numOfConfetti} ${width}`} count={numOfConfetti} width={width} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, left: 0 },
});
