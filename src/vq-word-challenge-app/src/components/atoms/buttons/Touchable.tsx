/*
 * Wraps Pressable with the button role, a click sound and a dimmed look while it is pressed.
 */
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewProps,
} from 'react-native';
import { pressProps } from '@/kit/press';
import { useSoundContext } from '../../../assets/SoundProvider';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'style'>, ViewProps {
  /** Off for a button with a cue of its own. */
  playSound?: boolean;
}

/**
 * Touchable draws no text itself; these props are for the buttons built on it.
 */
export interface TextButtonProps extends TouchableProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  textBackgroundStyle?: ViewProps['style'];
}

/** What all the game's buttons are made of. */
export function Touchable({ playSound = true, onPress, style, ...touchable }: TouchableProps) {
  const { playClickSound } = useSoundContext();
  // The click comes before the handler, and also when there is no onPress.
  const press = (event: GestureResponderEvent) => {
    if (playSound) playClickSound();
    onPress?.(event);
  };
  // The press props stand after the caller's, so that the wrapped handler is the one that counts.
  // The role stands before them and can be replaced.
  return (
    <Pressable
      accessibilityRole="button"
      {...touchable}
      {...pressProps({ onPress: press })}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    />
  );
}
