/*
 * Gives a component one object for its dealings with Braze, whose functions pass everything on to
 * `BrazeAdapter` and keep no state.
 */
import { useEffect, useState } from 'react';
import { logFailure } from '../logging/logFailure';
import noop from '../utils/noop';
import { BrazeAdapter } from './brazeAdapter';
import type { MarketingContextValue } from './marketingContext';

const createBraze = (): MarketingContextValue => ({
  initBraze: noop,
  getCachedContentCards: BrazeAdapter.getContentCards,
  // The user changes before the refresh is requested, so that the cards are fetched for the new
  // one. The flush isn't waited for; the returned promise follows the refresh alone.
  setUserId(id) {
    BrazeAdapter.changeUser(id);
    void BrazeAdapter.requestImmediateDataFlush();
    return BrazeAdapter.requestContentCardsRefresh().catch(
      logFailure('Content cards stay as they were', 'warn'),
    );
  },
  toggleContentCards: () =>
    void BrazeAdapter.launchContentCards().catch(logFailure('The content cards did not open', 'warn')),
});

/** One value for the life of the component. What is queued goes out when it leaves. */
export function useBraze() {
  const [braze] = useState(createBraze);
  useEffect(() => () => void BrazeAdapter.requestImmediateDataFlush(), []);
  return braze;
}
