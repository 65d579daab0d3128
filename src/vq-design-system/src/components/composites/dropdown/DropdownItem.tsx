import type { ReactNode } from 'react';
import { Radio } from '../radio/Radio';

interface DropdownItemProps<Value> {
  value?: Value;
  selectedValue?: Value;
  onSelection: (value: Value) => void;
  isDisabled?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** An option in a dropdown's sheet. */
export const DropdownItem = <Value,>({
  value,
  selectedValue,
  onSelection,
  isDisabled = false,
  testID = 'dropdownItem',
  children,
}: DropdownItemProps<Value>) => (
  <Radio
    value={value}
    selectedValue={selectedValue}
    onPress={onSelection}
    // Not `isDisabled`, by which the radio would dim its label once more.
    disabled={isDisabled}
    accessibilityState={{
      disabled: isDisabled,
      selected: value === selectedValue,
      checked: value === selectedValue,
    }}
    opacity={isDisabled ? 0.56 : 1}
    flexDirection="row-reverse"
    justifyContent="space-between"
    width="full"
    // Reaches into the space between the rows, so that a finger finds it.
    py="2.5"
    my="-2.5"
    _text={{ variant: 'bodyMd' }}
    testID={testID}
  >
    {children}
  </Radio>
);
