/*
 * Copies the guest's loyalty user, offers and card from the servers to where the app reads them:
 * the first two go to the store, the card to the device cache. Both components render nothing and
 * work through effects. The offers answer feeds three of these: the plain list, the surprise and
 * the personalized offers. In the other direction, two flags in the store make the loader read
 * again, and it lowers them itself.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { GetLoyaltyOffersDocument, LoyaltyUserDocument } from '@/api/gateway/generated/loyaltyEngine';
import { useGetLoyaltyOffersQuery, useLoyaltyUserQuery } from '@/api/gateway/generated/loyaltyEngine.hooks';
import { useQueryRetries, useRetries } from '@/api/network/useRetries';
import { useLocaleSmartBlockContent } from '@/content/useLocaleSmartBlockContent';
import { useAppDependencies } from '@/core/container/appContext';
import noop from '@/core/utils/noop';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import type { EngineOffer } from '../model/engineRecords';
import { isSurpriseOffer, isValidOfferIncentive, type LoyaltyOffer } from '../model/incentives';
import { useLoyaltyActiveCard } from '../useLoyaltyActiveCard';
import { mergePersonalizedData } from './personalizedOffers';
import { isPersonalized, usePersonalizedOffers } from './usePersonalizedOffers';

function useKeepPersonalizedOffers(offers: readonly EngineOffer[] | undefined) {
  const dispatch = useAppDispatch();
  const [load] = usePersonalizedOffers();
  const { transformSmartBlockContent } = useLocaleSmartBlockContent();
  // An effect event, so that a new load function between renders doesn't start the loading again.
  const loadNow = useEffectEvent(load);
  useEffect(() => {
    if (!offers) return;
    // The cleanup sets this to false when the offers change or the component unmounts. A slow
    // answer for an earlier list then can't overwrite the newer one.
    let isLatest = true;
    loadNow(offers).then((data) => {
      // Without data the personalized offers already in the store stay as they are.
      if (!isLatest || !data) return;
      const merged = offers
        .filter(isPersonalized)
        .map((engineOffer) => mergePersonalizedData({ ...data, engineOffer, transformSmartBlockContent }));
      dispatch(actions.loyalty.setPersonalizedOffers(merged.filter(isValidOfferIncentive) as LoyaltyOffer[]));
    });
    return () => {
      isLatest = false;
    };
  }, [offers, transformSmartBlockContent, dispatch]);
}

/** Offers a surprise once for each run of the app, so that one which the guest has declined doesn't return. */
function useOfferSurprise(offers: readonly EngineOffer[] | undefined) {
  const dispatch = useAppDispatch();
  const hasDocuments = useAppSelector(selectors.loyalty.selectCmsSurpriseOffers).length > 0;
  // Joined into one text so that a reloaded list compares by value: surprises 7 and 9 give "7,9"
  // both times, although the arrays differ. It is undefined until offers have arrived.
  const surpriseIds = offers
    ?.filter(isSurpriseOffer)
    .map(({ id }) => id)
    .join();
  // Starts as the empty text, which is also what a list without surprises gives, so such a list
  // dispatches nothing at first.
  const offeredIds = useRef('');
  useEffect(() => {
    // Waits until both the documents and the offers are there, whichever comes last. The ids are
    // noted only after that, so an early run doesn't use up the surprise.
    if (!hasDocuments || surpriseIds === undefined || surpriseIds === offeredIds.current) return;
    offeredIds.current = surpriseIds;
    dispatch(actions.loyalty.setSurpriseOfferIfAvailable());
  }, [hasDocuments, surpriseIds, dispatch]);
}

