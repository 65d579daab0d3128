import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocale } from './intlContext';

/**
 * A change of region removes `regionSpecificLocalStorageKeys` from the phone. Use this to drop copies of those values
 * in memory.
 */
export function useOnRegionChange(task: () => void) {
  const { region } = useLocale();
  const lastRegion = useRef(region);
  const run = useEffectEvent(task);
  useEffect(() => {
    if (region !== lastRegion.current) run();
    lastRegion.current = region;
  }, [region]);
}
