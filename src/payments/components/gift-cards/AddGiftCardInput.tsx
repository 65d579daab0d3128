/*
 * A focused numeric field for a gift card's number that holds its own text and reports each change
 * to an optional listener.
 */
import { useState } from 'react';
import { TextInput } from '@/ui/inputs/TextInput';

interface AddGiftCardInputProps {
  initialValue?: string;
  label?: string;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  errorMessage?: string;
  testID?: string;
}

export function AddGiftCardInput({ initialValue = '', onChange, ...props }: AddGiftCardInputProps) {
  // `initialValue` counts only on mount; a later change to it doesn't replace the text.
  const [text, setText] = useState(initialValue);
  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  return (
    <TextInput
      {...props}
      value={text}
      onChangeText={change}
      keyboardType="numeric"
      autoComplete="off"
      autoFocus
      required
      width="full"
    />
  );
}
