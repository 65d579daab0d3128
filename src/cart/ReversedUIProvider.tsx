/*
 * Holds the reversed-colours flag in state and shares it, with its setter, through a context.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { useMatch } from '@/core/navigation/location/locationContext';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { ReversedUIContext } from './reversedUIContext';

/** Colours stay reversed only on the home page of a signed-in guest. */
export function ReversedUIProvider({ children }: PropsWithChildren) {
  const [reversedUI, setReversedUI] = useState(false);
  const { isAuthenticated } = useAuthContext();
  const isAtBase = useMatch(routes.base);

  useEffect(() => {
    // The effect can only clear the flag. After a return to the home page the colours stay normal
    // until a consumer calls `setReversedUI(true)` again.
    if (!(isAuthenticated && isAtBase)) setReversedUI(false);
  }, [isAuthenticated, isAtBase]);

  return <ReversedUIContext value={{ reversedUI, setReversedUI }}>{children}</ReversedUIContext>;
}
