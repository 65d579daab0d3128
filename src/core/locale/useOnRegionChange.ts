import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocale } from './intlContext';

/** A change of region empties `regionSpecificLocalStorageKeys`. Whoever holds one of them in memory lets go here. */
export function useOnRegionChange(task: () => void) {
  const { region } = useLocale();
  const lastRegion = useRef(region);
  const run = useEffectEvent(task);
  useEffect(() => {
    if (region !== lastRegion.current) run();
    lastRegion.current = region;
  }, [region]);
}
