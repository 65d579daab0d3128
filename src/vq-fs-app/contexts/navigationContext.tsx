import { createContext, type PropsWithChildren, useState } from 'react';
import noop from '@/core/utils/noop';

interface NavigationValue {
  /** Set by whoever changes what a screen underneath shows. That screen reloads, and clears it. */
  shouldRefreshPreviousScreen: boolean;
  setShouldRefreshPreviousScreen: (shouldRefresh: boolean) => void;
}

export const NavigationContext = createContext<NavigationValue>({
  shouldRefreshPreviousScreen: false,
  setShouldRefreshPreviousScreen: noop,
});

export function NavigationProvider({ children }: PropsWithChildren) {
  const [shouldRefreshPreviousScreen, setShouldRefreshPreviousScreen] = useState(false);
  return (
    <NavigationContext value={{ shouldRefreshPreviousScreen, setShouldRefreshPreviousScreen }}>
      {children}
    </NavigationContext>
  );
}
