import { useAppDependencies } from '@/core/container/appContext';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import type { LoyaltyCard } from '@/scan/model/cardNumber';

/**
 * The barcode of the guest's loyalty card. Until the servers have named their card, or if they can't, it is that of the
 * card which the phone keeps for the counter.
 */
export function useCardBarcode() {
  const { cache } = useAppDependencies();
  const { activeCard, loading, error } = useLoyaltyActiveCard();
  const isUnknown = !activeCard && (loading || error !== undefined);
  const card = isUnknown ? cache.get<LoyaltyCard>('loyaltyCard', 'object') : activeCard;
  return card?.barcode;
}
