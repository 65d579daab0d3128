/*
 * Loads the marketing cards for the current language and splits them by priority, each part sorted
 * by rank. While the screen is in sight, a listener repeats the read when the service reports new
 * cards. Out of sight, the last cards are kept.
 */
import { useEffect, useState } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { ERRORS } from '@/core/logging/catalogues/logMessages';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { brazeProvider, marketingContents } from '../marketing/marketingContents';
import type { MarketingAction } from '../marketing/marketingProviders';
import { sortActionsByRank } from '../model/quickActions';

/**
 * `filter` makes a new array, so sorting it in place leaves the state untouched.
 */
const inRankOrder = (actions: readonly MarketingAction[], priority: MarketingAction['priority']) =>
  actions.filter((action) => action.priority === priority).sort(sortActionsByRank);

/** Read whenever the screen comes into sight, in each language, and whenever the service has new cards. */
export function useMarketingCards() {
  const { language } = useLocale();
  const isInSight = useIsInSight();
  // Undefined means that no answer has come yet, while an empty array is an answer without cards.
  // A failed read becomes an empty array, so loading ends in that case too.
  const [actions, setActions] = useState<readonly MarketingAction[]>();

  useEffect(() => {
    if (!isInSight) return;
    // Each run of the effect has its own flag. An answer that arrives after the language has
    // changed or the screen has gone out of sight is dropped, so it can't overwrite newer cards.
    let isWanted = true;
    const load = () =>
      marketingContents
        .getForYouActions(language)
        .catch((error: unknown) => {
          defaultLogger.error({ message: ERRORS.MARKETING_CARDS_ERROR, error });
          return [];
        })
        .then((answer) => isWanted && setActions(answer));
    marketingContents.fetchForYouActions();
    void load();
    brazeProvider.addCardsUpdateListener(load);
    return () => {
      isWanted = false;
      brazeProvider.removeCardsUpdateListener();
    };
  }, [isInSight, language]);

  return {
    high: inRankOrder(actions ?? [], 'high'),
    normal: inRankOrder(actions ?? [], 'normal'),
    isLoading: !actions,
  };
}
