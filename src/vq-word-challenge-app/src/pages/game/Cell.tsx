/*
 * Draws one square of the crossword and the letter that flies into it. Cell decides whether a tile
 * is there at all and whether it is new. Tile then runs one shared value from 1, at the wheel, to
 * 0, in place, and position, size and opacity all follow from it. For a repeated word it swaps in
 * a text that shakes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { RevealText } from '../../components/atoms/RevealText';
import { AnimationDurations } from '../../layout/animation';
import { BaseColour, CustomColour } from '../../layout/colours';
import { square } from '../../layout/sizes';

interface CellProps {
  letter: string;
  isShown?: boolean;
  isRepeated?: boolean;
  /** The cell's side. */
  fontSize: number;
  /** Where the wheel lies, seen from here, and how long this letter lets those before it go first. */
  fromX: number;
  fromY: number;
  delay: number;
  onShakeAnimationComplete: () => void;
}

function Tile({
  letter,
  isRepeated,
  fontSize,
  fromX,
  fromY,
  delay,
  isNew,
  onShakeAnimationComplete,
}: CellProps & { isNew: boolean }) {
  const way = useSharedValue(isNew ? 1 : 0);
  // Also runs for a tile that is not new, where it goes from 0 to 0 and moves nothing. The same
  // holds if a later word changes the delay of a tile at rest.
  useEffect(() => {
    way.set(
      withDelay(
        delay,
        withTiming(0, {
          duration: AnimationDurations.cellFadeIn + AnimationDurations.cellScale,
          easing: Easing.out(Easing.cubic),
        }),
      ),
    );
  }, [way, delay]);
  // At 0.5 the letter has half its way left and 1.3 times its size. It is fully opaque from 5/6
  // downwards, so it fades in near the wheel.
  const flying = useAnimatedStyle(() => ({
    opacity: Math.min((1 - way.get()) * 6, 1),
    transform: [
      { translateX: way.get() * fromX },
      { translateY: way.get() * fromY },
      { scale: 1 + way.get() * 0.6 },
    ],
  }));
  // Shared by both texts, so that the letter keeps its size and look while it shakes.
  const text = {
    allowFontScaling: false,
    style: [styles.letter, { fontSize: fontSize * 0.66 }],
    children: letter,
  };
  return (
    <Animated.View
      testID="shown-cell"
      style={[styles.tile, { borderRadius: fontSize / 6 }, isRepeated && styles.repeated, flying]}
    >
      {isRepeated ? (
        <RevealText
          {...text}
          shakeDuration={AnimationDurations.cellShake / 5}
          shakeOffset={fontSize / 8}
          onAnimationComplete={onShakeAnimationComplete}
        />
      ) : (
        <ResponsiveText {...text} />
      )}
    </Animated.View>
  );
}

/** A place of the grid. A letter that is found flies up from the wheel. */
export function Cell(cell: CellProps) {
  const { letter, isShown, fontSize } = cell;
  // Keeps the value of the first render. A letter already shown then stays in place, and one shown
  // later flies.
  const [wasShownAtFirst] = useState(isShown);
  return (
    <View style={[square(fontSize), letter !== '' && [styles.slot, { borderRadius: fontSize / 6 }]]}>
      {isShown && <Tile {...cell} isNew={!wasShownAtFirst} />}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    backgroundColor: BaseColour.FRESH_WHITE,
    boxShadow: `inset 0 0 0 1.5px ${CustomColour.GradientEnd}`,
  },
  tile: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: BaseColour.ALWAYS_RED },
  repeated: { backgroundColor: BaseColour.COFFEE_BROWN },
  letter: font('MuseoSans900', 'h2', BaseColour.FRESH_WHITE),
});
