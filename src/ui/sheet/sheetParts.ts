import type { ComponentProps } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';
import type { SheetOptions } from '@/core/ui-state/sheetOptions';
import type { Sheet } from '@/vq-design-system/src';

/** The sheet keeps this far from the status bar. */
const TOP_ROOM = 24;

type FooterProps = ComponentProps<typeof Sheet.Footer>;

/** The settings of the sheet's parts as the options have them, fitted to the device. */
export function fitToDevice(
  { containerProps, footerProps }: SheetOptions['sheetProps'],
  insets: EdgeInsets,
  isIOS: boolean,
) {
  const fittedFooter: FooterProps | undefined =
    footerProps && isIOS ? { ...footerProps, _container: { pb: insets.bottom } } : footerProps;
  return {
    containerProps: containerProps && { ...containerProps, topInset: TOP_ROOM + insets.top },
    footerProps: fittedFooter,
  };
}
