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
    // `disabled` instead of `isDisabled`, which would fade the label a second time.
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
    // Extends the touch area into the gaps between the rows.
    py="2.5"
    my="-2.5"
    _text={{ variant: 'bodyMd' }}
    testID={testID}
  >
    {children}
  </Radio>
);
