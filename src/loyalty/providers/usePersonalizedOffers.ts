/*
 * Gives a component a function that loads the content for the personalized ones among the engine's
 * offers, and a flag that tells whether a load is running. The loaded maps go to the caller and
 * are not kept here.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useSanityGqlEndpoint } from '@/api/content-system/useSanityQuery';
import { LoyaltyOfferType } from '@/api/gateway/enums';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { EngineOffer } from '../model/engineRecords';
import { fetchPersonalizedOfferData } from './personalizedOffers';

export const isPersonalized = ({ type, configId }: EngineOffer) =>
  type === LoyaltyOfferType.PERSONALIZED && Boolean(configId);

/** The loader gives null when there is nothing to load, and after a failure. */
export function usePersonalizedOffers() {
  const client = useApolloClient();
  const uri = useSanityGqlEndpoint();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_PERSONALIZED_OFFERS_TEMPLATE);
  const [loading, setLoading] = useState(false);

  async function load(engineOffers: readonly EngineOffer[]) {
    const offers = engineOffers.filter(isPersonalized);
    if (!isEnabled || offers.length === 0) return null;
    // An empty array makes `flatMap` drop a missing id, so an offer without a template still gets
    // its config loaded.
    const configOffersIds = offers.flatMap(({ configId }) => configId || []);
    const templatesIds = offers.flatMap(({ templateId }) => templateId || []);
    setLoading(true);
    // The failure is caught here so that the code goes on and clears the loading flag in that case
    // too.
    const data = await fetchPersonalizedOfferData({ client, uri, templatesIds, configOffersIds }).catch(
      (error) => {
        defaultLogger.error({ error, message: 'Error fetching personalized offers data' });
        return null;
      },
    );
    setLoading(false);
    return data;
  }

  return [load, { loading }] as const;
}
