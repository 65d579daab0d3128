import { useEffect, useRef } from 'react';
import { useInsets } from '@/kit/device/useInsets';
import { Sheet as BottomSheet } from '@/vq-design-system/src';
import {
  useDropdownSheetContent,
  useRegularSheetContent,
  useSearchableDropdownSheetContent,
} from './sheetContent';
import { useSheetContext } from './sheetContext';

/** How long the sheet may take to report that it has closed. */
const CLOSE_REPORT_MS = 500;

/** Draws what `SheetProvider` holds. The root mounts it once, over the navigator. */
export function Sheet() {
  const { sheetContainerProps, _variant, _ref, resetSheet } = useSheetContext();
  const { top } = useInsets();
  const regular = useRegularSheetContent(_variant);
  const dropdown = useDropdownSheetContent(_variant);
  const searchable = useSearchableDropdownSheetContent(_variant);
  const isOpen = _variant !== null;
  const hasRisen = useRef(false);
  const askedToCloseAt = useRef<number>(undefined);

  useEffect(() => {
    if (!isOpen && hasRisen.current) {
      askedToCloseAt.current = performance.now();
      _ref.current?.close();
    }
    hasRisen.current = isOpen;
  }, [isOpen, _ref]);

  const handleClose = () => {
    const askedAt = askedToCloseAt.current;
    askedToCloseAt.current = undefined;
    if (!isOpen) return;
    // The late report about one sheet must not take away the next.
    if (askedAt !== undefined && performance.now() - askedAt < CLOSE_REPORT_MS) return _ref.current?.expand();
    hasRisen.current = false;
    resetSheet();
  };

  return (
    <BottomSheet ref={_ref} onClose={handleClose} topInset={top} {...sheetContainerProps}>
      {[...regular, ...dropdown, ...searchable]}
    </BottomSheet>
  );
}
