import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useInsets } from '@/kit/device/useInsets';
import { Sheet as BottomSheet } from '@/vq-design-system/src';
import { type Panel, PanelWatch } from './PanelWatch';
import {
  useDropdownSheetContent,
  useRegularSheetContent,
  useSearchableDropdownSheetContent,
} from './sheetContent';
import { useSheetContext } from './sheetContext';

/** For this long after a sheet has opened, a reported close may still belong to the one before. */
const CLOSE_REPORT_MS = 500;

/** Draws what `SheetProvider` holds. The root mounts it once, over the navigator. */
export function Sheet() {
  const { sheetContainerProps, _variant, isHeld, _ref, resetSheet } = useSheetContext();
  const { top } = useInsets();
  const isFocused = useIsFocused();
  const regular = useRegularSheetContent(_variant);
  const dropdown = useDropdownSheetContent(_variant);
  const searchable = useSearchableDropdownSheetContent(_variant);
  const isOpen = _variant !== null;
  const panel = useRef<Panel>(null);
  const hasRisen = useRef(false);
  const isReportOwed = useRef(false);
  const openedAt = useRef(0);

  useEffect(() => {
    if (isOpen) openedAt.current = performance.now();
    else if (hasRisen.current) {
      isReportOwed.current = true;
      _ref.current?.close();
    }
    hasRisen.current = isOpen;
  }, [isOpen, _ref]);

  // Stable, because the library keeps calling the function from the render in which the sheet began to close.
  const handleClose = useStableCallback(() => {
    const isLate = isReportOwed.current && performance.now() - openedAt.current < CLOSE_REPORT_MS;
    isReportOwed.current = false;
    if (!isOpen) return;
    // Raises the sheet again if it mustn't be closed (money is being sent), if the report belongs to the sheet before
    // it, or if the panel is in fact up.
    if (isHeld || isLate || panel.current?.isUp()) return _ref.current?.expand();
    hasRisen.current = false;
    resetSheet();
  });

  const lowerIfEmpty = useStableCallback(() => {
    if (!isOpen) _ref.current?.close();
  });

  return (
    <BottomSheet
      ref={_ref}
      onClose={handleClose}
      topInset={top}
      isCovered={!isFocused}
      {...sheetContainerProps}
      {...(isHeld && { closeOnOverlayClick: false, disableDragIndicator: true })}
    >
      {[...regular, ...dropdown, ...searchable]}
      <PanelWatch ref={panel} isEmpty={!isOpen} onUpWhileEmpty={lowerIfEmpty} />
    </BottomSheet>
  );
}
