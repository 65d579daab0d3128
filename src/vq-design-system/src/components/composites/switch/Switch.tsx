/*
 * Draws an on/off control whose state belongs to its owner: a flip is only reported through
 * onToggle, and the new state comes back as isChecked. While a skeleton is loading, a plain track
 * takes the control's place. A label with the state can stand beside either of them.
 */
import { FormattedMessage } from 'react-intl';
import noop from '@/core/utils/noop';
import { SWITCH_TRACK } from '@/kit/components/form/Switch';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { useFocusStyles } from '../../../theme/focusStyles';
import { Box } from '../../primitives/layout/Box';
import { HStack } from '../../primitives/layout/layout';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';
import { Text } from '../../primitives/text/Text';

export type SwitchProps = Omit<PressableProps, 'children' | 'onPress'> & {
  /** The owner changes it when the switch is flipped. */
  isChecked?: boolean;
  onToggle?: (isChecked: boolean) => void;
  /** Says beside the switch whether it is on. */
  hasLabel?: boolean;
};

export function Switch({
  isChecked = false,
  onToggle = noop,
  isDisabled = false,
  hasLabel = false,
  disableSkeleton = false,
  testID = 'switch',
  ...props
}: SwitchProps) {
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const outline = useFocusStyles(true);
  // The placeholder keeps the role, the state and the test id, but isn't given onToggle, so a
  // press on it reports nothing.
  const control = isLoading ? (
    <Pressable accessibilityRole="switch" aria-checked={isChecked} testID={testID} {...props}>
      <Box {...SWITCH_TRACK} bg="surface_4" />
    </Pressable>
  ) : (
    <kit.Switch
      isChecked={isChecked}
      onToggle={onToggle}
      isDisabled={isDisabled}
      testID={testID}
      _focusVisible={outline}
      {...props}
    />
  );
  if (!hasLabel) return control;
  // The words are hidden from screen readers, because the switch itself already tells its state.
  return (
    <HStack space="2" alignItems="center">
      <Text variant="labelS" disableSkeleton={disableSkeleton} aria-hidden>
        <FormattedMessage id={isChecked ? 'switchOn' : 'switchOff'} />
      </Text>
      {control}
    </HStack>
  );
}
