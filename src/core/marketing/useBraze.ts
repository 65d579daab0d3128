import { useEffect, useState } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import noop from '@/core/utils/noop';
import { BrazeAdapter } from './brazeAdapter';
import type { MarketingContextValue } from './marketingContext';

const logFailure = (message: string) => (error: unknown) => defaultLogger.warn({ error, message });

const createBraze = (): MarketingContextValue => ({
  initBraze: noop,
  getCachedContentCards: BrazeAdapter.getContentCards,
  setUserId(id) {
    BrazeAdapter.changeUser(id);
    void BrazeAdapter.requestImmediateDataFlush();
    return BrazeAdapter.requestContentCardsRefresh().catch(logFailure('Content cards stay as they were'));
  },
  toggleContentCards: () =>
    void BrazeAdapter.launchContentCards().catch(logFailure('The content cards did not open')),
});

/** One value for the life of the component. What is queued goes out when it leaves. */
export function useBraze() {
  const [braze] = useState(createBraze);
  useEffect(() => () => void BrazeAdapter.requestImmediateDataFlush(), []);
  return braze;
}
