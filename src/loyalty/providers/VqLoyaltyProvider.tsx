/*
 * Supplies a context with barcode details kept in React state and with getters that send content
 * requests through the network context's `query`. The getters share one wrapper, which logs a
 * failed request, so a rejected query never reaches their callers as a rejection.
 */
import { type PropsWithChildren, useMemo, useState } from 'react';
import { type NetworkContextValue, type PlainRequest, useNetworkContext } from '@/api/network/networkContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import {
  getLoyalty2_0Category,
  getLoyalty2_0OnboardingQuickSelectTier,
  getLoyalty2_0Tier,
} from '../model/loyaltyRequests';
import {
  type BarcodeDetails,
  defaultBarcodeDetails,
  VqLoyaltyContext,
  type VqLoyaltyContextValue,
} from '../vqLoyaltyContext';

type Runner = Pick<NetworkContextValue, 'query'>;

function createGetters(query: Runner['query']) {
  // A missing answer becomes null, while a failure resolves to undefined, because `void` drops the
  // logger's result.
  const get = <Answer, Result>(request: PlainRequest<Answer, Result>, message: string) =>
    query(request).then(
      (result) => result ?? null,
      (error) => void defaultLogger.error({ message, error }),
    );
  return {
    getLoyaltyCategory: () => get(getLoyalty2_0Category(), 'Error getting loyalty card categories'),
    getLoyaltyTier: () => get(getLoyalty2_0Tier(), 'Error getting loyalty tier'),
    getLoyaltyOnboardingQuickSelectTier: () =>
      get(getLoyalty2_0OnboardingQuickSelectTier(), 'Error getting loyalty onboarding quick select tier'),
  };
}

export function useDeprecatedLoyalty({ query }: Runner): VqLoyaltyContextValue {
  const [details, setLoyaltyBarcodeDetails] = useState<BarcodeDetails | null>(null);
  // Keeps the getters' identity while `query` stays the same, so hooks that depend on them don't
  // run again on each render.
  const getters = useMemo(() => createGetters(query), [query]);
  // Null in the state means that nothing is set, so setting null brings the default details back.
  return { loyaltyBarcodeDetails: details ?? defaultBarcodeDetails, setLoyaltyBarcodeDetails, ...getters };
}

/** The card-based programme's barcode details, and the getters of its content. */
export function VqLoyaltyProvider({ children }: PropsWithChildren) {
  return <VqLoyaltyContext value={useDeprecatedLoyalty(useNetworkContext())}>{children}</VqLoyaltyContext>;
}
