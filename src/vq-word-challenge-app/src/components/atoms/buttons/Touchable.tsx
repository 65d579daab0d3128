import {
  type GestureResponderEvent,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  type ViewProps,
} from 'react-native';
import { useSoundContext } from '../../../assets/SoundProvider';

export interface TouchableProps extends TouchableOpacityProps {
  /** Off for a button with a cue of its own. */
  playSound?: boolean;
}

export interface TextButtonProps extends TouchableProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  textBackgroundStyle?: ViewProps['style'];
}

/** What all the game's buttons are made of. */
export function Touchable({ playSound = true, onPress, ...touchable }: TouchableProps) {
  const { playClickSound } = useSoundContext();
  const press = (event: GestureResponderEvent) => {
    if (playSound) playClickSound();
    onPress?.(event);
  };
  return <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} {...touchable} onPress={press} />;
}
