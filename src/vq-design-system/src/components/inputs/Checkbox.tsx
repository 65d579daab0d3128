/*
 * Wraps the kit's checkbox so that the caller owns the checked state: a press only calls onPress,
 * and the mark changes once a new isChecked comes in.
 */
import type { ComponentProps } from 'react';
import { kit } from '../../kit';
import { type IconKey, Icons } from '../icons/icons';

export type CheckboxProps = Omit<ComponentProps<typeof kit.Checkbox>, 'icon' | 'onChange'> & {
  /** The caller holds the state, and changes it here. */
  onPress?: () => void;
  checkedIcon?: IconKey;
};

export function Checkbox({ isChecked = false, onPress, checkedIcon = 'Check', ...props }: CheckboxProps) {
  const Icon = Icons[checkedIcon];
  return (
    <kit.Checkbox
      isChecked={isChecked}
      onChange={onPress}
      icon={<Icon variant="small" color="surface_2" disableSkeleton />}
      {...props}
    />
  );
}
