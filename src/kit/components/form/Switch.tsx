/*
 * Draws an on/off switch from kit views. A press on the frame flips the state, which then colours
 * the track and slides the knob. The state can be held by the caller through `isChecked` or start
 * from `defaultIsChecked`, and the frame passes the resolved `onTrackColor` down to the track.
 */
import { Animated, StyleSheet } from 'react-native';
import type { PressableProps } from '../../basics';
import type { WithKit } from '../../bindKit';
import { useFlagAnimation } from '../../device/useFlagAnimation';
import { useColor } from '../../kitCore';
import { useControllableState } from '../../useControllableState';
import { useFieldName, useFieldStates } from './formControlContext';

export const SWITCH_TRACK = { width: 52, height: 32, borderRadius: 16 };
const KNOB = 26;
const INSET = (SWITCH_TRACK.height - KNOB) / 2;
/**
 * The distance the knob slides: 52 - 26 - 2 * 3 = 20, which leaves the same inset of 3 at both
 * ends.
 */
const WAY = SWITCH_TRACK.width - KNOB - 2 * INSET;

export type SwitchProps = Omit<PressableProps, 'children' | 'onPress'> & {
  isChecked?: boolean;
  defaultIsChecked?: boolean;
  /**
   * Takes the place of `onValueChange` when both are given; they are not both called.
   */
  onToggle?: (isChecked: boolean) => void;
  onValueChange?: (isChecked: boolean) => void;
  /** A colour's name. */
  onTrackColor?: string;
};

function Track({ kit, isOn, onColor }: WithKit<{ isOn: boolean; onColor: string }>) {
  const progress = useFlagAnimation(isOn, 150);
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, WAY] });
  const backgroundColor = useColor(kit, 'kit.surface');
  return (
    <kit.View {...SWITCH_TRACK} p={INSET} bg={isOn ? onColor : 'kit.line'}>
      <Animated.View style={[styles.knob, { backgroundColor, transform: [{ translateX }] }]} />
    </kit.View>
  );
}

/** Drawn by the kit, so that it looks the same on every phone and in both component sets. */
export function Switch({
  kit,
  isChecked,
  defaultIsChecked,
  onToggle,
  onValueChange,
  ...props
}: WithKit<SwitchProps>) {
  // Set on the frame after `props`, so the resolved value counts: `isDisabled={false}` on the
  // switch keeps it enabled inside a disabled form control.
  const { isDisabled } = useFieldStates(props);
  const fieldName = useFieldName(props);
  const [isOn, setIsOn] = useControllableState({
    value: isChecked,
    defaultValue: defaultIsChecked ?? false,
    handleValueChange: onToggle ?? onValueChange,
  });
  return (
    <kit.SwitchFrame
      accessibilityRole="switch"
      aria-checked={isOn}
      {...fieldName}
      {...props}
      isDisabled={isDisabled}
      onPress={() => setIsOn(!isOn)}
    >
      {({ onTrackColor }) => <Track kit={kit} isOn={isOn} onColor={String(onTrackColor)} />}
    </kit.SwitchFrame>
  );
}

const styles = StyleSheet.create({ knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2 } });
