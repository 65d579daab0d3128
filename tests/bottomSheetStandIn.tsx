/*
 * Stands in for the bottom sheet library in tests: it takes the library's own mock and swaps its
 * default export for a sheet that renders the footer after the children, so tests can press the
 * footer's buttons.
 */
import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import type { ComponentType, PropsWithChildren } from 'react';

const library = require('@gorhom/bottom-sheet/mock');

/** The library's mock doesn't draw the footer, which has a sheet's buttons. */
class BottomSheet extends library.default {
  render() {
    const { children, footerComponent } = this.props as PropsWithChildren<
      Pick<BottomSheetProps, 'footerComponent'>
    >;
    const Footer = footerComponent as ComponentType | undefined;
    return (
      <>
        {children}
        {Footer && <Footer />}
      </>
    );
  }
}

/**
 * The replacements follow the spread, because later keys win.
 */
export const bottomSheetStandIn = {
  __esModule: true,
  ...library,
  default: BottomSheet,
  BottomSheetFooter: ({ children }: PropsWithChildren) => children,
};
