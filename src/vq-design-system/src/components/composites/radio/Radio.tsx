import type { ReactNode } from 'react';
import noop from '@/core/utils/noop';
import { Box } from '../../primitives/layout/Box';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';
import type { TextProps } from '../../primitives/text/Text';
import { Words } from '../words/Words';
import { RadioButton } from './RadioButton';
import { RadioGroup } from './RadioGroup';

export type RadioProps<Value> = Omit<PressableProps, 'children' | 'onPress'> & {
  value?: Value;
  /** The value that the owner holds as selected. */
  selectedValue?: Value;
  onPress?: (value: Value) => void;
  /** Props of a label that is plain text. */
  _text?: TextProps;
  children?: ReactNode;
};

export function Radio<Value>({
  value,
  selectedValue,
  onPress = noop,
  isDisabled = false,
  _text,
  testID = 'radio',
  children,
  ...props
}: RadioProps<Value>) {
  const isSelected = value === selectedValue;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ disabled: isDisabled, selected: isSelected, checked: isSelected }}
      isDisabled={isDisabled}
      testID={testID}
      flexDirection="row"
      alignItems="center"
      columnGap="2"
      minHeight={44}
      onPress={() => onPress(value as Value)}
      {...props}
    >
      <RadioButton isSelected={isSelected} />
      <Box flexShrink={1} justifyContent="center" minHeight={24} opacity={isDisabled ? 0.56 : 1}>
        <Words disableSkeleton variant="headingXs" {..._text}>
          {children}
        </Words>
      </Box>
    </Pressable>
  );
}

Radio.Group = RadioGroup;
