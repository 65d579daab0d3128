import {
  useGetLoyaltyCardDetailsQuery,
  useGetLoyaltyCardsQuery,
} from '@/api/main/generated/loyaltyCard.hooks';
import { logFailure } from '@/core/logging/logFailure';
import { useAuthContext } from '@/identity/authContext';

/** The signed-in guest's loyalty card and its details. All callers share one copy, in the client's cache. */
export function useLoyaltyActiveCard() {
  const { isAuthenticated } = useAuthContext();
  const cards = useGetLoyaltyCardsQuery({ skip: !isAuthenticated, notifyOnNetworkStatusChange: false });
  const activeCard = isAuthenticated ? cards.data?.getLoyaltyCards[0] : undefined;
  const details = useGetLoyaltyCardDetailsQuery({
    variables: { cardId: activeCard?.cardId ?? '' },
    skip: !activeCard,
    notifyOnNetworkStatusChange: false,
  });

  const { refetch: refetchCards } = cards;
  const { refetch: refetchDetails } = details;
  const cardId = activeCard?.cardId;
  /** Never fails: what was known of the card stays. */
  const refetchActiveCard = async () => {
    if (!isAuthenticated) return;
    await Promise.all([refetchCards(), cardId && refetchDetails()]).catch(
      logFailure('The loyalty card could not be read again'),
    );
  };

  return {
    activeCard,
    loyaltyDetails: (activeCard && details.data?.getLoyaltyCardDetails) ?? null,
    refetchActiveCard,
    loading: cards.loading || details.loading,
    error: cards.error ?? details.error,
  };
}
