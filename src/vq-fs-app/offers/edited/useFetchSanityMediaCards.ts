/*
 * Fetches marketing's cards and keeps them in state, next to the flag that switches them on. The
 * caller decides when to fetch and for which group. A failure is logged and leaves the cards as
 * they were.
 */
import { useCallback, useRef, useState } from 'react';
import { logFsFailure } from '../../analytics/logFsFailure';
import { getLanguage } from '../../copy/copy';
import { useSanityMediaCardsFlag } from '../../flags/flagHooks';
import { appEnv } from '../../session/environment';
import { useTransoraEligibility } from '../useTransoraEligibility';
import {
  fetchSanityClient,
  getMediaCardGroupPostSignUpQuery,
  getMediaCardGroupPreSignUpQuery,
  type MediaCardContent,
  type MediaCardGroups,
} from './mediaCardContent';

export function useFetchSanityMediaCards() {
  const sanityMediaCardsFlagEnabled = useSanityMediaCardsFlag();
  const [sanityMediaCards, setCards] = useState<MediaCardContent[]>([]);
  const [showTransoraOffer, checkTransoraEligibility] = useTransoraEligibility();
  const latestQuery = useRef('');

  // Keeps its identity, so that an effect depending on it doesn't fetch on each render.
  const fetchSanityMediaCards = useCallback((isPreSignUp: boolean) => {
    const query = (isPreSignUp ? getMediaCardGroupPreSignUpQuery : getMediaCardGroupPostSignUpQuery)(
      getLanguage(),
    );
    // If the guest's status changes during a fetch, two answers are on their way. The older query
    // no longer matches this one, so its late answer is dropped.
    latestQuery.current = query;
    fetchSanityClient(appEnv)
      .fetch<MediaCardGroups>(query)
      .then(([group]) => {
        // A missing group gives an empty list.
        if (query === latestQuery.current) setCards((group?.Cards ?? []).filter((card) => card !== null));
      })
      .catch(logFsFailure('Unable to fetch the media cards'));
  }, []);

  return {
    sanityMediaCardsFlagEnabled,
    sanityMediaCards,
    fetchSanityMediaCards,
    showTransoraOffer,
    checkTransoraEligibility,
  };
}
