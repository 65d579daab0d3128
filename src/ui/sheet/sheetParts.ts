import type { ComponentProps } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';
import type { SheetOptions } from '@/core/ui-state/sheetOptions';
import type { Sheet } from '@/vq-design-system/src';

/** The sheet keeps this far from the status bar. */
const TOP_ROOM = 24;

/** And its buttons this far from the screen's end, or from what the phone draws there. */
const FOOT_ROOM = 24;
const SYSTEM_BAR_GAP = 8;

/** The settings of the sheet's parts as the options have them, fitted to the device. */
export function fitToDevice({ containerProps, footerProps }: SheetOptions['sheetProps'], insets: EdgeInsets) {
  const { _container }: ComponentProps<typeof Sheet.Footer> = footerProps ?? {};
  const pb = Math.max(FOOT_ROOM, insets.bottom + SYSTEM_BAR_GAP);
  return {
    containerProps: containerProps && { ...containerProps, topInset: TOP_ROOM + insets.top },
    footerProps: { ...footerProps, _container: { ..._container, pb } },
  };
}
