import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { type ComponentProps, use } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { type SeparatorChoice, separatorFor } from '../list/List';
import { DropdownSheetContext } from '../sheet/dropdownSheetContext';
import { HEADER_HEIGHT, useKeptHeight } from '../sheet/sheetMeasures';

export type SheetListProps<Item> = Omit<
  ComponentProps<typeof BottomSheetFlatList<Item>>,
  'ItemSeparatorComponent'
> &
  SeparatorChoice;

/** A list that scrolls inside a sheet and takes the room that the sheet's header leaves. */
export function SheetList<Item>({ keylines, variant, style, ...props }: SheetListProps<Item>) {
  const fits = use(DropdownSheetContext).detents === undefined;
  const keptHeight = useKeptHeight();
  const sizeStyle = useAnimatedStyle(() =>
    fits ? { minHeight: Math.max(0, keptHeight.get() - HEADER_HEIGHT) } : {},
  );
  return (
    <BottomSheetFlatList
      keyboardShouldPersistTaps="handled"
      enableFooterMarginAdjustment
      {...props}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={separatorFor({ keylines, variant })}
      style={[styles.list, sizeStyle, style]}
    />
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, flexShrink: 1 } });
