import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useEffect } from 'react';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/core/flags/flagContext';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useStoreContext } from '@/restaurants/storeContext';
import { useStaticMenuExperiment } from '../hooks/menuSwitches';
import { useScreenPath } from '../hooks/useScreenPath';

/** Whether this build lets the static menu stand in for a store. */
export const shouldUseStaticMenuFlag: boolean = true;

export function useStoreRequired() {
  const { noStoreSelected } = useStoreContext();
  const hasStaticMenu = useStaticMenuExperiment();
  // After a first start, a link may open this screen before the flag service has answered.
  const { ldUser } = useLDContext();
  // `useStaticMenuExperiment` may follow the flag one render late, so the flag itself is read too.
  const mayHaveStaticMenu = useFlag(LaunchDarklyFlag.ENABLE_STATIC_MENU) ?? !ldUser;
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const { pathname } = useScreenPath();
  const { navigate } = useNavigation();
  return {
    isStoreRequired: noStoreSelected && !(shouldUseStaticMenuFlag && (hasStaticMenu || mayHaveStaticMenu)),
    handleStoreLocatorRedirect: useStableCallback(() => {
      setStoreLocatorCallbackUrl(pathname);
      navigate(routes.storeLocator, { replace: true });
    }),
  };
}

/** Sends a guest without a store to the store locator, which brings them back here. */
export function StoreSelected({ children }: PropsWithChildren) {
  const { isStoreRequired, handleStoreLocatorRedirect } = useStoreRequired();
  // Only while focused, because the redirect would replace the screen on top.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isStoreRequired && isFocused) handleStoreLocatorRedirect();
  }, [isStoreRequired, isFocused, handleStoreLocatorRedirect]);
  return children;
}
