import type { ReactNode } from 'react';
import type { SheetContainerProps, SheetOptions } from '@/core/ui-state/sheetOptions';

type SheetProps = SheetOptions['sheetProps'];

export interface SheetFilling extends Omit<SheetProps, 'containerProps'> {
  bodyContent?: ReactNode;
  footerContent?: ReactNode;
  /** Laid over the settings that the sheet has now. */
  containerProps?: SheetContainerProps;
  /** False keeps the content for the next time that the sheet opens. */
  resetContentsOnClose?: boolean;
}

/** The sheet's options with other content. Its container keeps the settings that the content doesn't name. */
export const fillSheet = (
  current: SheetOptions,
  { bodyContent, footerContent, containerProps, resetContentsOnClose = true, ...partProps }: SheetFilling,
): SheetOptions => ({
  sheetContent: { bodyContent, footerContent },
  sheetProps: {
    ...partProps,
    containerProps: { ...current.sheetProps.containerProps, ...containerProps },
  },
  resetContentsOnClose,
});
