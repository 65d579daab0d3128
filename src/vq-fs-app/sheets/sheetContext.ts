import { createRef, useLayoutEffect } from 'react';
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

/** Called in a sheet's content: the guest can't leave the sheet while money is under way. */
export function useSheetHold(isUnderWay: boolean) {
  const { holdSheet } = useSheetContext();
  useLayoutEffect(() => {
    if (!isUnderWay) return undefined;
    holdSheet(true);
    return () => holdSheet(false);
  }, [isUnderWay, holdSheet]);
}

export function useDropdownSheet() {
  const { openDropdownSheet, closeSheet } = useSheetContext();
  return { openDropdownSheet, closeSheet };
}

export const useRegularSheetOptions = () => useSheetContext().sheetOptions;

export const useDropdownProps = () => useSheetContext().dropdownSheetOptions;

export const useSearchableDropdownProps = () => useSheetContext().searchableDropdownSheetOptions;
