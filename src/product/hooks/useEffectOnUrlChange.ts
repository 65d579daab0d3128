import { useLayoutEffect, useRef } from 'react';
import { useRoute } from '@/core/navigation/useRoute';

/** Runs when the caller first shows, and whenever the active route's pathname has changed. */
export function useEffectOnUrlChange(onChange: (pathname: string) => void) {
  const { pathname } = useRoute();
  const seen = useRef<string>(undefined);
  useLayoutEffect(() => {
    if (seen.current === pathname) return;
    seen.current = pathname;
    onChange(pathname);
  });
}
