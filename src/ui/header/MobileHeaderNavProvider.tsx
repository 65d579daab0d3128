/*
 * Keeps two header slots in state, one for the back button and one for the header's content, and
 * shares them with their setters through context.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { useIsMobileBp } from '../breakpoints/breakpoints';
import { type HeaderSlot, MobileHeaderNavContext } from './mobileHeaderNavContext';

/** Holds what screens hand to the header of a narrow window. */
export function MobileHeaderNavProvider({ children }: PropsWithChildren) {
  const [BackButtonComponent, __setBackButtonComponent] = useState<HeaderSlot>(null);
  const [HeaderComponent, __setHeaderComponent] = useState<HeaderSlot>(null);
  const isMobile = useIsMobileBp();

  // Leaving the mobile breakpoint empties the back button's slot. `HeaderComponent` is not
  // touched.
  useEffect(() => {
    if (!isMobile) __setBackButtonComponent(null);
  }, [isMobile]);

  const value = { BackButtonComponent, HeaderComponent, __setBackButtonComponent, __setHeaderComponent };
  return <MobileHeaderNavContext value={value}>{children}</MobileHeaderNavContext>;
}
