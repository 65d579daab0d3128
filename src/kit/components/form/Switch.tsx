import { Switch as NativeSwitch, type SwitchProps as NativeSwitchProps } from 'react-native';
import type { WithKit } from '@/kit/bindKit';
import { type Styled, useColor, useResolvedProps } from '@/kit/kitCore';
import { useControllableState } from '@/kit/useControllableState';
import { useFieldName, useFieldStates } from './formControlContext';

export type SwitchProps = Styled<Omit<NativeSwitchProps, 'value' | 'onValueChange'>> & {
  isChecked?: boolean;
  defaultIsChecked?: boolean;
  isDisabled?: boolean;
  onToggle?: (isChecked: boolean) => void;
  onValueChange?: (isChecked: boolean) => void;
  /** A colour's name. */
  onTrackColor?: string;
};

export function Switch({
  kit,
  isChecked,
  defaultIsChecked,
  onToggle,
  onValueChange,
  ...props
}: WithKit<SwitchProps>) {
  const { isDisabled } = useFieldStates(props);
  const fieldName = useFieldName(props);
  const [isOn, setIsOn] = useControllableState({
    value: isChecked,
    defaultValue: defaultIsChecked ?? false,
    handleValueChange: onToggle ?? onValueChange,
  });
  const { style, rest } = useResolvedProps(kit, 'Switch', props, { isChecked: isOn, isDisabled });
  const { onTrackColor = 'kit.accent', ...given } = rest as Partial<SwitchProps>;
  const track = { true: useColor(kit, onTrackColor), false: useColor(kit, 'kit.line') };
  const thumb = useColor(kit, 'kit.surface');
  return (
    <NativeSwitch
      {...fieldName}
      hitSlop={8}
      {...(given as NativeSwitchProps)}
      {...{ activeThumbColor: thumb }}
      disabled={isDisabled}
      value={isOn}
      onValueChange={setIsOn}
      trackColor={track}
      thumbColor={thumb}
      style={style}
    />
  );
}
