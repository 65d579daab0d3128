import { OrderStatus } from '@/core/constants/ordering';
import { useAuthContext } from '@/identity/authContext';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { useStoreContext } from '@/restaurants/storeContext';
import { useCartContext } from '../../cartContext';
import { useOrderContext } from '../../orderContext';

export interface CartPrice {
  /** "local": the server doesn't price this cart, and the phone's own sum is shown. */
  status: 'local' | 'pending' | 'priced' | 'failed';
  /** The server has looked at the cart and said no; otherwise it wasn't reached. */
  isRefused: boolean;
  retry: () => void;
}

/** Where the price of the cart stands. */
export function useCartPrice(): CartPrice {
  const { isAuthenticated } = useAuthContext();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const { serviceMode, calculateCartTotalWithDiscount } = useOrderContext();
  const { priceOrderSuccess, priceMutationError: failure, tryPricing } = useCartContext();
  const { activeCard, loading: isCardLoading, refetchActiveCard } = useLoyaltyActiveCard();
  const hasCard = Boolean(activeCard?.barcode);

  const findStatus = () => {
    const { isCartTotalNegative } = calculateCartTotalWithDiscount();
    if (!isAuthenticated || !isStoreOpenAndAvailable || !serviceMode || isCartTotalNegative) return 'local';
    if (priceOrderSuccess) return 'priced';
    // No cart is priced without the guest's loyalty card.
    return failure || (!hasCard && !isCardLoading) ? 'failed' : 'pending';
  };

  return {
    status: findStatus(),
    isRefused: failure instanceof Error && failure.message === OrderStatus.PRICE_ERROR,
    retry: () => void (hasCard ? tryPricing() : refetchActiveCard()),
  };
}
