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

  useEffect(() => (isOpen ? () => _ref.current?.close() : undefined), [isOpen, _ref]);

  const handleClose = useStableCallback((hasGuestClosed: boolean) => {
    if (!isOpen) return;
    // The panel rises again if it was lowered for the sheet before this one, if it mustn't be closed (money is being
    // sent), or if it is in fact up.
    if (!hasGuestClosed || isHeld || panel.current?.isUp()) return _ref.current?.expand();
    resetSheet();
  });

  const lowerIfEmpty = useStableCallback(() => {
    if (!isOpen) _ref.current?.close();
  });

  return (
    <BottomSheet
      ref={_ref}
      // The library calls the function from the render in which the panel began to close.
      onClose={() => handleClose(isOpen)}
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
