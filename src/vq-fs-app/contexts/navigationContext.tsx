import { createContext, type PropsWithChildren, useState } from 'react';
import noop from '@/core/utils/noop';

interface NavigationValue {
  /** Set this after changing data that an earlier screen shows. That screen then reloads and resets it. */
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
