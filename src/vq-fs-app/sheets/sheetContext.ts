import { createRef } from 'react';
import noop from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { SheetRef } from '@/vq-design-system/src/components/composites/sheet/Sheet';
import { createSheetOperations } from './sheetOperations';
import { closedSheet } from './sheetOptions';

export const SheetContext = createQuietContext({
  ...closedSheet,
  _ref: createRef<SheetRef>(),
  ...createSheetOperations(noop),
});

/** The mini-app's one sheet. A caller that takes only operations is never redrawn by it. */
export const useSheetContext = () => SheetContext.useMembers();

export const useSheet = () => useSheetContext();

export function useDropdownSheet() {
  const { openDropdownSheet, closeSheet } = useSheetContext();
  return { openDropdownSheet, closeSheet };
}

export const useRegularSheetOptions = () => useSheetContext().sheetOptions;

export const useDropdownProps = () => useSheetContext().dropdownSheetOptions;

export const useSearchableDropdownProps = () => useSheetContext().searchableDropdownSheetOptions;
