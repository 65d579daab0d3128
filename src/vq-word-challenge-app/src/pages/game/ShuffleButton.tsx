/*
 * Shuffles the wheel's letters in the store and then locks itself for a moment, so that the next
 * shuffle waits for the letters to arrive.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTimeout } from '@/core/utils/useTimeout';
import { useSoundContext } from '../../assets/SoundProvider';
import { IconButton } from '../../components/atoms/buttons/IconButton';
import { AnimationDurations } from '../../layout/animation';
import { AdjustedIconSize, scaled } from '../../layout/sizes';
import { note } from '../../report';
import { gameActions } from '../../store/gameSlice';
import { useAppDispatch } from '../../store/hooks';
import { customT } from '../../texts/i18n';

export function ShuffleButton({ disabled, onPress }: { disabled: boolean; onPress?: () => void }) {
  const dispatch = useAppDispatch();
  const { playLettersShuffleSound } = useSoundContext();
  const [isLocked, setIsLocked] = useState(false);
  // LetterWheel moves its letters for letterShuffle, and the lock lasts 400 ms longer. While
  // unlocked the delay is false, as there is nothing to release.
  useTimeout(() => setIsLocked(false), isLocked && AnimationDurations.letterShuffle + 400);

  function shuffle() {
    setIsLocked(true);
    note('Shuffle button clicked');
    playLettersShuffleSound();
    dispatch(gameActions.shuffleWordSoupLetters());
    onPress?.();
  }

  // The parent's disabled and the button's own lock each suffice to block it. The button's usual
  // sound is off because shuffle plays one of its own.
  return (
    <IconButton
      accessibilityLabel={customT('shuffle')}
      disabled={disabled || isLocked}
      iconProps={{ name: 'SwapButton', size: AdjustedIconSize.xxxLarge }}
      playSound={false}
      style={styles.button}
      onPress={shuffle}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: scaled(12), left: scaled(12), zIndex: 999 },
});
