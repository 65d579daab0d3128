import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useLoyaltySystemwideOffersQuery } from '@/api/content/generated/incentives.hooks';
import { GetLoyaltyOffersDocument } from '@/api/gateway/generated/loyaltyEngine';
import { useQueryRetries } from '@/api/network/useRetries';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import noop from '@/core/utils/noop';
import { actions, selectors, useAppSelector, useAppStore } from '@/state/store';
import { DISCOUNT_OFFER_CART_ID } from '../model/appliedIncentives';
import type { LoyaltyOffer } from '../model/incentives';
import { useIsLoyaltyEnabled } from '../useIsLoyaltyEnabled';

/** Feeds the store with the content system's offers, once there is a loyalty user to offer them to. */
export function useLoyaltyOffers() {
  const store = useAppStore();
  const client = useApolloClient();
  const loyaltyId = useAppSelector(selectors.loyalty.selectUser)?.id;
  const hasStandardOffers = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_STANDARD_OFFERS) === true;
  const isEnabled = useIsLoyaltyEnabled() && hasStandardOffers;
  const query = useLoyaltySystemwideOffersQuery({
    skip: !isEnabled || !loyaltyId,
    notifyOnNetworkStatusChange: false,
  });
  const { data } = query;
  const isLoading = query.loading && !data;
  useQueryRetries(query);

  // All offers loaded so far, by id. The same offer in another language replaces the old one.
  const gathered = useRef(new Map<string, LoyaltyOffer>());
  const complete = useEffectEvent((offers: readonly LoyaltyOffer[]) => {
    for (const offer of offers) gathered.current.set(offer._id, offer);
    store.dispatch(actions.loyalty.setCmsOffers([...gathered.current.values()]));
    const ids = selectors.loyalty
      .selectAppliedOffers(store.getState())
      .filter(({ swap, cartId }) => swap || cartId === DISCOUNT_OFFER_CART_ID)
      .map(({ id }) => id ?? '');
    if (ids.length === 0) return;
    // The list leaves out offers that don't apply at the moment, so the applied ones are loaded by id.
    const variables = { loyaltyId, where: { omitInvalids: false, ids } };
    client
      .query({ query: GetLoyaltyOffersDocument, variables, fetchPolicy: 'no-cache' })
      .then(
        ({ data: answer }) => store.dispatch(actions.loyalty.setOffers(answer?.loyaltyOffersV2 ?? [])),
        noop,
      );
  });

  const offers = loyaltyId ? data?.allSystemwideOffers : undefined;
  useEffect(() => {
    if (offers) complete(offers);
  }, [offers]);
  useEffect(() => {
    store.dispatch(actions.loyalty.setOffersLoading(isLoading));
  }, [isLoading, store]);

  return { loyaltySurpriseOffersEnabled: isEnabled };
}
