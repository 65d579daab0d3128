import { addWithConfig } from '@/universal-components';
import { TextInput, type TextInputProps } from './TextInput';
import { type MaskedInputOptions, useMaskedInput } from './useMaskedInput';

export type TextInputMaskProps = Omit<TextInputProps, 'value' | 'onChangeText'> &
  Omit<MaskedInputOptions, 'value'> & { value?: string };

function PlainTextInputMask({
  value = '',
  onChangeText,
  mask,
  showObfuscatedValue,
  placeholderFillCharacter,
  obfuscationCharacter,
  onBlur,
  ...props
}: TextInputMaskProps) {
  const { onBlur: handleLeave, ...masked } = useMaskedInput({
    value,
    onChangeText,
    mask,
    showObfuscatedValue,
    placeholderFillCharacter,
    obfuscationCharacter,
  });
  const handleBlur: typeof onBlur = (event) => {
    handleLeave();
    onBlur?.(event);
  };
  return <TextInput {...masked} {...props} onBlur={handleBlur} />;
}

/** A `TextInput` that brings what is typed into the shape of a mask, and reports it in that shape. */
export const TextInputMask = addWithConfig(PlainTextInputMask);
