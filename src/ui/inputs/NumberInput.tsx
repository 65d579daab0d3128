/*
 * Lets a guest pick a number by two buttons or by typing, while the caller owns the accepted
 * value. The text in the field is local state: typing changes only that, and leaving the field
 * settles it by the rules in `quantity` and reports it if it differs. A press skips the typed
 * text, steps from the caller's value and reports at once. The hidden text for screen readers
 * follows the caller's value too, so it changes only after the caller has taken a report over.
 */
import { type ComponentProps, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { getTestID } from '@/core/utils/general';
import type { Box } from '@/universal-components';
import { VisuallyHidden } from '../accessibility/VisuallyHidden';
import { DisplayedValue, IconButton, Input, Outline, type PartStyle, Wrapper } from './numberInputParts';
import { settleQuantity, stepQuantity } from './quantity';

export interface NumberInputProps {
  value: number;
  /**
   * Called on a press of a button, and on leaving the field with a number other than `value`, but
   * not while typing.
   */
  onChange: (value: number) => void;
  min?: number;
  max?: number;
  /** How much a press of a button changes the value. Typed values are rounded to a multiple of it. */
  step?: number;
  disabled?: boolean;
  /**
   * Limits typing as well as the button: with a value of 3, a typed 2 settles back to 3.
   */
  disableDecrement?: boolean;
  disableIncrement?: boolean;
  /**
   * Runs before `onChange`, and only for the buttons.
   */
  onStepButtonClick?: () => void;
  /** Shows `displayedValue` in a box in place of the field. */
  hideNumberInput?: boolean;
  /**
   * Read out even while the field is shown, unless `screenReaderTextOverride` is set.
   */
  displayedValue?: string | number;
  valueWidth?: ComponentProps<typeof Box>['width'];
  ariaLabel?: string;
  decrementAriaLabel?: string;
  incrementAriaLabel?: string;
  screenReaderTextOverride?: string;
  testID?: string;
  displayValueStyleProps?: PartStyle<ComponentProps<typeof Box>>;
  /**
   * Passing any function here also removes the outline around the parts.
   */
  incrementorStyleProps?: PartStyle<ComponentProps<typeof IconButton>>;
  /**
   * Concerns the field only; the buttons still work.
   */
  isReadOnly?: boolean;
}

/**
 * Must stay one shared constant, because the frame is chosen by comparing with this very function.
 */
const noStyle = () => ({});

/** A quantity between two buttons. */
export function NumberInput({
  value,
  onChange,
  min = 0,
  max = Number.POSITIVE_INFINITY,
  step = 1,
  disabled = false,
  disableDecrement = false,
  disableIncrement = false,
  onStepButtonClick,
  hideNumberInput = false,
  displayedValue,
  valueWidth,
  ariaLabel,
  decrementAriaLabel,
  incrementAriaLabel,
  screenReaderTextOverride,
  testID = 'number-input',
  displayValueStyleProps = noStyle,
  incrementorStyleProps = noStyle,
  isReadOnly = false,
}: NumberInputProps) {
  // Undefined while the field is empty, because the guest is about to type another number.
  const [typed, setTyped] = useState<number | undefined>(value);
  const rules = { value, min, max, step, disableDecrement, disableIncrement };
  // Goes by the caller's value, so an unsettled number in the field does not switch the buttons.
  const cannotDecrement = disabled || disableDecrement || value <= min;
  const cannotIncrement = disabled || disableIncrement || value >= max;

  const press = (by: number) => (event: GestureResponderEvent) => {
    event.preventDefault();
    const next = stepQuantity(by, rules);
    // The state takes `value` only on the first render, so the field has to be given the new
    // number here.
    setTyped(next);
    onStepButtonClick?.();
    onChange(next);
  };
  const settle = () => {
    // An empty field counts as the minimum: with `min` 2 and a value of 3, it settles to 2 and
    // reports 2.
    const next = settleQuantity(typed ?? min, rules);
    setTyped(next);
    if (next !== value) onChange(next);
  };

  // Buttons with a look of their own stand free.
  const Frame = incrementorStyleProps === noStyle ? Outline : Wrapper;

  // The style props are spread last, so they can override what the buttons set before them. In the
  // hidden label, `??` keeps a `displayedValue` of 0, which `||` would replace with `value`.
  return (
    <Wrapper>
      <Frame>
        <IconButton
          iconName="remove"
          isDisabled={cannotDecrement}
          onPress={press(-step)}
          accessibilityLabel={decrementAriaLabel}
          testID={getTestID(`decrement-button-for-${testID}`)}
          {...incrementorStyleProps({ disabled: cannotDecrement })}
        />
        {hideNumberInput ? (
          <DisplayedValue
            disabled={disabled}
            width={valueWidth}
            styleProps={displayValueStyleProps({ disabled })}
            testID={getTestID(`displayed-value-${testID}`)}
          >
            {displayedValue}
          </DisplayedValue>
        ) : (
          <Input
            keyboardType="number-pad"
            returnKeyType="done"
            selectTextOnFocus
            value={typed === undefined ? '' : String(typed)}
            onChangeText={(text) => setTyped(/\d/.test(text) ? Number.parseInt(text, 10) || min : undefined)}
            onBlur={settle}
            isReadOnly={isReadOnly}
            isDisabled={disabled}
            accessibilityLabel={ariaLabel}
            testID={getTestID(testID)}
          />
        )}
        <IconButton
          iconName="add"
          isDisabled={cannotIncrement}
          onPress={press(step)}
          accessibilityLabel={incrementAriaLabel}
          testID={getTestID(`increment-button-for-${testID}`)}
          {...incrementorStyleProps({ disabled: cannotIncrement })}
        />
      </Frame>
      <VisuallyHidden accessibilityLabel={screenReaderTextOverride ?? String(displayedValue ?? value)} />
    </Wrapper>
  );
}
