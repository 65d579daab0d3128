import type { BottomSheetProps } from '@gorhom/bottom-sheet';
import type { ComponentType, PropsWithChildren } from 'react';

const library = require('@gorhom/bottom-sheet/mock');

/** The library's own stand-in draws no footer, which is where a sheet's buttons are. */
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

export const bottomSheetStandIn = {
  __esModule: true,
  ...library,
  default: BottomSheet,
  BottomSheetFooter: ({ children }: PropsWithChildren) => children,
};
