import { OrderStatus } from '@/core/constants/ordering';
import { useAuthContext } from '@/identity/authContext';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { useStoreContext } from '@/restaurants/storeContext';
import { useCartContext } from '../../cartContext';
import { useOrderContext } from '../../orderContext';
import { useCartPricing } from '../../providers/pricingContext';

export interface CartPrice {
  /** "local" means that the server doesn't price this cart, so the phone's own sum is shown. */
  status: 'local' | 'pending' | 'priced' | 'failed';
  /** True if the server refused the cart, false if it couldn't be reached. */
  isRefused: boolean;
  retry: () => void;
}

/** The state of the cart's price, and a way to ask for it again. */
export function useCartPrice(): CartPrice {
  const { isAuthenticated, user, loading: isUserLoading, refreshCurrentUser } = useAuthContext();
  const { isStoreOpenAndAvailable } = useStoreContext();
  const { serviceMode, calculateCartTotalWithDiscount } = useOrderContext();
  const { priceOrderSuccess, priceMutationError: failure, tryPricing } = useCartContext();
  const { loading: isCardLoading, refetchActiveCard } = useLoyaltyActiveCard();
  const hasCard = Boolean(useCartPricing().barcode);
  const isUserMissing = !user && !isUserLoading;

  const findStatus = () => {
    const { isCartTotalNegative } = calculateCartTotalWithDiscount();
    if (!isAuthenticated || !isStoreOpenAndAvailable || !serviceMode || isCartTotalNegative) return 'local';
    if (priceOrderSuccess) return 'priced';
    // The server needs the guest's record and loyalty card to price a cart.
    return failure || isUserMissing || (!hasCard && !isCardLoading) ? 'failed' : 'pending';
  };

  return {
    status: findStatus(),
    isRefused: failure instanceof Error && failure.message === OrderStatus.PRICE_ERROR,
    retry() {
      if (isUserMissing) void refreshCurrentUser();
      else void (hasCard ? tryPricing() : refetchActiveCard());
    },
  };
}
