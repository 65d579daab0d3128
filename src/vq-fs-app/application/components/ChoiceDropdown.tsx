/*
 * Lets the guest pick one value from a list in a sheet. PickerField draws the field and opens the
 * sheet its caller supplies; ChoiceDropdown supplies one with an item for each choice. A pick goes
 * to onChange and then closes the sheet, while the value itself is held by the caller.
 */
import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { Dropdown, Text } from '@/vq-design-system/src';
import { useDropdownSheet } from '../../sheets/sheetContext';

export type PickerFieldProps = Omit<ComponentProps<typeof Dropdown>, 'children'> & {
  title: string;
  text?: string;
};

/** A field that shows `text`, and whose value is picked in a sheet. */
export const PickerField = ({ title, text, openSheet, ...props }: PickerFieldProps) => (
  <Dropdown
    accessibilityRole="button"
    accessibilityLabel={[title, text || props.placeholder].filter(Boolean).join(', ')}
    backgroundColor="surface_2"
    openSheet={() => {
      // Without this the keyboard of a text field edited just before could stay up over the sheet.
      Keyboard.dismiss();
      openSheet();
    }}
    {...props}
  >
    {text ? <Text>{text}</Text> : undefined}
  </Dropdown>
);

export type ChoiceProps<Value> = Omit<PickerFieldProps, 'title' | 'text' | 'openSheet'> & {
  value?: Value | '';
  onChange: (value: Value) => void;
};

type ChoiceDropdownProps<Value> = ChoiceProps<Value> & {
  title: string;
  choices: readonly Value[];
  /**
   * When left out, a choice is shown as its own text.
   */
  labelOf?: (value: Value) => string | undefined;
};

export function ChoiceDropdown<Value extends string>({
  title,
  choices,
  labelOf = String,
  value = '',
  onChange,
  ...field
}: ChoiceDropdownProps<Value>) {
  const { openDropdownSheet, closeSheet } = useDropdownSheet();
  const choose = (choice: Value) => {
    onChange(choice);
    closeSheet();
  };
  const openSheet = () =>
    openDropdownSheet({
      data: choices,
      value,
      dropdownTitle: title,
      // Choices double as list keys, so each may occur only once.
      keyExtractor: (choice) => choice,
      renderItem: ({ item }) => (
        <Dropdown.Item value={item} selectedValue={value || undefined} onSelection={choose}>
          {labelOf(item)}
        </Dropdown.Item>
      ),
    });
  // Without a value or a label for it the text is falsy, and the accessibility label names the
  // placeholder instead.
  return <PickerField {...field} title={title} text={value && labelOf(value)} openSheet={openSheet} />;
}
