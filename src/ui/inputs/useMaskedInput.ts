import { useState } from 'react';
import { applyMask, editMasked, fillMask, type Mask, obfuscate } from './mask';

export interface MaskedInputOptions {
  value: string;
  onChangeText?: (masked: string) => void;
  mask: Mask;
  /** Shows a stand-in for each typed character. */
  showObfuscatedValue?: boolean;
  placeholderFillCharacter?: string;
  obfuscationCharacter?: string;
}

/** The props that make a text field follow a mask. */
export function useMaskedInput({
  value,
  onChangeText,
  mask,
  showObfuscatedValue = false,
  placeholderFillCharacter = '_',
  obfuscationCharacter = '•',
}: MaskedInputOptions) {
  // Set briefly after an edit in the middle of a text that the mask has changed, or the caret would jump to the end.
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  // The field shows a correction as it was typed until the guest has gone on. Its value is reported at once.
  const [typed, setTyped] = useState('');
  const formatted = applyMask(value, mask);
  const masked = applyMask(typed, mask) === formatted ? typed : formatted;
  const shown = showObfuscatedValue ? obfuscate(masked, mask, obfuscationCharacter) : masked;

  return {
    value: shown,
    placeholder: fillMask(mask, placeholderFillCharacter),
    selection,
    onSelectionChange: () => setSelection(undefined),
    onChangeText: (text: string) => {
      const edited = editMasked({ masked, shown, text }, mask);
      const isInside = edited.caret < edited.value.length && edited.value !== text;
      setSelection(isInside ? { start: edited.caret, end: edited.caret } : undefined);
      setTyped(edited.value);
      onChangeText?.(applyMask(edited.value, mask));
    },
    onBlur: () => setTyped(''),
  };
}
