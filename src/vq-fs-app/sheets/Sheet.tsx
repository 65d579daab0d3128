import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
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

/** How long after the next sheet has been opened the last one may still report that it has closed. */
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

  // Stable, or the report would come to the function of the drawing in which the sheet began to close.
  const handleClose = useStableCallback(() => {
    const isLate = isReportOwed.current && performance.now() - openedAt.current < CLOSE_REPORT_MS;
    isReportOwed.current = false;
    if (!isOpen) return;
    // The late report about one sheet must not take away the next, nor a mistaken report this one. And the guest may
    // have pressed the close button in the same moment as the one that sends money.
    if (isHeld || isLate || panel.current?.isUp()) return _ref.current?.expand();
    hasRisen.current = false;
    resetSheet();
  });

  const takesBackButton = isHeld && isFocused;
  useEffect(() => {
    if (!takesBackButton) return undefined;
    // It would leave the screen under the sheet.
    const backButton = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => backButton.remove();
  }, [takesBackButton]);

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
