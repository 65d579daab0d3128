import { type PropsWithChildren, type ReactElement, useLayoutEffect, useState } from 'react';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import { useEffectOnUrlChange } from '../hooks/useEffectOnUrlChange';
import { MobileFooterContext } from '../mobileFooterContext';

/** Clears in layout effects, which all run before the effect in which a new screen publishes its footer. */
export function MobileFooterProvider({ children }: PropsWithChildren) {
  const [FooterComponent, setFooter] = useState<ReactElement | null>(null);
  const isMobile = useIsMobileBp();

  useEffectOnUrlChange(() => setFooter(null));
  useLayoutEffect(() => {
    if (!isMobile) setFooter(null);
  }, [isMobile]);

  return (
    <MobileFooterContext value={{ FooterComponent, __setFooterComponent: setFooter }}>
      {children}
    </MobileFooterContext>
  );
}
