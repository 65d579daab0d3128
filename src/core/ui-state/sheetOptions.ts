import type { ReactNode } from 'react';

export interface SheetContainerProps {
  /** The heights the sheet rests at, such as "80%". */
  detents?: string[];
  /** The detent it opens at; -1 for closed. */
  defaultDetent?: number;
  disableDragIndicator?: boolean;
  closeOnOverlayClick?: boolean;
  overlayVisible?: boolean;
  children?: ReactNode;
  topInset?: number;
}

/** Props that are passed on to one part of the design system's sheet. */
type SheetPartProps = Record<string, unknown>;

export interface SheetOptions {
  sheetContent: { bodyContent?: ReactNode; footerContent?: ReactNode };
  sheetProps: {
    containerProps?: SheetContainerProps;
    /** Without these the sheet has no header. */
    headerProps?: SheetPartProps;
    bodyProps?: SheetPartProps;
    footerProps?: SheetPartProps;
  };
  /** Closing the sheet empties it. */
  resetContentsOnClose: boolean;
}

export const DEFAULT_SHEET_PROPS: SheetContainerProps = {
  detents: ['15%', '30%', '45%', '70%'],
  defaultDetent: -1,
  disableDragIndicator: false,
  closeOnOverlayClick: true,
  overlayVisible: true,
  children: undefined,
};

export const RESET_CONTENTS_ON_CLOSE = true;

export const initialSheetOptions: SheetOptions = {
  sheetContent: {},
  sheetProps: { containerProps: DEFAULT_SHEET_PROPS },
  resetContentsOnClose: RESET_CONTENTS_ON_CLOSE,
};

export const withResetProps = (options: SheetOptions, withDefaults: boolean): SheetOptions => ({
  ...options,
  sheetProps: withDefaults ? { containerProps: DEFAULT_SHEET_PROPS } : {},
});

/** Removes the sheet's content, and the header that belonged to it. */
export function withoutContents(options: SheetOptions): SheetOptions {
  const { headerProps, ...sheetProps } = options.sheetProps;
  return { ...options, sheetProps, sheetContent: {} };
}
