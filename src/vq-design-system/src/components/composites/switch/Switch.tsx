import { FormattedMessage } from 'react-intl';
import { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import noop from '@/core/utils/noop';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { AnimatedView } from '../../primitives/layout/animated';
import { HStack } from '../../primitives/layout/layout';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';
import { Text } from '../../primitives/text/Text';

const TRACK = { width: 52, height: 32, borderRadius: 16, padding: 3 };
const KNOB = { width: 26, height: 26, borderRadius: 13 };
const WAY = TRACK.width - KNOB.width - 2 * TRACK.padding;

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
  const { colors, shadows, animations } = kit.useTheme();
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const progress = useDerivedValue(() =>
    withTiming(isChecked ? 1 : 0, { duration: animations.durations.quick }),
  );
  const track = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [colors.secondary_3, colors.success]),
  }));
  const knob = useAnimatedStyle(() => ({ transform: [{ translateX: progress.get() * WAY }] }));

  const control = (
    <Pressable
      accessibilityRole="switch"
      accessibilityState={{ checked: isChecked, disabled: isDisabled }}
      isDisabled={isDisabled}
      disableSkeleton={disableSkeleton}
      opacity={isDisabled ? 0.4 : 1}
      width={TRACK.width}
      height={TRACK.height}
      borderRadius="full"
      {...props}
      onPress={() => onToggle(!isChecked)}
      testID={testID}
    >
      <AnimatedView style={[TRACK, track, isLoading && { backgroundColor: colors.surface_4 }]}>
        {!isLoading && (
          <AnimatedView style={[KNOB, { backgroundColor: colors.alwaysWhite }, shadows[0], knob]} />
        )}
      </AnimatedView>
    </Pressable>
  );
  if (!hasLabel) return control;
  return (
    <HStack space="2" alignItems="center">
      <Text variant="labelS" disableSkeleton={disableSkeleton} aria-hidden>
        <FormattedMessage id={isChecked ? 'switchOn' : 'switchOff'} />
      </Text>
      {control}
    </HStack>
  );
}
