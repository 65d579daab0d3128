import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { VStack } from '@/vq-design-system/src';
import { SkeletonArea } from '@/vq-design-system/src/skeleton/SkeletonArea';
import { getMockOffers, isListNew, type OffersModule } from '../../offers-module/offerModuleEntry';
import { useOffers } from '../../offers-module/useOffers';
import { Challenges } from './Challenges';
import { OfferList, type OfferListProps } from './OfferList';

const sampleOffers = getMockOffers();

const listsOf = (module: OffersModule) => ({
  module,
  offers: module.getOffers(),
  challenges: module.getChallenges(),
  loading: module.getOffers().length === 0,
});

/** The module's lists, refreshed whenever the screen gains the focus. A list that is not new stays the same object. */
function useFreshLists() {
  const module = useOffers();
  const [lists, setLists] = useState(() => listsOf(module));
  // Another guest or language has a module of its own.
  if (lists.module !== module) setLists(listsOf(module));

  useFocusEffect(
    useCallback(() => {
      setLists((last) => ({ ...last, loading: last.offers.length === 0 }));
      const takeLists = () => {
        const { offers, challenges } = listsOf(module);
        setLists((last) =>
          last.module === module
            ? {
                module,
                offers: isListNew(offers, last.offers) ? offers : last.offers,
                challenges: isListNew(challenges, last.challenges) ? challenges : last.challenges,
                loading: false,
              }
            : last,
        );
      };
      module.updateOffers().catch(logFailure('The offers could not be refreshed')).then(takeLists);
    }, [module]),
  );
  return lists;
}

export function OffersAndChallenges({ offerListProps }: { offerListProps: Omit<OfferListProps, 'offers'> }) {
  const { loading, offers, challenges } = useFreshLists();
  return (
    <SkeletonArea connect={loading}>
      <VStack space="4" testID={loading ? 'offers-loading' : 'offers-and-challenges'} aria-hidden={loading}>
        {!loading && challenges.length > 0 && <Challenges challenges={challenges} />}
        <OfferList {...offerListProps} offers={loading ? sampleOffers : offers} />
      </VStack>
    </SkeletonArea>
  );
}
