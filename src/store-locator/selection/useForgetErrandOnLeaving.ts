import { useEffect, useEffectEvent } from 'react';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { routes } from '@/core/navigation/routes';

/** For each screen on which a store can be chosen: what waited for a store ends when the guest leaves without one. */
export function useForgetErrandOnLeaving() {
  const { errand } = useLocationContext();
  const leave = useEffectEvent(() => {
    if (!getCurrentPathname().startsWith(routes.storeLocator)) errand.choiceLeft();
  });
  useEffect(() => () => leave(), []);
}