/** Fills the store with the signed-in guest's loyalty user and offers, and reads them again when the store asks. */
export function LoyaltyUserLoader({ loyaltyId }: { loyaltyId: string }) {
  const dispatch = useAppDispatch();
  const client = useApolloClient();
  const user = useLoyaltyUserQuery({ variables: { loyaltyId }, notifyOnNetworkStatusChange: false });
  const userOffers = useGetLoyaltyOffersQuery({
    variables: { loyaltyId, where: { omitInvalids: true } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: false,
  });
  const loyaltyUser = user.data?.loyaltyUserV2;
  const offers = userOffers.data?.loyaltyOffersV2;
  // Loading counts only until there is a user, so reading again in the background doesn't put a
  // loading state over known data.
  const isLoading = user.loading && !loyaltyUser;

  useQueryRetries(user);
  useQueryRetries(userOffers);

  // The loading state is passed on even without a user. A missing user leaves the stored one in
  // place.
  useEffect(() => {
    dispatch(actions.loyalty.setLoyaltyLoading(isLoading));
    if (!loyaltyUser) return;
    dispatch(actions.loyalty.setUser(loyaltyUser));
    dispatch(
      actions.loyalty.setOfferRedemptionAvailableAfter(
        loyaltyUser.offerRedemptionAvailability?.availableAfter ?? null,
      ),
    );
  }, [loyaltyUser, isLoading, dispatch]);
  // Undefined offers are held back, but an empty list is an answer and replaces what is stored.
  useEffect(() => {
    if (offers) dispatch(actions.loyalty.setUserOffers(offers));
  }, [offers, dispatch]);
  useOfferSurprise(offers);
  useKeepPersonalizedOffers(offers);

  // The client logs a failure, and the store keeps what it has.
  const shouldRefetchOffers = useAppSelector(selectors.loyalty.selectShouldRefetchOffers);
  const hasOrdered = useAppSelector(selectors.loyalty.selectShouldRefetchRewards);
  // Reads the offers again each time, and the user as well after an order. The effect event sees
  // the hasOrdered of the latest render, and that value stays the same within this call although
  // the flag is lowered first.
  const reload = useEffectEvent(() => {
    // Lowered before the reading starts, so that a request made meanwhile raises the flag again
    // and leads to another reading.
    dispatch(actions.loyalty.setShouldRefetchOffers(false));
    dispatch(actions.loyalty.setShouldRefetchRewards(false));
    const include = hasOrdered ? [GetLoyaltyOffersDocument, LoyaltyUserDocument] : [GetLoyaltyOffersDocument];
    const reading = client.refetchQueries({ include }).catch(noop);
    if (!hasOrdered) return;
    // The query itself doesn't tell, and a guest who has pressed "Try again" must see it.
    if (!loyaltyUser) {
      dispatch(actions.loyalty.setLoyaltyLoading(true));
      // The failure was already caught above, so this also runs after a failed reading and the
      // loading state can't get stuck.
      void reading.then(() => dispatch(actions.loyalty.setLoyaltyLoading(false)));
    }
    const { cache } = client;
    // Removes the guest's rewards and the card transactions from the cache, so that the next read
    // of them can't be answered with values from before the order.
    cache.evict({ id: cache.identify({ __typename: 'LoyaltyUser', id: loyaltyId }), fieldName: 'rewards' });
    cache.evict({ id: 'ROOT_QUERY', fieldName: 'getLoyaltyCardTransactions' });
  });
  // Lowering the flags runs this effect once more, and the condition then ends the cycle.
  useEffect(() => {
    if (shouldRefetchOffers || hasOrdered) reload();
  }, [shouldRefetchOffers, hasOrdered]);

  return null;
}

/** Keeps the card on the device, for the counter and the cart while the servers can't name it. */
export function OfflineCardKeeper() {
  const { cache } = useAppDependencies();
  const { activeCard, error, refetchActiveCard } = useLoyaltyActiveCard();
  // Taken apart so that the effect below depends on the values: a new activeCard object with the
  // same card writes nothing.
  const { cardId, barcode, donationUpcharge } = activeCard ?? {};
  // Retries only while there is no card at all. An error beside a known card is left alone.
  useRetries(error !== undefined && !activeCard, refetchActiveCard);
  useEffect(() => {
    // Both values are needed. Without them nothing is written, and a card kept earlier stays on
    // the device.
    if (cardId && barcode) cache.set('loyaltyCard', { cardId, barcode, donationUpcharge });
  }, [cardId, barcode, donationUpcharge, cache]);
  return null;
}
