import { createRef, type ReactNode, useLayoutEffect } from 'react';
import noop from '@/core/utils/noop';
import { createQuietContext } from '@/core/utils/quietContext';
import type { SheetRef } from '@/vq-design-system/src/components/composites/sheet/Sheet';
import { createSheetOperations } from './sheetOperations';
import { closedSheet, type RegularSheetProps } from './sheetOptions';

export const SheetContext = createQuietContext({
  ...closedSheet,
  _ref: createRef<SheetRef>(),
  ...createSheetOperations(noop),
});

/** The mini-app's sheet. Components that only read its functions aren't redrawn when it changes. */
export const useSheetContext = () => SheetContext.useMembers();

export const useSheet = () => useSheetContext();

/** For a sheet's content: while `isUnderWay` is true, the guest can't close the sheet. */
export function useSheetHold(isUnderWay: boolean) {
  const { holdSheet } = useSheetContext();
  useLayoutEffect(() => {
    if (!isUnderWay) return undefined;
    holdSheet(true);
    return () => holdSheet(false);
  }, [isUnderWay, holdSheet]);
}

/** For a sheet's content, which can't draw the header itself. */
export function useSheetHeader(headerProps: RegularSheetProps['headerProps']) {
  const { setSheetProps } = useSheetContext();
  useLayoutEffect(() => setSheetProps({ headerProps }), [headerProps, setSheetProps]);
}

/** For a sheet's content, which can't draw the footer itself. */
export function useSheetFooter(footer: ReactNode) {
  const { setSheetFooter } = useSheetContext();
  useLayoutEffect(() => setSheetFooter(footer), [footer, setSheetFooter]);
}

export function useDropdownSheet() {
  const { openDropdownSheet, closeSheet } = useSheetContext();
  return { openDropdownSheet, closeSheet };
}

export const useRegularSheetOptions = () => useSheetContext().sheetOptions;

export const useDropdownProps = () => useSheetContext().dropdownSheetOptions;

export const useSearchableDropdownProps = () => useSheetContext().searchableDropdownSheetOptions;
