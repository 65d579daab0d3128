import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RadioGroup } from '../radio/RadioGroup';
import { SheetHeader } from '../sheet/SheetHeader';
import type { SheetListProps } from '../sheet-list/SheetList';
import { OptionList } from './OptionList';

type DropdownContentProps<Item> = Pick<SheetListProps<Item>, 'data' | 'renderItem' | 'keyExtractor'> & {
  /** The owner's selected value. Each row marks itself from its own `selectedValue`. */
  value?: unknown;
  dropdownTitle?: string;
  /** Stands after the last row. */
  dropdownFooter?: ReactElement;
  dropdownFooterStyle?: StyleProp<ViewStyle>;
};

/** What an owner puts into its sheet for a dropdown: a title over the options. */
export function DropdownContent<Item>({
  value,
  dropdownTitle,
  dropdownFooter,
  dropdownFooterStyle,
  ...list
}: DropdownContentProps<Item>) {
  return (
    <>
      <SheetHeader title={dropdownTitle} closeOnX />
      <RadioGroup value={value} flexGrow={1} flexShrink={1} px="4" pt="6">
        <OptionList
          {...list}
          ListFooterComponent={dropdownFooter}
          ListFooterComponentStyle={dropdownFooterStyle}
        />
      </RadioGroup>
    </>
  );
}
