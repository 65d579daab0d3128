import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { cloneElement, use } from 'react';
import { SheetPartsContext } from './sheetPartsContext';

/** One component for as long as the sheet lives, so that a footer that changes is not mounted anew. */
export function SheetFooterSlot({ animatedFooterPosition }: BottomSheetFooterProps) {
  const { footer } = use(SheetPartsContext);
  return footer && cloneElement(footer, { animatedFooterPosition });
}
