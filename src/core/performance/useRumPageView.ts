import { useEffect } from 'react';
import { isWebPlatform } from '../config/environment';
import { useNativeNavigationFlag } from '../experiments/nativeNavigation';
import { monitoring } from './monitoring';

/** Reports a screen to monitoring where no navigator does so. A view lasts until the next one starts. */
export function useRumPageView(viewKey: string, viewName: string) {
  const isReportedByNavigator = useNativeNavigationFlag();
  useEffect(() => {
    if (!isReportedByNavigator && !isWebPlatform()) monitoring.startView(viewName || viewKey);
  }, [isReportedByNavigator, viewKey, viewName]);
}
