/*
 * Shows the chosen option between a minus and a plus button and moves through the list one place
 * at a time. Buttons, arrow keys and screen reader actions all end in the same `decrement` and
 * `increment`, so limits and the disabled state are settled in one place. The neighbours are
 * worked out anew on each render from the current value. The outer row is what assistive
 * technology meets; the buttons inside are hidden from it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { TextChildren } from '@/kit/components/TextChildren';
import { useControllableState } from '@/kit/useControllableState';
import { Box, HStack } from '../components';
import { useHandledAccessibilityActions } from '../hooks/useHandledAccessibilityActions';
import { IconButton, type IconButtonProps } from '../inputs/IconButton';
import { kit } from '../kit';

interface StepperOption<Value> {
  /**
   * Compared with `===`, so an object has to be the same reference as the current value, not
   * merely an equal one.
   */
  readonly value: Value;
  readonly label: ReactNode;
}

export type ValueStepperProps<Value> = Omit<
  ComponentProps<typeof HStack>,
  '_selectedOptionLabel' | '_decrementButton' | '_incrementButton'
> & {
  /** In the order in which they are stepped through. */
  options: readonly StepperOption<Value>[];
  value?: Value;
  defaultValue?: Value;
  onChangeValue?: (value: Value) => void;
  isDisabled?: boolean;
  _selectedOptionLabel?: ComponentProps<typeof Box>;
  /**
   * May restyle the button, but its `onPress` is overridden by the stepping itself. The same holds
   * for `_incrementButton`.
   */
  _decrementButton?: IconButtonProps;
  _incrementButton?: IconButtonProps;
};

/**
 * Hidden and not focusable because the row around it already acts as the control; otherwise a
 * screen reader would meet three. Props come last, so a caller's look wins over these defaults.
 */
const StepButton = (props: IconButtonProps) => (
  <IconButton
    variant="outline"
    aria-hidden
    focusable={false}
    height="8"
    width="8"
    p={0}
    alignItems="center"
    justifyContent="center"
    {...props}
  />
);

/** Steps through a list of options by minus and plus. A screen reader meets it as one control. */
export function ValueStepper<Value>({
  options,
  value,
  defaultValue,
  onChangeValue,
  isDisabled = false,
  testID,
  _selectedOptionLabel,
  _decrementButton,
  _incrementButton,
  ...props
}: ValueStepperProps<Value>) {
  const [current, setCurrent] = useControllableState<Value | undefined>({
    value,
    defaultValue,
    // The cast is sound because only values of existing options are ever set.
    handleValueChange: (next) => onChangeValue?.(next as Value),
  });
  // With no match this is -1: `previous` is then `options[-2]`, undefined, and `next` is
  // `options[0]`, so plus enters the list at its start.
  const position = options.findIndex((option) => option.value === current);
  // Undefined at the first option as well as when disabled. That one value both greys out the
  // button and stops the handler.
  const previous = isDisabled ? undefined : options[position - 1];
  const next = isDisabled ? undefined : options[position + 1];
  // Tests the option and not its value, so a value such as 0 or an empty string can still be
  // stepped to.
  const decrement = () => previous && setCurrent(previous.value);
  const increment = () => next && setCurrent(next.value);
  const [accessibilityActions, onAccessibilityAction] = useHandledAccessibilityActions([
    { name: 'increment', label: 'increment', handler: increment },
    { name: 'decrement', label: 'decrement', handler: decrement },
  ]);
  return (
    <HStack
      alignItems="center"
      space="2"
      testID={testID}
      accessible
      accessibilityRole="spinbutton"
      aria-valuetext={String(current)}
      accessibilityState={{ disabled: isDisabled }}
      accessibilityActions={accessibilityActions}
      onAccessibilityAction={onAccessibilityAction}
      focusable
      onKeyDown={(event) => {
        const { key } = event.nativeEvent;
        // Other keys keep their usual effect, Tab above all, which has to be able to leave the
        // control.
        if (key !== 'ArrowUp' && key !== 'ArrowDown') return;
        // Keeps the arrow keys from scrolling the page while they step.
        event.preventDefault();
        if (key === 'ArrowUp') increment();
        else decrement();
      }}
      {...props}
    >
      <StepButton
        iconName="remove"
        testID={testID && `${testID}-decrement-button`}
        isDisabled={!previous}
        {..._decrementButton}
        onPress={decrement}
      />
      <Box {..._selectedOptionLabel}>
        <TextChildren kit={kit} look={_selectedOptionLabel?._text}>
          {options[position]?.label}
        </TextChildren>
      </Box>
      <StepButton
        iconName="add"
        testID={testID && `${testID}-increment-button`}
        isDisabled={!next}
        {..._incrementButton}
        onPress={increment}
      />
    </HStack>
  );
}
