import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ComponentProps, use } from 'react';
import { StyleSheet } from 'react-native';
import { useAnimatedStyle } from 'react-native-reanimated';
import { kit } from '../../../kit';
import { Box } from '../../primitives/layout/Box';
import { DropdownSheetContext } from './dropdownSheetContext';
import { HEADER_HEIGHT, useKeptHeight, useSheetMeasures } from './sheetMeasures';

type SheetBodyProps = Omit<ComponentProps<typeof BottomSheetScrollView>, 'testID'> & {
  testID?: string;
  /** Leaves room for the sheet's header. */
  hasHeader?: boolean;
  /** Limits a sheet that is as high as its content. */
  maxHeight?: number;
};

/** The part of a sheet that scrolls when there is more of it than room. */
export function SheetBody({
  children,
  testID = 'sheet-body',
  hasHeader = false,
  contentContainerStyle,
  style,
  maxHeight,
  ...props
}: SheetBodyProps) {
  const { space } = kit.useTheme();
  const fits = use(DropdownSheetContext).detents === undefined;
  const { footerHeight } = useSheetMeasures();
  const keptHeight = useKeptHeight();
  const headerHeight = hasHeader ? HEADER_HEIGHT : 0;

  const sizeStyle = useAnimatedStyle(() => {
    const marginBottom = footerHeight.get();
    if (!fits) return { marginBottom };
    return {
      marginBottom,
      minHeight: Math.max(0, keptHeight.get() - headerHeight - marginBottom),
      ...(maxHeight && { maxHeight }),
    };
  });

  return (
    <BottomSheetScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      style={[styles.body, { marginTop: headerHeight }, sizeStyle, style]}
      contentContainerStyle={[{ paddingHorizontal: space[4], flexGrow: fits ? 0 : 1 }, contentContainerStyle]}
    >
      <Box flexGrow={1} testID={testID}>
        {children}
      </Box>
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({ body: { flexGrow: 1, flexShrink: 1 } });
