import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { ERRORS } from '@/core/logging/catalogues/logMessages';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { brazeProvider, marketingContents } from '../marketing/marketingContents';
import type { MarketingAction } from '../marketing/marketingProviders';
import { sortActionsByRank } from '../model/quickActions';

const inRankOrder = (actions: readonly MarketingAction[], priority: MarketingAction['priority']) =>
  actions.filter((action) => action.priority === priority).sort(sortActionsByRank);

/** Read at each focus of the screen, in each language, and whenever the service has new cards. */
export function useMarketingCards() {
  const { language } = useLocale();
  const isFocused = useIsFocused();
  const [actions, setActions] = useState<readonly MarketingAction[]>();

  useEffect(() => {
    if (!isFocused) return;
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
  }, [isFocused, language]);

  return {
    high: inRankOrder(actions ?? [], 'high'),
    normal: inRankOrder(actions ?? [], 'normal'),
    isLoading: !actions,
  };
}
