import { TextInput, type TextInputProps } from './TextInput';
import { useSheetKeyboard } from './useSheetKeyboard';

/** The text field for use inside a sheet, which keeps it above the keyboard. */
export const SheetTextInput = (props: TextInputProps) => (
  <TextInput {...props} {...useSheetKeyboard(props)} />
);
