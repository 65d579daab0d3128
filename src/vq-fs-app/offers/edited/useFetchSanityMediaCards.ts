import { useCallback, useRef, useState } from 'react';
import { logFsFailure } from '@/vq-fs-app/analytics/logFsFailure';
import { getLanguage } from '@/vq-fs-app/copy/copy';
import { useSanityMediaCardsFlag } from '@/vq-fs-app/flags/flagHooks';
import { appEnv } from '@/vq-fs-app/session/environment';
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

  const fetchSanityMediaCards = useCallback((isPreSignUp: boolean) => {
    const query = (isPreSignUp ? getMediaCardGroupPreSignUpQuery : getMediaCardGroupPostSignUpQuery)(
      getLanguage(),
    );
    latestQuery.current = query;
    fetchSanityClient(appEnv)
      .fetch<MediaCardGroups>(query)
      .then(([group]) => {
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
