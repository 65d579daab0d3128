import { initialSheetOptions } from '@/core/ui-state/sheetOptions';
import { useUIContext } from '@/core/ui-state/uiContext';
import { fillSheet, type SheetFilling } from './fillSheet';

/** The app's one bottom sheet, for any screen that has something to show in it. */
export function useAppSheet() {
  const { sheetOpen, sheetOptions, setSheetOptions, setSheetOpen } = useUIContext();
  // If the sheet is closed, it starts with the default settings instead of those of the last feature.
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
