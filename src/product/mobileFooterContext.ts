import { createContext, type ReactElement, useContext } from 'react';
import noop from '@/core/utils/noop';

export const FIXED_STICKY_FOOTER_HEIGHT = 85;
export const FIXED_TOAST_HEIGHT = '50px';

/** The one place at the bottom of the screen that a screen may fill. */
export interface MobileFooterContextValue {
  FooterComponent: ReactElement | null;
  /** `pathname` is the address that the footer belongs to. */
  __setFooterComponent: (footer: ReactElement | null, pathname?: string) => void;
}

export const MobileFooterContext = createContext<MobileFooterContextValue>({
  FooterComponent: null,
  __setFooterComponent: noop,
});

export const useMobileFooterComponent = () => useContext(MobileFooterContext).FooterComponent;
