import { initialSheetOptions } from '@/core/ui-state/sheetOptions';
import { useUIContext } from '@/core/ui-state/uiContext';
import { fillSheet, type SheetFilling } from './fillSheet';

/** The app's one bottom sheet, for any screen that has something to show in it. */
export function useAppSheet() {
  const { sheetOpen, sheetOptions, setSheetOptions, setSheetOpen } = useUIContext();
  // A closed sheet begins afresh, so that one feature's settings don't carry over to the next.
  const fill = (filling: SheetFilling) =>
    setSheetOptions(fillSheet(sheetOpen ? sheetOptions : initialSheetOptions, filling));
  return {
    /** Changes what the sheet shows, whether it is open or not. */
    fillSheet: fill,
    openSheet: (filling: SheetFilling) => {
      fill(filling);
      setSheetOpen(true);
    },
    closeSheet: () => setSheetOpen(false),
  };
}
