/*
 * Reads the guest's cards, takes the first as the active one, and then reads the details by its
 * id. Both queries are skipped for a guest who isn't signed in.
 */
import { useApolloClient } from '@apollo/client/react';
import { GetLoyaltyCardDetailsDocument, GetLoyaltyCardsDocument } from '@/api/main/generated/loyaltyCard';
import {
  useGetLoyaltyCardDetailsQuery,
  useGetLoyaltyCardsQuery,
} from '@/api/main/generated/loyaltyCard.hooks';
import { logFailure } from '@/core/logging/logFailure';
import { useAuthContext } from '@/identity/authContext';

/** The signed-in guest's loyalty card and its details. All callers share one copy, in the client's cache. */
export function useLoyaltyActiveCard() {
  const client = useApolloClient();
  const { isAuthenticated } = useAuthContext();
  const cards = useGetLoyaltyCardsQuery({ skip: !isAuthenticated, notifyOnNetworkStatusChange: false });
  // Undefined when signed out or when the list is empty, and everything below follows from that.
  const activeCard = isAuthenticated ? cards.data?.getLoyaltyCards[0] : undefined;
  // The empty id is never sent, because the same missing card that causes it also skips the query.
  const details = useGetLoyaltyCardDetailsQuery({
    variables: { cardId: activeCard?.cardId ?? '' },
    skip: !activeCard,
    notifyOnNetworkStatusChange: false,
  });

  // The details query is left out while it is skipped, since there is then no running query to
  // refetch.
  const include = activeCard
    ? [GetLoyaltyCardsDocument, GetLoyaltyCardDetailsDocument]
    : [GetLoyaltyCardsDocument];
  /** Never fails: what was known of the card stays. */
  const refetchActiveCard = async () => {
    if (!isAuthenticated) return;
    await client.refetchQueries({ include }).catch(logFailure('The loyalty card could not be read again'));
  };

  // Details are given only along with a card and are otherwise null, never undefined.
  return {
    activeCard,
    loyaltyDetails: (activeCard && details.data?.getLoyaltyCardDetails) ?? null,
    refetchActiveCard,
    loading: cards.loading || details.loading,
    error: cards.error ?? details.error,
  };
}
