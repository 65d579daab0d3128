import { useEffect, useRef } from 'react';
import { useStableCallback } from './useStableCallback';

/** Tells late answers whether the component is still there. The function keeps its identity. */
export function useIsMounted() {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useStableCallback(() => isMounted.current);
}
