/*
 * Turns touches on a round wheel into a chain of selected letters and shows the word so far above
 * it. The measured size gives the letter positions, the stretch between two touch events gives the
 * letters that are dispatched to the store, and lifting the finger submits the word and picks a
 * sound from the outcome. The selected path lives in the store, while the size, the finger's point
 * and the last seen touch are local. LetterWheel draws from the same positions and feeds a screen
 * reader's taps into the same functions.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useSoundContext } from '../../assets/SoundProvider';
import { GameImage } from '../../components/atoms/GameImage';
import { font, ResponsiveText } from '../../components/atoms/ResponsiveText';
import { BaseColour } from '../../layout/colours';
import { scaled, square } from '../../layout/sizes';
import { calculatePositions, lettersOnWay, type Point, spell } from '../../model/wheel';
import { gameActions } from '../../store/gameSlice';
import { useAppDispatch, useGameModeState } from '../../store/hooks';
import { reachLetter, releaseWheel } from '../../store/playActions';
import { LetterWheel } from './LetterWheel';

const LARGEST = scaled(310);
/**
 * The wheel claims a touch as it starts and refuses to give it up to another view, so a word is
 * not cut short by a parent that wants to scroll.
 */
const yes = () => true;
const no = () => false;

/** The donut that words are spelt on, and above it the word so far. */
export function DonutWordWheelContainer() {
  const dispatch = useAppDispatch();
  const { playLetterSwipeSound, playWordFoundSound, playWordNotFoundSound } = useSoundContext();
  const letters = useGameModeState('levelConfig')?.wordSoupLetters ?? '';
  const path = useGameModeState('selectedLettersIndexes');
  // Stays 0 until onLayout has measured the block, and nothing of the wheel is drawn before that.
  const [size, setSize] = useState(0);
  const [finger, setFinger] = useState<Point>();
  // Where the finger that spells was last seen. Another one may rest on the phone.
  const lastSeen = useRef<Point & { touch: number }>(undefined);
  const positions = calculatePositions(letters.length, size);

  function take(index: number) {
    if (dispatch(reachLetter(index, positions))) playLetterSwipeSound();
  }
  function follow({ nativeEvent: { identifier: touch, locationX: x, locationY: y } }: GestureResponderEvent) {
    // The first event has no earlier point, so its stretch starts and ends under the finger. Later
    // ones start at the previous point, so that a letter passed between two events can still be
    // found.
    const from = lastSeen.current ?? { touch, x, y };
    if (from.touch !== touch) return;
    // A ref changes at once, whereas state waits for the next render, and two moves may arrive
    // before that.
    lastSeen.current = { touch, x, y };
    setFinger({ x, y });
    // The last argument is true as long as nothing is selected. It is worked out once for the
    // whole stretch, before take changes the path.
    for (const index of lettersOnWay(from, { x, y }, positions, size, path.length === 0)) take(index);
  }
  // Forgets the finger only. The selection in the store stays, for release to submit or abandon to
  // reset.
  function lift() {
    lastSeen.current = undefined;
    setFinger(undefined);
  }
  function release() {
    lift();
    // Any outcome other than these two stays silent.
    const outcome = dispatch(releaseWheel());
    if (outcome === 'found') playWordFoundSound();
    if (outcome === 'unknown') playWordNotFoundSound();
  }
  // The system can still take the touch away. The selection is then dropped without being
  // submitted as a word.
  function abandon() {
    lift();
    dispatch(gameActions.resetSelectedPosition());
  }

  // The size leaves a margin in both directions and is capped. If scaled changed nothing, a block
  // of 390 by 400 would give min(364, 280, 310) = 280. In onActivate, the index that already ends
  // the path submits the word, and any other is taken.
  return (
    <View
      style={styles.block}
      onLayout={({ nativeEvent: { layout } }) =>
        setSize(Math.min(layout.height - scaled(36), layout.width - scaled(110), LARGEST))
      }
    >
      {size > 0 && (
        <View style={square(size)}>
          <GameImage name="DonutShadow" size={size} style={styles.drop} />
          <GameImage name="DonutNoShadow" size={size} style={styles.donut} />
          <View
            testID="wheel"
            style={styles.surface}
            onStartShouldSetResponder={yes}
            onResponderTerminationRequest={no}
            onResponderGrant={follow}
            onResponderMove={follow}
            onResponderRelease={release}
            onResponderTerminate={abandon}
          >
            <LetterWheel
              size={size}
              letters={letters}
              positions={positions}
              finger={finger}
              onActivate={(index) => (index === path.at(-1) ? release() : take(index))}
            />
          </View>
        </View>
      )}
      {path.length > 0 && (
        <ResponsiveText accessibilityLiveRegion="polite" style={styles.word}>
          {spell(letters, path)}
        </ResponsiveText>
      )}
    </View>
  );
}

/**
 * The word is positioned absolutely, so its coming and going does not shift the wheel.
 */
const styles = StyleSheet.create({
  block: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  drop: { position: 'absolute', top: scaled(8) },
  donut: { position: 'absolute' },
  surface: { flex: 1 },
  word: {
    ...font('MuseoSans900', 'h1', BaseColour.FRESH_WHITE),
    position: 'absolute',
    top: -scaled(24),
    paddingHorizontal: scaled(18),
    paddingVertical: scaled(4),
    borderRadius: scaled(22),
    overflow: 'hidden',
    letterSpacing: 2,
    backgroundColor: BaseColour.COFFEE_BROWN,
  },
});
