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

  // A new screen publishes its footer before the change of address is heard here, and must keep it.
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
