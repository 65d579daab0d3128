import { useState } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useTimeout } from '@/core/utils/useTimeout';
import { JoinNowOnce } from '../onboarding/JoinNowOnce';
import { LazyScreens } from './lazyScreens';

const AFTER_MS = 1000;

const { Sheet, OfflineHandler } = LazyScreens;

/** What may lie over every screen. It is loaded after the first one, while there is still a connection. */
export function Overlays() {
  const [isLoaded, setIsLoaded] = useState(false);
  const load = () =>
    Promise.all([Sheet.preload(), OfflineHandler.preload()]).then(
      () => setIsLoaded(true),
      (error) => defaultLogger.error({ error, message: 'The app’s sheet could not be loaded' }),
    );
  useTimeout(load, AFTER_MS);
  return (
    isLoaded && (
      <>
        <Sheet />
        <OfflineHandler />
        <JoinNowOnce />
      </>
    )
  );
}
