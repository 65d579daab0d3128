import { useAppDependencies } from '@/core/container/appContext';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import type { LoyaltyCard } from '@/scan/model/cardNumber';

/**
 * The guest's loyalty card. Until the servers have named it, or if they can't, it is the one that the phone keeps for the
 * counter.
 */
export function useKnownCard(): LoyaltyCard | undefined {
  const { cache } = useAppDependencies();
  const { activeCard, loading, error } = useLoyaltyActiveCard();
  const isUnknown = !activeCard && (loading || error !== undefined);
  return isUnknown ? cache.get<LoyaltyCard>('loyaltyCard', 'object') : activeCard;
}
