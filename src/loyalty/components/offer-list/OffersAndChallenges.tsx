/*
 * Loads offers and challenges, keeps them up to date and chooses between skeleton, failure notice
 * and lists. `useFreshLists` copies the module's lists into React state, and the component draws
 * from that copy. While loading, sample offers give the skeleton its shape.
 */
import { useCallback, useEffect, useState } from 'react';
import { useNetworkContext } from '@/api/network/networkContext';
import { logFailure } from '@/core/logging/logFailure';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { Box, VStack } from '@/vq-design-system/src';
import { SkeletonArea } from '@/vq-design-system/src/skeleton/SkeletonArea';
import { getMockOffers, isListNew, type OffersModule } from '../../offers-module/offerModuleEntry';
import { useOffers } from '../../offers-module/useOffers';
import { Challenges } from './Challenges';
import { OfferList, type OfferListProps } from './OfferList';

/**
 * Created once and passed on only while loading, so the skeleton's cards stay the same between
 * renders.
 */
const sampleOffers = getMockOffers();

/**
 * With no offers held yet, the state starts as loading, so the skeleton shows before the first
 * refresh rather than the empty notice.
 */
const listsOf = (module: OffersModule) => ({
  module,
  offers: module.getOffers(),
  challenges: module.getChallenges(),
  loading: module.getOffers().length === 0,
  hasFailed: false,
});

/** The offers module's lists, reloaded whenever the screen comes into sight. Unchanged lists keep their identity. */
function useFreshLists() {
  const module = useOffers();
  const isInSight = useIsInSight();
  const { connected } = useNetworkContext().connection;
  const [lists, setLists] = useState(() => listsOf(module));
  // A change of guest or language creates a new module.
  if (lists.module !== module) setLists(listsOf(module));

  const refresh = useCallback(async () => {
    // The skeleton returns only if there are no offers to show; otherwise the old list stays
    // visible during the refresh.
    setLists((last) => ({ ...last, loading: last.offers.length === 0 }));
    const outcome = await module.updateOffers();
    // Success is exactly `true`. Any other outcome is logged and sets `hasFailed`, yet the notice
    // appears only when no offers are held.
    if (outcome !== true) logFailure('The offers could not be refreshed')(outcome);
    const { offers, challenges } = listsOf(module);
    // The module may have changed while the update was running. Comparing it with the one in state
    // drops a late result, so one guest's offers can't replace another's. The functional form
    // compares with the state at that moment, not the one captured before the wait.
    setLists((last) =>
      last.module === module
        ? {
            module,
            offers: isListNew(offers, last.offers) ? offers : last.offers,
            challenges: isListNew(challenges, last.challenges) ? challenges : last.challenges,
            loading: false,
            hasFailed: outcome !== true,
          }
        : last,
    );
  }, [module]);
  // Coming into sight, regaining the connection or getting a new module starts a refresh. The
  // module counts because `refresh` is rebuilt with it.
  useEffect(() => {
    if (isInSight && connected) void refresh();
  }, [isInSight, connected, refresh]);
  return { ...lists, refresh };
}

export function OffersAndChallenges({ offerListProps }: { offerListProps: Omit<OfferListProps, 'offers'> }) {
  const { loading, offers, challenges, hasFailed, refresh } = useFreshLists();
  return (
    <SkeletonArea connect={loading}>
      <VStack space="4" testID={loading ? 'offers-loading' : 'offers-and-challenges'} aria-hidden={loading}>
        {!loading && challenges.length > 0 && <Challenges challenges={challenges} />}
        {!loading && hasFailed && offers.length === 0 ? (
          <Box mx="4">
            <LoadFailure messageId="offersUnavailable" onRetry={refresh} />
          </Box>
        ) : (
          <OfferList {...offerListProps} offers={loading ? sampleOffers : offers} />
        )}
      </VStack>
    </SkeletonArea>
  );
}
