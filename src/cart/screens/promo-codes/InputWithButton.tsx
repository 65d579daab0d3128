/*
 * Joins a text field and a submit button into one control whose value the parent holds. The button
 * and the keyboard's submit key run the same function, which passes on the current value unless
 * the control is disabled or loading.
 */
import type { ComponentProps } from 'react';
import { FormValidationState } from '@/core/forms/fieldChecks';
import ActionButton, { ActionButtonSizes } from '@/ui/buttons/ActionButton';
import { FormControl, Input } from '@/universal-components';

/**
 * The part of a web change event that callers read, built by hand from the text that onChangeText
 * gives.
 */
export interface TextChange {
  target: { value: string };
}

/**
 * The field's own onChange is left out because its event type differs from TextChange. Other Input
 * props pass straight through.
 */
type InputWithButtonProps = Omit<ComponentProps<typeof Input>, 'onChange'> & {
  label: string;
  value: string;
  name?: string;
  onChange: (event: TextChange) => void;
  buttonLabel: string;
  onSubmit: (value: string) => void;
  isLoading?: boolean;
  disabled?: boolean;
  validation?: FormValidationState;
  inputReadOnly?: boolean;
  /**
   * Only -1 has an effect: it makes the button unfocusable.
   */
  buttonTabIndex?: number;
};

export function InputWithButton({
  label,
  value,
  onChange,
  buttonLabel,
  onSubmit,
  isLoading,
  disabled,
  validation,
  inputReadOnly,
  buttonTabIndex,
  ...props
}: InputWithButtonProps) {
  const isBlocked = Boolean(disabled || isLoading);
  // Disabling the button isn't enough, because the submit key doesn't go through it. Without this
  // check a second press of the key would send the code twice.
  const submit = () => {
    if (!isBlocked) onSubmit(value);
  };
  return (
    <FormControl
      isDisabled={disabled}
      isInvalid={validation === FormValidationState.INVALID}
      m="0"
      testID="input-with-button"
    >
      <Input
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        rightElement={
          <ActionButton
            focusable={buttonTabIndex !== -1}
            isDisabled={isBlocked}
            isLoading={isLoading}
            mr="1.5"
            onPress={submit}
            size={ActionButtonSizes.SMALL}
            testID="input-with-submit-button"
          >
            {buttonLabel}
          </ActionButton>
        }
        isReadOnly={inputReadOnly}
        onChangeText={(text) => onChange({ target: { value: text } })}
        onSubmitEditing={submit}
        placeholder={label}
        testID="input-with-submit-field"
        value={value}
        {...props}
      />
    </FormControl>
  );
}
