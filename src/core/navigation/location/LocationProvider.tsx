/*
 * Supplies the screens with the current path, the one before it and the errand for which a guest
 * is choosing a store. The errand is created once and read by subscription.
 */
import { type PropsWithChildren, useState, useSyncExternalStore } from 'react';
import { useSignOutTask } from '../../storage/useSignOutTask';
import { useRoute } from '../useRoute';
import { createErrand } from './errand';
import { LocationContext } from './locationContext';

/** Stands inside the navigation container and outside every navigator, so that it sees the whole app's route. */
export function LocationProvider({ children }: PropsWithChildren) {
  const { pathname } = useRoute();
  const [visit, setVisit] = useState<{ pathname: string; referrer?: string }>({ pathname });
  const [errand] = useState(createErrand);
  const { returnTo } = useSyncExternalStore(errand.subscribe, errand.get);
  useSignOutTask(errand.drop);

  // Setting state while rendering makes React render again before the children, so they don't see
  // the new path with an old referrer. The condition ends the loop.
  if (visit.pathname !== pathname) setVisit({ pathname, referrer: visit.pathname });

  return (
    <LocationContext
      value={{
        location: { pathname },
        referrerLocation: visit.referrer,
        storeLocatorCallbackUrl: returnTo,
        setStoreLocatorCallbackUrl: errand.returnTo,
        errand,
      }}
    >
      {children}
    </LocationContext>
  );
}
