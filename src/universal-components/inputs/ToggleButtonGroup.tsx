/*
 * Lays out options as a row of buttons that act as radios for a screen reader. The group keeps no
 * state: a press reports the option's value, and the look changes only when the caller passes that
 * value back. Pressing the chosen button reports it again.
 */
import type { ComponentProps } from 'react';
import { HStack, Pressable, Text } from '../components';
import { addWithConfig } from '../config/withConfig';

export interface ToggleButtonOption {
  readonly label: string;
  /**
   * Must be unique in the group: it is the React key and also what is compared with the chosen
   * value, so two alike would both look chosen.
   */
  readonly value: string;
  readonly accessibilityLabel?: string;
  readonly isDisabled?: boolean;
}

export type ToggleButtonGroupProps = ComponentProps<typeof HStack> & {
  options: readonly ToggleButtonOption[];
  /**
   * Where it is undefined or matches no option, no button is chosen.
   */
  value?: string;
  onChangeValue?: (value: string) => void;
  /**
   * Disables the whole group, while the flag on an option disables that button alone.
   */
  isDisabled?: boolean;
  isInvalid?: boolean;
};

interface ToggleButtonProps {
  option: ToggleButtonOption;
  isChosen: boolean;
  isDisabled: boolean;
  isInvalid: boolean;
  onPress: () => void;
}

/**
 * Used only for buttons that are not chosen, so in an invalid group the chosen one keeps its
 * checked border.
 */
const restColor = (isInvalid: boolean) => (isInvalid ? 'kit.danger' : 'token.border-color-input');

const ToggleButton = ({ option, isChosen, isDisabled, isInvalid, onPress }: ToggleButtonProps) => (
  <Pressable
    accessibilityRole="radio"
    accessibilityLabel={option.accessibilityLabel ?? option.label}
    aria-checked={isChosen}
    isDisabled={isDisabled}
    onPress={onPress}
    flexGrow={1}
    minHeight="12"
    minWidth="16"
    px="3"
    py="2"
    alignItems="center"
    justifyContent="center"
    rounded="xl"
    borderWidth={2}
    borderColor={isChosen ? 'token.border-color-checked' : restColor(isInvalid)}
    bg={isChosen ? 'token.background-checked' : 'white'}
    _pressed={{ borderColor: 'token.border-color-hover' }}
    _disabled={{ opacity: 0.4 }}
  >
    <Text bold textAlign="center" color={isChosen ? 'white' : 'token.text-default'}>
      {option.label}
    </Text>
  </Pressable>
);

/** Buttons of which one is chosen. */
const PlainToggleButtonGroup = ({
  options,
  value,
  onChangeValue,
  isDisabled = false,
  isInvalid = false,
  ...props
}: ToggleButtonGroupProps) => (
  <HStack accessibilityRole="radiogroup" space="2" flexWrap="wrap" {...props}>
    {options.map((option) => (
      <ToggleButton
        key={option.value}
        option={option}
        isChosen={option.value === value}
        isDisabled={isDisabled || Boolean(option.isDisabled)}
        isInvalid={isInvalid}
        onPress={() => onChangeValue?.(option.value)}
      />
    ))}
  </HStack>
);

export const ToggleButtonGroup = addWithConfig(PlainToggleButtonGroup);
