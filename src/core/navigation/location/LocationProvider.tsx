import { type PropsWithChildren, useState } from 'react';
import { useRoute } from '../useRoute';
import { LocationContext } from './locationContext';

/** Stands inside the navigation container and outside every navigator, so that it sees the whole app's route. */
export function LocationProvider({ children }: PropsWithChildren) {
  const { pathname } = useRoute();
  const [visit, setVisit] = useState<{ pathname: string; referrer?: string }>({ pathname });
  const [storeLocatorCallbackUrl, setStoreLocatorCallbackUrl] = useState('');

  if (visit.pathname !== pathname) setVisit({ pathname, referrer: visit.pathname });

  return (
    <LocationContext
      value={{
        location: { pathname },
        referrerLocation: visit.referrer,
        storeLocatorCallbackUrl,
        setStoreLocatorCallbackUrl,
      }}
    >
      {children}
    </LocationContext>
  );
}
