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
  ...props
}: TextInputMaskProps) {
  const masked = useMaskedInput({
    value,
    onChangeText,
    mask,
    showObfuscatedValue,
    placeholderFillCharacter,
    obfuscationCharacter,
  });
  return <TextInput {...masked} {...props} />;
}

/** A `TextInput` that brings what is typed into the shape of a mask, and reports it in that shape. */
export const TextInputMask = addWithConfig(PlainTextInputMask);
