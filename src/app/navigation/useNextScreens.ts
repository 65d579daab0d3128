import { useEffect } from 'react';
import noop from '@/core/utils/noop';
import { SignUpHome } from '@/identity/screenTable';
import { LazyScreens } from './lazyScreens';

const AFTER_MS = 2000;

/** Loads the screens to which the first one leads, so that the next press needn't wait for them. */
export function useNextScreens() {
  useEffect(() => {
    const load = () => {
      // Opening a screen tries again, and says so when it fails.
      for (const screen of [SignUpHome, LazyScreens.Scan]) screen.preload().catch(noop);
    };
    const timer = setTimeout(load, AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}
