import { type PropsWithChildren, type ReactElement, useCallback, useLayoutEffect, useState } from 'react';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import { useEffectOnUrlChange } from '../hooks/useEffectOnUrlChange';
import { MobileFooterContext } from '../mobileFooterContext';

interface Footer {
  element: ReactElement;
  pathname?: string;
}

export function MobileFooterProvider({ children }: PropsWithChildren) {
  const [footer, setFooter] = useState<Footer>();
  const isMobile = useIsMobileBp();

  // Removes the footer of the last screen. The new screen may have set its own before this runs, so the path is
  // compared.
  useEffectOnUrlChange((pathname) =>
    setFooter((shown) => (shown?.pathname === pathname ? shown : undefined)),
  );
  useLayoutEffect(() => {
    if (!isMobile) setFooter(undefined);
  }, [isMobile]);

  const __setFooterComponent = useCallback(
    (element: ReactElement | null, pathname?: string) =>
      setFooter(element ? { element, pathname } : undefined),
    [],
  );
  return (
    <MobileFooterContext value={{ FooterComponent: footer?.element ?? null, __setFooterComponent }}>
      {children}
    </MobileFooterContext>
  );
}
