/*
 * Sends the applied offers and the order around them to the loyalty engine and turns the answer
 * into a feedback map. The hook only binds the Apollo client to evaluate, which does the work and
 * keeps no state.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useMemo } from 'react';
import { type LoyaltyOffersInput, LoyaltyUserOffersDocument } from '@/api/gateway/generated/loyaltyEngine';
import { defaultLogger } from '@/core/logging/defaultLogger';
import type { AppliedOffer, OfferFeedbackMap } from './model/appliedIncentives';
import { parseOffers } from './model/engineForms';
import { toOfferFeedback } from './model/offerEvaluation';

/**
 * The order's fields are picked from the gateway's input type, so they change along with it.
 */
export interface Evaluation
  extends Pick<
    LoyaltyOffersInput,
    'cartEntries' | 'paymentMethod' | 'serviceMode' | 'storeId' | 'subtotalAmount'
  > {
  appliedOffers: readonly AppliedOffer[];
  loyaltyId: string;
  options?: { omitInvalids?: boolean; incompleteEvaluation?: boolean };
}

/**
 * Has three outcomes that callers need to tell apart: a map, null when the answer holds no user or
 * no offers, and a rejection when the request fails.
 */
async function evaluate(client: ApolloClient, evaluation: Evaluation): Promise<OfferFeedbackMap | null> {
  const { appliedOffers, cartEntries, loyaltyId, paymentMethod, serviceMode, storeId, subtotalAmount } =
    evaluation;
  const { omitInvalids = false, incompleteEvaluation = false } = evaluation.options ?? {};
  const appliedIncentives = parseOffers(appliedOffers);
  // Taken from the parsed offers, so the request and the reading of its answer use the same ids.
  const ids = appliedIncentives.map(({ id }) => id);
  // The engine's flag is the opposite of the option: incompleteEvaluation true sends
  // isTransactionCreation false, and leaving the option out sends true.
  const where = {
    appliedIncentives,
    cartEntries,
    ids,
    paymentMethod,
    serviceMode,
    storeId,
    subtotalAmount,
    omitInvalids,
    isTransactionCreation: !incompleteEvaluation,
  };
  try {
    // Goes to the network each time, so that an answer cached for the same order isn't taken for a
    // new evaluation.
    const { data } = await client.query({
      query: LoyaltyUserOffersDocument,
      variables: { loyaltyId, where },
      fetchPolicy: 'network-only',
    });
    const offers = data?.loyaltyUserV2?.offers;
    return offers ? toOfferFeedback(offers, ids) : null;
  } catch (error) {
    defaultLogger.error(`Offers evaluation error: ${error}`);
    // Logged here, then passed on so that the caller can decide whether to try again.
    throw error;
  }
}

/** Asks the loyalty engine why applied offers don't apply. `useOfferFeedback` keeps the answer for the cart. */
export function useLoyaltyOffersEvaluation() {
  const client = useApolloClient();
  // The object stays the same while the client does, so it can stand in dependency lists.
  return useMemo(
    () => ({ evaluateLoyaltyOffers: (evaluation: Evaluation) => evaluate(client, evaluation) }),
    [client],
  );
}
